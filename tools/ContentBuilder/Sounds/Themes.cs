using Roamly.ContentBuilder.Synth;
using static Roamly.ContentBuilder.Synth.Orchestra;

namespace Roamly.ContentBuilder;

/// <summary>The music. Everything the composer needs to know is written here; see the README for the notation.</summary>
static class Themes
{
    public static IEnumerable<Piece> All() => [Home(), Harbour(), NightMarket(), Bazaar(), Match(), Search()];

    /// <summary>Sunny and on its way: a marimba tune over a finger-picked guitar.</summary>
    static Piece Home() =>
        new()
        {
            Name = "music_home",
            Bpm = 100,
            BeatsPerBar = 4,
            Slowing = 6,
            Then = [Harbour(), NightMarket(), Bazaar()],
            Swing = 0.05,
            Scale = new Scale(Pitch.Parse("G4"), Scale.Major),
            Motifs = new()
            {
                ["a"] = "5:1 6:.5 5:.5 3:1 r:1 | 2:.5 3:.5 5:1.5 r:1.5",
                ["b"] = "6:1 5:.5 6:.5 8:1 r:1 | 7:.5 6:.5 5:1.5 r:1.5",
                ["c"] = "6:.5 5:.5 3:1 2:.5 3:.5 2:1 | 1:2 r:2",
                ["m"] = "8:1.5 7:.5 6:.5 5:.5 3:1 | 5:.5 6:2.5 r:1",
                ["n"] = "5:1.5 6:.5 5:.5 4:.5 3:1 | 2:3 r:1",
                ["o"] = "6:1 8:.5 7:.5 6:1 4:1 | 5:1 4:.5 3:.5 2:1 r:1",
                ["d"] = "8:1 7:.5 6:.5 5:1 r:1 | 5:.5 6:.5 7:1.5 r:1.5",
                ["end"] = "r:.5 8:3.5 | r:4",
            },
            Sections =
            [
                new("G | Em7 | Cmaj7 | D | G | Bm7 | C D | G", "a b a c", 0.72, "marimba shine guitar bass bells"),
                new(
                    "G | Em7 | Cmaj7 | D | G | Bm7 | C D | G",
                    "a~ b a~ c",
                    0.85,
                    "marimba shine second guitar bass shaker drum bells"
                ),
                new("Em | C | G | D/F# | Em | C | Am7 | D7", "m n m o", 0.78, "whistle shine guitar bass pad"),
                new("G | Em7 | Cmaj7 | D | G | Bm7 | C D | G", "a b~ d c", 0.82, "marimba shine guitar bass shaker drum bells"),
                new("C | G/B | Am7 | D7sus D7", "", 0.6, "strum bass pad bells"),
                new("G | G", "end", 0.7, "marimba last chime root"),
            ],
            Parts =
            [
                new("marimba", Marimba, -20, 0.08, 0.28, Play.Melody()),
                new("shine", Celesta, -23.5, 0.18, 0.35, Play.Melody(1)),
                new("second", Kalimba, -26, -0.3, 0.3, Play.Harmony()),
                new("whistle", Whistle, -22, 0.1, 0.35, Play.Melody(0, 0.92)),
                new("guitar", Guitar, -25.5, -0.22, 0.2, Play.Chords("0.2.3.12 | 0.213.2.", 52, 69)),
                new("strum", Guitar, -25, -0.22, 0.25, Play.Chords("0.2.3.2. | *.....2.", 52, 69)),
                new("last", Guitar, -24, -0.15, 0.3, Play.Last(50, 74, 5)),
                new("chime", Vibraphone, -27, 0.3, 0.45, Play.Last(62, 79, 4, 1)),
                new("bass", Bass, -27, 0, 0.06, Play.Bass("r..5r... | r..5...a", 38)),
                new("root", Bass, -28, 0, 0.1, Play.Bass("r | .", 38)),
                new("pad", Pad, -31, 0, 0.4, Play.Pad(55, 71)),
                new("bells", MusicBox, -30, 0.4, 0.45, Play.Answer(79, 93, 0.5, 0.45)),
                new("shaker", Shaker, -40, 0.35, 0.12, Play.Beat("3.5.3.52 | 3.5.3252")),
                new("drum", HandDrum, -31, -0.05, 0.12, Play.Beat("6...4.3. | 6..24...")),
            ],
        };

    /// <summary>A lazy boat song in six eighths: mandolin, guitar, and an accordion from the quay.</summary>
    static Piece Harbour() =>
        new()
        {
            Name = "music_harbour",
            Bpm = 184,
            BeatsPerBar = 6,
            Slowing = 9,
            Scale = new Scale(Pitch.Parse("F4"), Scale.Major),
            Room = () => new Reverb(2.0, 1.05, 4000),
            Motifs = new()
            {
                ["a"] = "5:2 3:1 5:2 6:1 | 5:3 3:2 r:1",
                ["b"] = "4:2 2:1 4:2 5:1 | 4:1 3:1 2:1 5:2 r:1",
                ["d"] = "3:2 5:1 8:2 5:1 | 8:3 6:2 r:1",
                ["c"] = "6:1 5:1 4:1 3:1 2:1 0:1 | 1:4 r:2",
                ["p"] = "4:1 5:1 6:1 8:3 | 5:1 6:1 5:1 3:3",
                ["q"] = "2:1 3:1 4:1 6:3 | 5:2 3:2 1:2",
                ["s"] = "4:1 5:1 6:1 8:2 9:1 | 10:1 9:1 8:1 5:3",
                ["t"] = "6:2 4:2 2:2 | 1:4 r:2",
                ["e"] = "6:3 8:2 7:1 | 7:4 r:2",
                ["f"] = "8:3 10:2 9:1 | 8:4 r:2",
                ["g"] = "9:2 8:1 6:3 | 8:4 r:2",
                ["h"] = "4:2 6:1 5:2 4:1 | 3:3 2:2 r:1",
                ["end"] = "r:1 8:5 | r:6",
            },
            Sections =
            [
                new("F | F | Gm7 | C7 | F/A | Dm | Bb C7 | F", "a b d c", 0.72, "mandolin guitar"),
                new("F | F | Gm7 | C7 | F/A | Dm | Bb C7 | F", "a~ b d c", 0.84, "mandolin second guitar bass tambour"),
                new("Dm | A7 | Dm | Bb | Gm | Dm/F | Gm C7 | F C7", "e f g h", 0.78, "accordion guitar bass"),
                new("Bb | F/A | Gm7 | F | Bb | F/A | Gm7 C7 | F", "p q s t", 0.72, "harp guitar bass squeeze"),
                new("Dm | A7 | Dm | Bb | Gm | Dm/F | Gm C7 | F C7", "e f~ g h", 0.82, "mandolin squeeze guitar bass tambour"),
                new("Bb | F/A | Gm7 | F | Bb | F/A | Gm7 C7 | F", "p q~ s t", 0.84, "mandolin second guitar bass tambour"),
                new("F | F | Gm7 | C7 | F/A | Dm | Bb C7 | F", "d b~ a c", 0.8, "mandolin second guitar bass"),
                new("F | F", "end", 0.7, "harp last root"),
            ],
            Parts =
            [
                new("mandolin", Mandolin, -20, 0.15, 0.28, Play.Melody()),
                new("harp", Harp, -21, 0.1, 0.4, Play.Melody()),
                new("second", Guitar, -26, -0.35, 0.3, Play.Harmony()),
                new("accordion", Accordion, -22.5, -0.1, 0.35, Play.Melody(0, 0.95)),
                new("squeeze", Accordion, -34, -0.25, 0.4, Play.Pad(53, 67)),
                new("guitar", Guitar, -27, -0.2, 0.2, Play.Chords("0.21.2 | 0.2132", 52, 68)),
                new("last", Guitar, -25, -0.15, 0.3, Play.Last(48, 72, 5, 0.25)),
                new("bass", Bass, -27, 0, 0.06, Play.Bass("r..5.. | r..r.a", 36)),
                new("root", Bass, -28, 0, 0.1, Play.Bass("r | .", 36)),
                new("tambour", HandDrum, -34, 0.1, 0.15, Play.Beat("6..3.2 | 5..3..")),
            ],
        };

    /// <summary>Snow, lanterns and a music box that knows a waltz.</summary>
    static Piece NightMarket() =>
        new()
        {
            Name = "music_night_market",
            Bpm = 92,
            BeatsPerBar = 3,
            Slowing = 4,
            Scale = new Scale(Pitch.Parse("C4"), Scale.Major),
            Room = () => new Reverb(2.6, 1.2, 3600),
            Motifs = new()
            {
                ["a"] = "5:2 3:1 | 2:2 r:1",
                ["b"] = "8:2 6:1 | 5:2 r:1",
                ["c"] = "6:1 5:1 4:1 | 3:2 r:1",
                ["d"] = "4:1 3:1 2:1 | 5:2 r:1",
                ["e"] = "6:1 5:1 4:1 | 6b:2 r:1",
                ["f"] = "5:1 3:1 1:1 | 2:2 r:1",
                ["z"] = "5:1 4:1 2:1 | 1:2 r:1",
                ["g"] = "6:1 8:1 10:1 | 9:2 r:1",
                ["h"] = "9:1 7:1 5:1 | 8:2 r:1",
                ["i"] = "8:1 6:1 4:1 | 6:2 r:1",
                ["j"] = "5:1 6:1 5:1 | 2:2 r:1",
                ["end"] = "r:.5 8:2.5 | r:3",
            },
            Sections =
            [
                new("C | G/B | Am7 | Em | F | C/E | Dm7 | G7", "a b c d", 0.7, "box harp"),
                new("C | G/B | Am7 | Em | F | Fm6 | C | G7sus", "a~ b e f", 0.8, "box harp pad bass bells"),
                new("Am | Dm7 | G7 | C | F | Dm7 | Em | G7", "g h i j", 0.78, "celesta second harp pad bass"),
                new("C | G/B | Am7 | Em | F | Fm6 | G7 | C", "a b~ e z", 0.76, "vibes harp bass bells"),
                new("F | C/E | Dm7 | C | F | C/E | Fm6 | G7sus", "", 0.58, "harp pad answer"),
                new("C | G/B | Am7 | Em | F | Fm6 | G7 | C", "a b e~ z", 0.8, "box second harp pad bass bells"),
                new("C | C", "end", 0.66, "vibes last root"),
            ],
            Parts =
            [
                new("box", MusicBox, -20, 0.1, 0.35, Play.Melody(1)),
                new("celesta", Celesta, -21, -0.1, 0.4, Play.Melody()),
                new("vibes", Vibraphone, -21, 0.05, 0.35, Play.Melody(0)),
                new("second", Vibraphone, -28, -0.3, 0.4, Play.Harmony()),
                new("harp", Harp, -25, -0.2, 0.3, Play.Chords("0.1.2. | 0.1232 | 0.2.1.", 48, 65)),
                new("pad", Pad, -30, 0, 0.45, Play.Pad(52, 68)),
                new("last", Harp, -25, -0.15, 0.35, Play.Last(48, 76, 6)),
                new("bass", Bass, -28, 0, 0.1, Play.Bass("r.. | r.5", 36)),
                new("root", Bass, -29, 0, 0.1, Play.Bass("r | .", 36)),
                new("answer", Celesta, -29, 0.35, 0.5, Play.Answer(72, 86, 0.5, 1)),
                new("bells", SleighBells, -42, 0.3, 0.25, Play.Beat("4.2.2. | 4.2...")),
            ],
        };

    /// <summary>Shade under the awnings: oud, a drone, soft hands on a goblet drum, and a reed flute far off.</summary>
    static Piece Bazaar() =>
        new()
        {
            Name = "music_bazaar",
            Bpm = 88,
            BeatsPerBar = 4,
            Slowing = 5,
            Swing = 0.03,
            Scale = new Scale(Pitch.Parse("D4"), Scale.Hijaz),
            Room = () => new Reverb(1.8, 0.95, 3600),
            Motifs = new()
            {
                ["a"] = "1:.5 2:.5 3:1 4:.5 3:.5 2:1 | 1:2.5 r:1.5",
                ["b"] = "4:.5 5:.5 6:1 5:.5 4:.5 3:1 | 5:2.5 r:1.5",
                ["c"] = "5:1 5:.5 6:.5 7:.5 6:.5 5:1 | 4:2.5 r:1.5",
                ["d"] = "4:.5 3:.5 2:1 4:.5 3:.5 2:1 | 1:2.5 r:1.5",
                ["e"] = "8:2 7:.5 6:.5 5:1 | 6:3 r:1",
                ["f"] = "7:2 6:.5 5:.5 6:1 | 4:3 r:1",
                ["g"] = "6:2 4:.5 5:.5 6:1 | 7:3 r:1",
                ["h"] = "7:1 6:.5 5:.5 4:1 2:1 | 3:1.5 2:.5 1:1 r:1",
                ["end"] = "1:1 5:1 8:2 | r:4",
            },
            Sections =
            [
                new("D5 | D | Gm/D | D | D | Gm | Eb/D | D", "a b c d", 0.7, "oud drone zither"),
                new("D5 | D | Gm/D | D | D | Gm | Eb/D | D", "a~ b c d", 0.82, "oud drone bass low high zither"),
                new("Gm | Gm | Cm | Gm | Eb | Cm | Cm | D", "e f g h", 0.76, "flute strings bass low"),
                new("D5 | D | Gm/D | D | D | Gm | Eb/D | D", "a b~ c d", 0.82, "oud second drone bass low high zither"),
                new("Eb/D | D", "d", 0.62, "oud strings low zither"),
                new("D5 | D5", "end", 0.62, "oud last root"),
            ],
            Parts =
            [
                new("oud", Oud, -20, 0.08, 0.25, Play.Melody()),
                new("second", Zither, -29, -0.35, 0.35, Play.Harmony(1)),
                new("flute", Flute, -22, -0.08, 0.5, Play.Melody(0, 0.96)),
                new("strings", Guitar, -26, -0.25, 0.25, Play.Chords("0..2.1.. | 0..1.2.3", 50, 66)),
                new(
                    "drone",
                    Pad,
                    -31,
                    0,
                    0.35,
                    p =>
                        Enumerable
                            .Range(0, p.Bars / 2)
                            .SelectMany(b => new[] { new ScoreNote(b * 8, 8, 50, 0.7), new ScoreNote(b * 8 + 0.1, 8, 57, 0.5) })
                ),
                new("last", Zither, -25, -0.15, 0.4, Play.Last(50, 81, 6, -0.5)),
                new("bass", Bass, -28, 0, 0.06, Play.Bass("r...r... | r..5....", 38)),
                new("root", Bass, -28, 0, 0.1, Play.Bass("r | .", 38)),
                new("zither", Zither, -27, 0.38, 0.4, Play.Answer(69, 86, 0.25, 0.6)),
                new("low", LowDrum, -30, 0.05, 0.15, Play.Beat("6...5... | 6..25...")),
                new("high", HighDrum, -38, 0.2, 0.2, Play.Beat(".3.4..3. | .3.4..32")),
            ],
        };

    /// <summary>Two players, one picture: light feet, no hurry in it.</summary>
    static Piece Match() =>
        new()
        {
            Name = "music_match",
            Bpm = 126,
            BeatsPerBar = 4,
            Swing = 0.06,
            Scale = new Scale(Pitch.Parse("C5"), Scale.Major),
            Room = () => new Reverb(1.3, 0.8, 4000),
            Motifs = new()
            {
                ["a"] = "5:.5 r:.5 3:.5 5:.5 r:.5 5:.5 6:.5 5:.5 | 3:1 r:1 1:.5 2:.5 3:1",
                ["b"] = "4:.5 r:.5 2:.5 4:.5 r:.5 4:.5 5:.5 4:.5 | 2:1 r:1 5:.5 6:.5 7:1",
                ["q"] = "8:.5 r:.5 5:.5 8:.5 r:.5 7:.5 6:.5 5:.5 | 3:1 r:1 7:.5 8:.5 7:1",
                ["c"] = "8:.5 r:.5 6:.5 8:.5 r:.5 6:.5 4:.5 6:.5 | 5:.5 4:.5 3:.5 2:.5 r:2",
                ["z"] = "8:.5 r:.5 6:.5 4:.5 5:.5 r:.5 4:.5 2:.5 | 1:.5 r:.5 5:.5 r:.5 8:.5 r:1.5",
                ["m"] = "6:1.5 8:.5 6:1 4:1 | 5:2 7:1 r:1",
                ["n"] = "5:1.5 4:.5 3:1 5:1 | 6:2 3:1 r:1",
                ["o"] = "6:1 4:1 2:1 4:1 | 5:.5 6:.5 7:.5 9:.5 r:2",
                ["s"] = "6:1.5 8:1.5 6:1 | 4:1.5 6:1.5 5:1",
                ["t"] = "3:1.5 5:1.5 8:1 | 7:2 5:1 r:1",
                ["u"] = "6:1.5 8:1.5 9:1 | 8:1.5 6:1.5 4:1",
                ["v"] = "4:1 6:1 7:1 9:1 | 8:2 r:2",
            },
            Sections =
            [
                new("C | Am | Dm7 | G7 | C | E7 | F | G7", "a b q c", 0.74, "marimba pluck bass block"),
                new("C | Am | Dm7 | G7 | C | E7 | F G7 | C", "a b q z", 0.86, "marimba pluck bass block shaker drum answer"),
                new("F | G | Em | Am | F | G | Dm7 | G7", "m n m o", 0.78, "clarinet guitar bass shaker"),
                new("Am | F | C | G | Am | F | Dm7 G7 | C", "s t u v", 0.76, "kalimba guitar bass block answer"),
                new("F | G | Em | Am | Dm7 | G7 | C | G7", "", 0.62, "guitar bass shaker answer"),
                new("C | Am | Dm7 | G7 | C | E7 | F G7 | C", "a~ b q z", 0.86, "marimba pluck bass block shaker drum answer"),
                new("Am | F | C | G | Am | F | Dm7 G7 | C", "s t~ u v", 0.82, "clarinet pluck bass block shaker answer"),
            ],
            Parts =
            [
                new("marimba", Marimba, -20, 0.1, 0.22, Play.Melody(), 0.004),
                new("kalimba", Kalimba, -21, 0.05, 0.25, Play.Melody(), 0.004),
                new("clarinet", Clarinet, -22, -0.1, 0.3, Play.Melody(-1, 0.85)),
                new("pluck", Pizzicato, -25, -0.2, 0.22, Play.Chords("..*...*. | ..*..1*.", 55, 69, 3, 0.01), 0.004),
                new("guitar", Guitar, -26, -0.22, 0.2, Play.Chords("0.2.1.2. | 0.213.2.", 50, 66)),
                new("bass", Bass, -26, 0, 0.05, Play.Bass("r...5... | r...5..a", 36), 0.004),
                new("answer", Glockenspiel, -29, 0.4, 0.35, Play.Answer(76, 92, 0.5, 0.6)),
                new("block", Block, -39, 0.3, 0.15, Play.Beat("....4... | ....4.3.")),
                new("shaker", Shaker, -40, -0.35, 0.1, Play.Beat("3.5.3.5. | 3.5.3.52")),
                new("drum", HandDrum, -31, 0, 0.1, Play.Beat("6...4... | 6..3....")),
            ],
        };

    /// <summary>Somebody is out there: a question, repeated with patience.</summary>
    static Piece Search() =>
        new()
        {
            Name = "music_search",
            Bpm = 112,
            BeatsPerBar = 4,
            Scale = new Scale(Pitch.Parse("C5"), Scale.Major),
            Room = () => new Reverb(1.8, 1, 3800),
            Motifs = new()
            {
                ["a"] = "-1:.5 1:.5 r:1 -1:.5 2:.5 r:1 | 1:1.5 r:2.5",
                ["b"] = "-2:.5 1:.5 r:1 -2:.5 2:.5 r:1 | 0:1.5 r:2.5",
                ["c"] = "-1:.5 1:.5 r:1 2:.5 1:.5 r:1 | 0:1.5 r:2.5",
            },
            Sections =
            [
                new("Am7 | F | C | G | Am7 | F | Dm7 | G", "a b a c", 0.74, "marimba pluck bass tick"),
                new("F | C/E | Dm7 | C | F | C/E | Dm7 | G7sus", "", 0.64, "harp bass pad answer tick"),
                new("Am7 | F | C | G | Am7 | F | Dm7 | G", "a~ b a~ c", 0.78, "marimba second pluck bass tick"),
                new("F | C/E | Dm7 | G7sus", "", 0.6, "harp bass answer"),
            ],
            Parts =
            [
                new("marimba", Marimba, -20, 0.1, 0.3, Play.Melody()),
                new("second", Kalimba, -27, -0.3, 0.35, Play.Harmony()),
                new("pluck", Pizzicato, -26, -0.2, 0.25, Play.Chords("0.1.2.1. | 0.1.2.31", 55, 71, 4)),
                new("harp", Harp, -24, -0.15, 0.3, Play.Chords("0.1.2.3. | 3.2.1.2.", 53, 70, 4)),
                new("bass", Bass, -27, 0, 0.06, Play.Bass("r....... | r.....5.", 36)),
                new("pad", Pad, -31, 0, 0.4, Play.Pad(55, 70)),
                new("answer", Celesta, -29, 0.35, 0.4, Play.Answer(76, 90, 0.5, 1)),
                new("tick", Block, -41, 0.3, 0.2, Play.Beat("..3...3. | ..3...32")),
            ],
        };
}
