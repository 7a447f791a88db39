namespace Fernhoof.Widgets;

/// <summary>The colours and surfaces of the whole interface. A screen uses these and has none of its own.</summary>
public static class Theme
{
    public static readonly Color Ink = Color.Hex(0x39407F);
    public static readonly Color InkSoft = Color.Hex(0x7A83B2);
    public static readonly Color InkDark = Color.Hex(0x232A66);
    public static readonly Color Paper = Color.White;
    public static readonly Color PaperShade = Color.Hex(0xEAF0FF);
    public static readonly Color Line = Color.Hex(0xD5DCF2);

    /// <summary>The one colour of the next step: buy, go on, take.</summary>
    public static readonly Color Go = Color.Hex(0x5CC94C);
    public static readonly Color Warm = Color.Hex(0xFFA733);
    public static readonly Color Calm = Color.Hex(0x4E9DF5);
    public static readonly Color Bad = Color.Hex(0xF0485C);
    public static readonly Color Magic = Color.Hex(0x9A62EE);
    public static readonly Color Off = Color.Hex(0xA9B1CC);
    public static readonly Color Star = Color.Hex(0xFFBE2E);

    public static readonly Color Speed = Color.Hex(0xF2604F);
    public static readonly Color Acceleration = Color.Hex(0xFF9F2E);
    public static readonly Color Gallop = Color.Hex(0xA569EE);
    public static readonly Color Endurance = Color.Hex(0x3FBF6B);
    public static readonly Color Balance = Color.Hex(0x3E9DF0);

    private static readonly Color s_shadow = Color.Hex(0x1A2350, 0.32f);
    private static readonly Color[] s_gear = [Color.Hex(0x9FAACB), Color.Hex(0x59BE5C), Color.Hex(0x3F9BF0), Color.Hex(0xA05EEB), Color.Hex(0xFF9A2E)];
    private static readonly Color[] s_horses =
        [Color.Hex(0x9FAACB), Color.Hex(0x8CA0B8), Color.Hex(0x59BE5C), Color.Hex(0x3F9BF0), Color.Hex(0xA05EEB), Color.Hex(0xFF9A2E), Color.Hex(0xF0485C)];

    private static readonly Dictionary<(eButtonLook, bool), BoxStyle> s_buttons = [];
    private static readonly Dictionary<Color, BoxStyle> s_wells = [];
    private static readonly Dictionary<Color, BoxStyle> s_slots = [];
    private static readonly Dictionary<Color, BoxStyle> s_cards = [];
    private static readonly Dictionary<Color, BoxStyle> s_bars = [];

    /// <summary>Behind screens that fill the window.</summary>
    public static readonly BoxStyle Sky = new() { Radius = 0f, Top = Color.Hex(0x6A7CF2), Bottom = Color.Hex(0xB4DFFF), Rays = 0.05f };

    /// <summary>The bar with the title above such screens.</summary>
    public static readonly BoxStyle TopBar = new()
    {
        Radius = 0f, Top = Color.Hex(0x4655D8), Bottom = Color.Hex(0x3540B4), Shadow = s_shadow, ShadowSize = 16f, ShadowDrop = 4f,
    };

    /// <summary>A dark stage on which something precious is shown.</summary>
    public static readonly BoxStyle Stage = new() { Radius = 0f, Top = Color.Hex(0x1B1F66), Bottom = Color.Hex(0x5B3FB8), Rays = 0.07f };

    /// <summary>Darkens what lies behind a window.</summary>
    public static readonly BoxStyle Veil = new() { Radius = 0f, Top = Color.Hex(0x141A44, 0.62f) };

    public static readonly BoxStyle Window = new()
    {
        Radius = 34f, Top = Color.Hex(0xFFFFFF), Bottom = Color.Hex(0xE6EDFF), Border = Color.Hex(0x5A69E2), BorderWidth = 6f,
        Shadow = Color.Hex(0x0E1440, 0.5f), ShadowSize = 34f, ShadowDrop = 12f,
    };

    public static readonly BoxStyle Card = new()
    {
        Radius = 24f, Top = Paper, Bottom = PaperShade, Border = Color.White, BorderWidth = 4f, Shadow = s_shadow, ShadowSize = 16f, ShadowDrop = 6f,
    };

    /// <summary>A card that the player has chosen.</summary>
    public static readonly BoxStyle CardChosen = Card with { Border = Star, BorderWidth = 5f };

    /// <summary>A row of a list inside a window.</summary>
    public static readonly BoxStyle Row = new() { Radius = 18f, Top = Paper, Bottom = Color.Hex(0xF3F6FF), Border = Line, BorderWidth = 2f };
    public static readonly BoxStyle RowChosen = Row with { Top = Color.Hex(0xFFF8E2), Bottom = Color.Hex(0xFFEFC4), Border = Star, BorderWidth = 3f };

    /// <summary>Sunken ground for lists, groups of values and texts to be typed.</summary>
    public static readonly BoxStyle Hollow = new() { Radius = 18f, Top = Color.Hex(0xD9E1F7), Hollow = 0.14f };

    /// <summary>Dark and sunken: numbers on the top bar, the ground of gauges.</summary>
    public static readonly BoxStyle Pill = new()
    {
        Radius = 100f, Top = Color.Hex(0x232A78), Bottom = Color.Hex(0x2D3691), Border = Color.Hex(0x6C7CF5), BorderWidth = 2.5f,
    };

    public static readonly BoxStyle Track = new() { Radius = 100f, Top = Color.Hex(0xC3CCE8), Hollow = 0.2f };

    public static readonly BoxStyle Ribbon = new()
    {
        Radius = 20f, Top = Color.Hex(0xFFC65C), Bottom = Color.Hex(0xFF9A2E), Lip = Color.Hex(0xC8641A), LipHeight = 6f, Gloss = 0.22f,
        Shadow = s_shadow, ShadowSize = 10f, ShadowDrop = 4f,
    };

    public static readonly BoxStyle Toast = new() { Radius = 26f, Top = Color.Hex(0x1D2460, 0.92f), Border = Color.Hex(0x6C7CF5, 0.9f), BorderWidth = 2.5f };

    /// <summary>A place on the farm's own ground, where the meadow shines through.</summary>
    public static readonly BoxStyle Place = new() { Radius = 20f, Top = Color.Hex(0x1D2460, 0.5f), Border = Color.Hex(0xFFFFFF, 0.55f), BorderWidth = 2.5f };

    public static readonly BoxStyle Badge = new()
    {
        Radius = 12f, Top = Color.Hex(0xFF6B6B), Bottom = Color.Hex(0xE8344E), Border = Color.White, BorderWidth = 3f, Shadow = s_shadow, ShadowSize = 6f, ShadowDrop = 3f,
    };

    public static readonly BoxStyle Dot = Badge with { Radius = 100f };

    /// <summary>White, to be tinted by the colour of its box: tabs, chips, dots.</summary>
    public static readonly BoxStyle Plain = new() { Radius = 16f, Top = Color.White, Bottom = Color.Hex(0xE4E6EE) };

    public static readonly BoxStyle Bubble = Card with { Radius = 22f, ShadowSize = 12f };

    /// <summary>Grey, green, blue, purple, orange: the same everywhere for gear, jockeys, cards and chests.</summary>
    public static Color grade(eItemGrade grade) => s_gear[Math.Clamp((int)grade, 0, s_gear.Length - 1)];

    public static Color grade(eHorseGrade grade) => s_horses[Math.Clamp((int)grade, 0, s_horses.Length - 1)];

    public static BoxStyle button(eButtonLook look, bool isRound = false)
    {
        if (s_buttons.TryGetValue((look, isRound), out var known))
            return known;
        var (top, bottom, lip) = look switch
        {
            eButtonLook.Go => (0x86E35A, 0x3FB83A, 0x25842F),
            eButtonLook.Warm => (0xFFC65C, 0xFF9A2E, 0xC8641A),
            eButtonLook.Calm => (0x7CC4FF, 0x3B88EE, 0x2460B8),
            eButtonLook.Bad => (0xFF8A8A, 0xE8344E, 0xA01C38),
            eButtonLook.Magic => (0xC79BFF, 0x8E55E8, 0x5F32B0),
            _ => (0xFFFFFF, 0xDCE4FA, 0xA9B6DC),
        };
        return s_buttons[(look, isRound)] = new()
        {
            Radius = isRound ? 100f : 20f, Top = Color.Hex(top), Bottom = Color.Hex(bottom), Lip = Color.Hex(lip), LipHeight = 6f, Gloss = 0.26f,
            Shadow = Color.Hex(0x1A2350, 0.28f), ShadowSize = 8f, ShadowDrop = 4f,
        };
    }

    /// <summary>Edge of white letters on such a button.</summary>
    public static Color letterEdge(eButtonLook look) => look switch
    {
        eButtonLook.Go => Color.Hex(0x1D6A2B),
        eButtonLook.Warm => Color.Hex(0x9C4A10),
        eButtonLook.Calm => Color.Hex(0x1C4E9C),
        eButtonLook.Bad => Color.Hex(0x8C1530),
        eButtonLook.Magic => Color.Hex(0x4A2594),
        _ => Color.Clear,
    };

    /// <summary>A coloured field with rays of light, behind what is praised on a card.</summary>
    public static BoxStyle well(Color color)
    {
        if (!s_wells.TryGetValue(color, out var style))
            s_wells[color] = style = new() { Radius = 18f, Top = color.Lighter(0.45f), Bottom = color, Rays = 0.15f };
        return style;
    }

    /// <summary>A playing card of a colour: its face in the colour of a grade, or its back.</summary>
    public static BoxStyle cardFace(Color color)
    {
        if (!s_cards.TryGetValue(color, out var style))
            s_cards[color] = style = well(color) with { Radius = 24f, Border = Color.White, BorderWidth = 7f, Shadow = Color.Hex(0x0E1440, 0.45f), ShadowSize = 14f, ShadowDrop = 6f };
        return style;
    }

    /// <summary>A small framed field behind one item.</summary>
    public static BoxStyle slot(Color color)
    {
        if (!s_slots.TryGetValue(color, out var style))
            s_slots[color] = style = well(color) with { Border = Color.White, BorderWidth = 3f, Shadow = Color.Hex(0x1A2350, 0.25f), ShadowSize = 8f, ShadowDrop = 3f };
        return style;
    }

    /// <summary>The filled part of a gauge.</summary>
    public static BoxStyle bar(Color color)
    {
        if (!s_bars.TryGetValue(color, out var style))
            s_bars[color] = style = new() { Radius = 100f, Top = color.Lighter(0.25f), Bottom = color, Gloss = 0.3f };
        return style;
    }
}
