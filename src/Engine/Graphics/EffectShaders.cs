using SkiaSharp;

namespace Roamly.Engine;

/// <summary>What the effects do to pixels.</summary>
sealed class EffectShaders : IDisposable
{
    /// <summary>An animated value makes a new filter at most this many times on its way from 0 to 1.</summary>
    const float Steps = 100;

    const int MostFilters = 256;

    static readonly SKRuntimeEffect Colours = Compile(
        SKRuntimeEffect.CreateColorFilter,
        """
        uniform float grayscale, tolerance, blend, power, factor;
        half4 main(half4 c) {
            float3 colour = c.rgb / max(c.a, .001);
            float light = dot(colour, float3(.299, .587, .114));
            float strength = max(max(colour.r, colour.g), colour.b) - min(min(colour.r, colour.g), colour.b);
            colour = mix(colour, float3(light), clamp(grayscale - tolerance * strength, 0, 1));
            colour = mix(colour, float3(clamp(pow(light, power) * factor, 0, 1)), blend);
            return half4(half3(colour) * c.a, c.a);
        }
        """
    );

    static readonly SKRuntimeEffect Stripe = Compile(
        SKRuntimeEffect.CreateShader,
        """
        uniform shader image;
        uniform float2 corner, size;
        uniform float place, strength;
        half4 main(float2 p) {
            float2 share = (p - corner) / size;
            float distance = abs((share.x + 1 - share.y) / 2 - place);
            return half4(image.eval(p).a * half(smoothstep(.12, 0, distance) * strength));
        }
        """
    );

    readonly Dictionary<(int, int, int, int, int), SKColorFilter> _filters = [];
    readonly SKRuntimeEffectUniforms _uniforms = new(Stripe);
    readonly SKRuntimeEffectChildren _children = new(Stripe);

    delegate SKRuntimeEffect? Compiler(string code, out string errors);

    public static bool Shines(in EffectValues values) => values[Effect.Shine] is > -.2f and < 1.2f;

    /// <summary>The filter for the effects that change colours, or none if all are at rest.</summary>
    public SKColorFilter? Filter(in EffectValues values)
    {
        if (values[Effect.Grayscale] <= 0 && values[Effect.SwapBlend] <= 0)
            return null;
        var key = (
            Step(values[Effect.Grayscale]),
            Step(values[Effect.Tolerance]),
            Step(values[Effect.SwapBlend]),
            Step(values[Effect.SwapPower]),
            Step(values[Effect.SwapFactor])
        );
        if (_filters.TryGetValue(key, out var filter))
            return filter;
        // Some may still wait for drawing, so nobody disposes them here: they go when nobody holds them any more.
        if (_filters.Count == MostFilters)
            _filters.Clear();
        if (Tones.Of(values) is { } tones)
            return _filters[key] = tones.ToFilter();
        if (key is (var grey, 0, 0, _, _))
            return _filters[key] = Grey(grey / Steps);
        using var uniforms = new SKRuntimeEffectUniforms(Colours)
        {
            ["grayscale"] = key.Item1 / Steps,
            ["tolerance"] = key.Item2 / Steps,
            ["blend"] = key.Item3 / Steps,
            ["power"] = key.Item4 / Steps,
            ["factor"] = key.Item5 / Steps,
        };
        return _filters[key] = Colours.ToColorFilter(uniforms);
    }

    /// <summary>A stripe of light over a part of an image, in the image's pixels.</summary>
    public SKShader Light(SKImage image, SKRect part, float place, float alpha)
    {
        using var pixels = image.ToShader(SKShaderTileMode.Decal, SKShaderTileMode.Decal, SpriteBatch.Sampling);
        _children["image"] = pixels;
        _uniforms["corner"] = part.Location;
        _uniforms["size"] = new SKPoint(part.Width, part.Height);
        _uniforms["place"] = place;
        _uniforms["strength"] = .7f * alpha;
        return Stripe.ToShader(_uniforms, _children);
    }

    public void Dispose()
    {
        foreach (var filter in _filters.Values)
            filter.Dispose();
        _filters.Clear();
    }

    /// <summary>The same as the shader does for greyness alone. The processor needs a fraction of the time for it.</summary>
    static SKColorFilter Grey(float share)
    {
        float rest = 1 - share,
            red = .299f * share,
            green = .587f * share,
            blue = .114f * share;
        return SKColorFilter.CreateColorMatrix([
            red + rest,
            green,
            blue,
            0,
            0,
            red,
            green + rest,
            blue,
            0,
            0,
            red,
            green,
            blue + rest,
            0,
            0,
            0,
            0,
            0,
            1,
            0,
        ]);
    }

    static int Step(float value) => (int)MathF.Round(value * Steps);

    static SKRuntimeEffect Compile(Compiler compiler, string code) =>
        compiler(code, out string errors) ?? throw new InvalidOperationException(errors);
}
