/*
 * Holds a colour as four floats and converts it from and to text, packed integers and other
 * shades. Text goes through TryParse, which looks up a name or expands hex digits to eight and
 * hands the RGB part to Hex. Darker, Lighter and ToGray all blend through Lerp, which clamps the
 * amount. Channels themselves may leave 0 to 1; they are clamped only when ToRgba packs them.
 */
using System.Globalization;

namespace Engine.Maths;

/// <summary>Red, green, blue and alpha from 0 to 1; colour not multiplied by alpha.</summary>
public readonly record struct Color(float R, float G, float B, float A = 1f)
{
    public static readonly Color White = new(1f, 1f, 1f);
    public static readonly Color Black = new(0f, 0f, 0f);
    public static readonly Color Clear = new(0f, 0f, 0f, 0f);
    public static readonly Color Gray = new(0.5f, 0.5f, 0.5f);
    public static readonly Color Red = new(1f, 0f, 0f);
    public static readonly Color Green = new(0f, 1f, 0f);
    public static readonly Color Blue = new(0f, 0f, 1f);
    public static readonly Color Yellow = new(1f, 0.92f, 0.016f);

    /// <summary>
    /// Must stay below the named colours, since static fields initialise in textual order and the
    /// table copies their values. Names here can differ from the fields: "green" is half as bright
    /// as Green, which is "lime" here.
    /// </summary>
    private static readonly Dictionary<string, Color> s_names = new(StringComparer.OrdinalIgnoreCase)
    {
        ["white"] = White,
        ["black"] = Black,
        ["red"] = Red,
        ["green"] = new(0f, 0.5f, 0f),
        ["lime"] = Green,
        ["blue"] = Blue,
        ["yellow"] = new(1f, 1f, 0f),
        ["orange"] = Hex(0xFFA500),
        ["purple"] = Hex(0x800080),
        ["magenta"] = Hex(0xFF00FF),
        ["cyan"] = Hex(0x00FFFF),
        ["gray"] = Gray,
        ["grey"] = Gray,
        ["silver"] = Hex(0xC0C0C0),
        ["brown"] = Hex(0xA52A2A),
        ["maroon"] = Hex(0x800000),
        ["navy"] = Hex(0x000080),
        ["olive"] = Hex(0x808000),
        ["teal"] = Hex(0x008080),
    };

    /// <summary>0xRRGGBB.</summary>
    public static Color Hex(int rgb, float alpha = 1f) =>
        new(((rgb >> 16) & 255) / 255f, ((rgb >> 8) & 255) / 255f, (rgb & 255) / 255f, alpha);

    /// <summary>Reads #RGB, #RGBA, #RRGGBB, #RRGGBBAA or a common name.</summary>
    public static bool TryParse(string? text, out Color color)
    {
        color = White;
        if (string.IsNullOrWhiteSpace(text))
            return false;
        text = text.Trim();
        // A failed lookup sets color to the default, all zeros, not White; use the result only on
        // true.
        if (text[0] != '#')
            return s_names.TryGetValue(text, out color);

        string digits = text[1..];
        // Doubles each digit, so F80 becomes FF8800.
        if (digits.Length is 3 or 4)
            digits = string.Concat(digits.Select(static digit => new string(digit, 2)));
        if (digits.Length == 6)
            digits += "FF";
        // The length is checked after expansion, so five or seven digits fail here.
        if (digits.Length != 8 || !uint.TryParse(digits, NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture, out uint value))
            return false;
        // Shifting out alpha leaves 24 bits, so the cast cannot turn negative. FF880080 gives
        // alpha 128/255, about 0.5.
        color = Hex((int)(value >> 8), (value & 255) / 255f);
        return true;
    }

    /// <summary>As <see cref="TryParse"/>; white for what is no colour.</summary>
    public static Color Parse(string? text) => TryParse(text, out var color) ? color : White;

    public static Color Lerp(Color from, Color to, float amount)
    {
        float t = Math.Clamp(amount, 0f, 1f);
        return new(from.R + ((to.R - from.R) * t), from.G + ((to.G - from.G) * t), from.B + ((to.B - from.B) * t), from.A + ((to.A - from.A) * t));
    }

    public static Color operator *(Color a, Color b) => new(a.R * b.R, a.G * b.G, a.B * b.B, a.A * b.A);

    public Color WithAlpha(float alpha) => this with { A = alpha };

    /// <summary>Towards black by an amount from 0 to 1.</summary>
    public Color Darker(float amount) => Lerp(this, Black.WithAlpha(A), amount);

    /// <summary>Towards white by an amount from 0 to 1.</summary>
    public Color Lighter(float amount) => Lerp(this, White.WithAlpha(A), amount);

    /// <summary>Takes a part of the colour out, 0 to 1, and leaves it as bright as it is.</summary>
    public Color ToGray(float amount = 1f)
    {
        // The weights add up to 1, so white stays white, while pure green becomes a grey of
        // 0.7152.
        float light = (R * 0.2126f) + (G * 0.7152f) + (B * 0.0722f);
        return amount <= 0f ? this : Lerp(this, new(light, light, light, A), amount);
    }

    /// <summary>0xRRGGBBAA.</summary>
    public uint ToRgba() => (Byte(R) << 24) | (Byte(G) << 16) | (Byte(B) << 8) | Byte(A);

    /// <summary>
    /// Clamping keeps the result within 8 bits, so the shifted channels in ToRgba cannot overlap.
    /// Ties round to even: 0.5 gives 127.5, then 128.
    /// </summary>
    private static uint Byte(float value) => (uint)MathF.Round(Math.Clamp(value, 0f, 1f) * 255f);
}
