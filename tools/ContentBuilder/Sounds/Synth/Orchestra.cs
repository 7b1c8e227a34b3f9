namespace Roamly.ContentBuilder.Synth;

/// <summary>The instruments every sound and theme of the game shares, so that all of them belong together.</summary>
static class Orchestra
{
    public static readonly BarInstrument Kalimba = new()
    {
        Name = "kalimba",
        Modes = [new(1, 1, 1.7), new(2, 0.13, 0.9), new(3, 0.06, 0.45), new(5.4, 0.16, 0.14), new(8.3, 0.05, 0.06)],
        Knock = 0.05,
        KnockHz = 600,
    };
    public static readonly BarInstrument Marimba = new()
    {
        Name = "marimba",
        Modes = [new(1, 1, 1.1), new(2, 0.04, 0.5), new(3.95, 0.24, 0.3), new(9.3, 0.07, 0.08)],
        Knock = 0.07,
        KnockHz = 500,
    };
    public static readonly BarInstrument MutedMarimba = new()
    {
        Name = "muted marimba",
        Modes = [new(1, 1, 0.5), new(3.95, 0.12, 0.1)],
        Knock = 0.09,
        KnockHz = 450,
        Damp = 0.09,
    };
    public static readonly BarInstrument Glockenspiel = new()
    {
        Name = "glockenspiel",
        Modes = [new(1, 1, 2.2), new(2.76, 0.12, 0.6), new(5.4, 0.03, 0.2)],
        ReferenceHz = 880,
        Knock = 0.01,
        Attack = 0.003,
    };
    public static readonly BarInstrument MusicBox = new()
    {
        Name = "music box",
        Modes = [new(1, 1, 2.3), new(2, 0.09, 1.2), new(4.1, 0.09, 0.4), new(6.8, 0.02, 0.15)],
        ReferenceHz = 660,
        Knock = 0.015,
        KnockHz = 1200,
        Attack = 0.003,
    };
    public static readonly BarInstrument Vibraphone = new()
    {
        Name = "vibraphone",
        Modes = [new(1, 1, 4), new(4, 0.08, 1), new(9.9, 0.01, 0.2)],
        Knock = 0.02,
        Attack = 0.004,
        TremoloHz = 4.2,
        TremoloDepth = 0.22,
        Damp = 0.5,
    };
    public static readonly BarInstrument Celesta = new()
    {
        Name = "celesta",
        Modes = [new(1, 1, 1.9), new(2, 0.16, 0.9), new(3, 0.04, 0.5), new(4, 0.05, 0.3)],
        ReferenceHz = 660,
        Knock = 0.02,
        Attack = 0.003,
    };

    public static readonly StringInstrument Guitar = new()
    {
        Name = "nylon guitar",
        Decay = 3.2,
        Mellow = 0.2,
        Position = 0.21,
        PluckHz = 1400,
        ToneHz = 5000,
        Body = [(105, 1.5, 2.5), (210, 1.5, 2.5), (2800, 0.8, -3)],
    };
    public static readonly StringInstrument Pizzicato = new()
    {
        Name = "pizzicato",
        Decay = 0.6,
        Mellow = 0.24,
        Position = 0.3,
        PluckHz = 1100,
        ToneHz = 3200,
        Release = 0.08,
        Body = [(280, 1, 3)],
    };
    public static readonly StringInstrument Bass = new()
    {
        Name = "double bass",
        Decay = 1.8,
        Mellow = 0.25,
        Position = 0.32,
        PluckHz = 220,
        ToneHz = 900,
        Release = 0.1,
        Body = [(95, 1, 2)],
    };
    public static readonly StringInstrument Mandolin = new()
    {
        Name = "mandolin",
        Decay = 1.7,
        Mellow = 0.13,
        Position = 0.16,
        PluckHz = 2000,
        CourseCents = 4,
        ToneHz = 4000,
        Body = [(420, 1.2, 3), (3000, 0.8, -4)],
    };
    public static readonly StringInstrument Oud = new()
    {
        Name = "oud",
        Decay = 1.7,
        Mellow = 0.18,
        Position = 0.13,
        PluckHz = 1500,
        CourseCents = 3,
        ToneHz = 3400,
        Body = [(180, 1.2, 3), (2600, 0.8, -3)],
    };
    public static readonly StringInstrument Zither = new()
    {
        Name = "zither",
        Decay = 2.8,
        Mellow = 0.09,
        Position = 0.11,
        PluckHz = 2000,
        CourseCents = 4,
        ToneHz = 4200,
        Release = 0.5,
        Body = [(3000, 0.8, -4)],
    };
    public static readonly StringInstrument Harp = new()
    {
        Name = "harp",
        Decay = 3.6,
        Mellow = 0.18,
        Position = 0.4,
        PluckHz = 1500,
        ToneHz = 4000,
        Release = 0.8,
        Body = [(240, 1, 2)],
    };

    public static readonly WindInstrument Whistle = new()
    {
        Name = "wooden whistle",
        Harmonics = [1, 0.07, 0.05, 0.01],
        Attack = 0.055,
        Release = 0.1,
        VibratoCents = 14,
        VibratoHz = 5,
        Breath = 0.1,
        ToneHz = 3500,
    };
    public static readonly WindInstrument Flute = new()
    {
        Name = "reed flute",
        Harmonics = [1, 0.42, 0.2, 0.07, 0.03],
        Attack = 0.09,
        Release = 0.14,
        VibratoCents = 18,
        VibratoHz = 4.6,
        Breath = 0.3,
        ToneHz = 2800,
    };
    public static readonly WindInstrument Clarinet = new()
    {
        Name = "clarinet",
        Harmonics = [1, 0.04, 0.4, 0.03, 0.16, 0.02, 0.06],
        Attack = 0.045,
        Release = 0.08,
        VibratoCents = 6,
        Breath = 0.04,
        ToneHz = 2600,
    };
    public static readonly WindInstrument Accordion = new()
    {
        Name = "accordion",
        Harmonics = [1, 0.55, 0.42, 0.25, 0.2, 0.12, 0.09, 0.06, 0.04, 0.03],
        Attack = 0.08,
        Release = 0.12,
        DetuneCents = [-4, 4],
        Tremolo = 0.05,
        ToneHz = 2600,
    };
    public static readonly WindInstrument Pad = new()
    {
        Name = "pad",
        Harmonics = [1, 0.35, 0.16, 0.07, 0.03],
        Attack = 0.8,
        Release = 1.1,
        DetuneCents = [-6, 0, 5],
        Tremolo = 0.08,
        VibratoHz = 0.7,
        ToneHz = 1500,
    };

    public static readonly DrumInstrument Shaker = new()
    {
        Name = "shaker",
        Sound = (_, v, r) => DrumInstrument.Hiss(5200, 0.9, 0.018, 0.022, v, r),
    };
    public static readonly DrumInstrument HandDrum = new()
    {
        Name = "hand drum",
        Sound = (_, v, r) => DrumInstrument.Skin(88, 0.34, 0.25, 0.25, 900, v, r),
    };
    public static readonly DrumInstrument LowDrum = new()
    {
        Name = "goblet drum, low",
        Sound = (_, v, r) => DrumInstrument.Skin(98, 0.42, 0.12, 0.2, 700, v, r),
    };
    public static readonly DrumInstrument HighDrum = new()
    {
        Name = "goblet drum, rim",
        Sound = (_, v, r) => DrumInstrument.Skin(390, 0.12, 0.04, 0.6, 2100, v, r),
    };
    public static readonly DrumInstrument SleighBells = new()
    {
        Name = "sleigh bells",
        Sound = (_, v, r) => DrumInstrument.Jingles(14, 2900, 6200, 0.05, 0.16, v, r),
    };
    public static readonly DrumInstrument Block = new() { Name = "wood block", Sound = (_, v, r) => Wood(820, 0.07, v, r) };

    /// <summary>A small hollow piece of wood.</summary>
    public static float[] Wood(double hz, double decay, double velocity, Rng rng) =>
        new BarInstrument
        {
            Name = "wood",
            Modes = [new(1, 1, decay), new(2.42, 0.35, decay * 0.5), new(0.5, 0.3, decay * 1.2)],
            Tilt = 0,
            Attack = 0.0012,
            Knock = 0.12,
            KnockHz = 1400,
        }.Play(hz, 0, velocity, rng);
}
