using Engine.Input;
using Fernhoof.Widgets;

namespace Fernhoof.Races;

/// <summary>The keys that do what the buttons of a race do, and the small caps that tell them.</summary>
internal static class RaceKeys
{
    public const Key Tap = Key.Space;
    public const Key Gallop = Key.Shift;
    public const Key LookBack = Key.C;

    // The arrow keys steer too.
    public const Key Left = Key.A;
    public const Key Right = Key.D;

    private static readonly BoxStyle s_cap = new() { Radius = 7f, Top = Color.White, Bottom = Color.Hex(0xDCE4FA), Lip = Color.Hex(0x8E9AD0), LipHeight = 3f };

    public static SceneObject cap(Key key, RectTransform rect)
    {
        string name = key switch
        {
            Key.Shift => StringHelper.get("key_shift"),
            Key.Space => StringHelper.get("key_space"),
            _ => InputState.Current.NameOf(key),
        };
        Box cap = Ui.box("Key", rect, s_cap, Ui.label("Text", RectTransform.Fill(4f, 0f, 4f, 3f), name, 14f, Theme.Ink, weight: FontWeight.Black));
        cap.IsTarget = false;
        return cap;
    }
}
