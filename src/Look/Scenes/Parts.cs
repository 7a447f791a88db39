/*
 * Lays out the interface parts on one canvas, each with fixed values that bring out its different
 * looks. Build places rows, inputs, text and badges directly and leaves the composite parts to
 * Tab, Gauges, Radar and Clock. Positions are absolute offsets from the edges, so a part that
 * grows or moves can cover its neighbour. Apart from the radar, nothing here answers a click with
 * an action of its own.
 */
using Engine.Canvas;
using Engine.Canvas.Graphics;
using Engine.Maths;
using Engine.Scenes;
using Fernhoof.Base;
using Fernhoof.Horses;
using Fernhoof.Unused;
using Fernhoof.Widgets;

namespace Fernhoof.Look.Scenes;

/// <summary>Each part of the interface once, in all its states.</summary>
public static class Parts
{
    [SceneSource("look/parts")]
    public static IEnumerable<SceneObject> Build()
    {
        // Taken from the enum, so a new button look appears in the row without a change here; the
        // same goes for the item grades below.
        var looks = Enum.GetValues<eButtonLook>();
        var off = Ui.button("Off", new RectTransform { SizeDelta = new(170f, 60f) }, "Sold out", null);
        // Disabled after it is made, since the look of a disabled button is a state and not one of
        // the eButtonLook values.
        Ui.setEnabled(off, false);
        // Left empty to show the hint, while the second input below has a value and no hint.
        var input = Ui.input("Name", RectTransform.At(Anchor.TopLeft, 30f, -250f, 380f, 60f), "Name your foal", 12);
        var typed = Ui.input("Typed", RectTransform.At(Anchor.TopLeft, 30f, -322f, 380f, 60f), "", 12);
        // Latin and Korean letters and an unclosed bold tag together, to see the fonts side by
        // side and what the field makes of typed markup.
        typed.Text = "Clover 별이 <b>";

        yield return Ui.canvas("MainCanvas", 0, Ui.box("Ground", RectTransform.Fill(), Theme.Window with { Radius = 0f, BorderWidth = 0f },
            Ui.row("Buttons", RectTransform.TopBar(80f, 30f, 30f, 20f), 14f, Anchor.Left,
            [
                .. looks.Select(static look => Ui.button($"{look}", new RectTransform { SizeDelta = new(150f, 60f) }, $"{look}", null, look).Owner),
                off,
                Ui.iconButton("Small", new RectTransform { SizeDelta = new(44f) }, "mark_info", null, eButtonLook.Calm),
            ]),
            Ui.row("Tabs", RectTransform.TopBar(60f, 30f, 30f, 110f), 8f, Anchor.Left,
                Tab("Feed", "icon_feed_1", Theme.Calm), Tab("Saddles", "icon_saddle_1_1", Theme.Off), Tab("Geschicklichkeit", null, Theme.Off)),
            Ui.row("Grades", RectTransform.TopBar(70f, 30f, 30f, 176f), 10f, Anchor.Left,
                Enum.GetValues<eItemGrade>().Select(static grade => Ui.slot($"{grade}", new RectTransform { SizeDelta = new(66f) }, "icon_Chest03", Theme.grade(grade), out _).Owner)),
            input,
            typed,
            Ui.paragraph("Text", RectTransform.At(Anchor.TopLeft, 440f, -180f, 400f, 210f),
                "Markup <color=#E8344E>red, <size=30>large and red</size>, red</color> and plain. A text that does not fit its place is made smaller until it does. 말을 타고 초원을 달리는 즐거움, 오늘도 힘차게 달려 보세요! Русский текст тоже есть."),
            Gauges(),
            Ui.toast("Toast", RectTransform.At(Anchor.Bottom, 0f, 30f, 520f, 64f), "Clover has eaten. She looks pleased!", out _),
            Ui.count("Count", RectTransform.At(Anchor.TopRight, -40f, -190f, 40f, 40f), "12", out _),
            Ui.ribbon("Ribbon", RectTransform.At(Anchor.TopRight, -30f, -250f, 320f, 66f), "Five in a row", out _),
            Radar(),
            Clock(0.3f, -220f), Clock(0.8f, -120f)));
    }

    /// <summary>
    /// Ui.tab takes no colour, so it is set afterwards on the tab's Box, which must sit on the tab
    /// object itself. A null icon gives a tab with text alone, used here for the long caption.
    /// </summary>
    private static SceneObject Tab(string caption, string? icon, Color color)
    {
        var tab = Ui.tab(caption, new RectTransform { SizeDelta = new(200f, 54f) }, caption, null, icon);
        tab.GetComponent<Box>()!.Color = color;
        return tab;
    }

    /// <summary>
    /// Bars and numbers are set apart from each other: the first line is filled to 0.2 and reads
    /// 23, the last is full and reads 115. That shows both short and three-digit values.
    /// </summary>
    private static SceneObject Gauges()
    {
        (string Icon, string Name, Color Color)[] stats =
        [
            ("Stat_Speed", "Speed", Theme.Speed), ("Stat_Accel", "Acceleration", Theme.Acceleration), ("Stat_Gallop", "Gallop", Theme.Gallop),
            ("Stat_Endurance", "Endurance", Theme.Endurance), ("Stat_Balance", "Balance", Theme.Balance),
        ];
        return Ui.column("Stats", RectTransform.At(Anchor.TopLeft, 30f, -400f, 420f, 10f), 6f, true, stats.Select((stat, i) =>
        {
            var line = Ui.stat(stat.Name, RectTransform.TopBar(34f), stat.Icon, stat.Name, stat.Color, out var fill, out var value);
            fill.FillAmount = (i + 1) / 5f;
            value.Text = $"{(i + 1) * 23}";
            return line;
        }));
    }

    /// <summary>A click rolls it.</summary>
    private static SceneObject Radar()
    {
        // The polygon is shared: the UIManager keeps it as its ability, and it is also the
        // component that is drawn in the "Now" object. Both must be the same instance for a roll
        // to change what is seen.
        var radar = new UIManager { ability = new UIPolygon { sides = 5, rotation = 90f, Color = Theme.Calm.WithAlpha(0.6f) } };
        var area = Ui.box("Radar", RectTransform.At(Anchor.BottomRight, -330f, 110f, 220f, 220f), Theme.Hollow with { Radius = 110f },
            new SceneObject("Now", RectTransform.Fill(12f, 12f, 12f, 12f)).Add(radar.ability));
        Ui.pressable(area, radar.OnClickRoll);
        // Rolled once at the start, so the polygon has values before the first click.
        radar.OnClickRoll();
        return area.Owner.Add(radar).Owner;
    }

    /// <summary>
    /// Uses an icon as a dial: only the given share of it is drawn, clockwise. The two in Build, at
    /// 0.3 and 0.8, are 100 apart and 90 wide, which leaves a gap of 10.
    /// </summary>
    private static SceneObject Clock(float amount, float x)
    {
        var clock = Ui.icon("Clock", RectTransform.At(Anchor.BottomRight, x, 130f, 90f, 90f), "Gold");
        clock.FillMode = FillMode.Clockwise;
        clock.FillAmount = amount;
        return clock;
    }
}
