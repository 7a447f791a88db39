/*
 * Builds the parts that show a horse: portrait, gender sign, stat bars, radar, talent beads,
 * running style, mating chances and condition. The methods lay out scene objects, hand the labels,
 * gauges and icons to the fields of a component, then add that component and return it, with
 * values left empty for it to fill. statBars and statCompare differ only in the component: both
 * take their rows from statRows, which calls statBar for a stat, which stacks its gauge from
 * layer. The radar draws the same stats with polygon. Stats are found by position, so the two
 * tables at the top must keep the same order.
 */
using System.Numerics;
using Fernhoof.Horses;
using Fernhoof.Training;

namespace Fernhoof.Widgets;

// What screens show of a horse.
public static partial class Ui
{
    /// <summary>
    /// The order is a rule: statBar reads entry (int)stat - 1, so the stat with value 1 is the
    /// first here, and radar puts entry i at corner i. s_statTips is read with the same index, so a
    /// stat moved here must move there too.
    /// </summary>
    private static readonly (string icon, Color color)[] s_stats =
    [
        ("Stat_Speed", Theme.Speed), ("Stat_Accel", Theme.Acceleration), ("Stat_Gallop", Theme.Gallop),
        ("Stat_Endurance", Theme.Endurance), ("Stat_Balance", Theme.Balance),
    ];

    /// <summary>What each ability is good for; its name stands first.</summary>
    private static readonly string[] s_statTips = ["help_stat_01", "help_stat_02", "help_stat_03", "help_stat_04", "help_stat_05"];

    private static readonly BoxStyle s_statTrack = new() { Radius = 100f, Top = Color.Hex(0x313A86), Bottom = Color.Hex(0x3C479E) };
    private static readonly BoxStyle s_bead = new() { Radius = 100f, Top = Color.Hex(0x2B3278), Bottom = Color.Hex(0x3B4596), Border = Color.Hex(0x8C97E8), BorderWidth = 2.5f };

    /// <summary>A living horse in a frame of any colour.</summary>
    public static UIHorsePortrait portrait(string name, RectTransform rect)
    {
        // The image starts disabled, so an empty frame draws nothing, and it is no target, so it
        // does not catch the pointer.
        var image = new SceneObject(name, rect).Add(new RawImage { Enabled = false, IsTarget = false });
        return image.Owner.Add(new UIHorsePortrait());
    }

    /// <summary>The sign of a mare or a stallion: whoever shows the horse sets the picture.</summary>
    public static Image gender(RectTransform rect)
    {
        // No icon is named, so the sign has no picture of its own until one is set.
        Image sign = icon("Gender", rect, null);
        sign.IsTarget = true;
        // The text is a function, not a fixed code, because the picture is set later: it compares
        // the sprite at the moment of asking. Anything but the male sprite gives the female text.
        sign.Owner.Add(new UITip { m_text = () => StringHelper.get(sign.Sprite == GameResourceHelper.getInstance().getSprite(eGender.Male) ? "common_male" : "common_female") });
        return sign;
    }

    /// <summary>The five stats one below the other, in rows that fill the rectangle. Where that stretches, say how high the bars are.</summary>
    public static UIBarManager statBars(string name, RectTransform rect, UIGaugeAdd.eValueDisplay display, float? barHigh = null)
    {
        // Made before the rows, so that statRows can write the bars straight into its field, and
        // added only when they are there.
        var bars = new UIBarManager();
        SceneObject rows = statRows(name, rect, display, barHigh, out bars.m_slideStat);
        return rows.Add(bars);
    }

    /// <summary>The same for a record of stats that belongs to no horse of the player.</summary>
    public static UIBarCompare statCompare(string name, RectTransform rect, UIGaugeAdd.eValueDisplay display, float? barHigh = null)
    {
        var bars = new UIBarCompare();
        SceneObject rows = statRows(name, rect, display, barHigh, out bars.m_slideStat);
        return rows.Add(bars);
    }

    /// <summary>One stat: its icon, and a bar with the number on it.</summary>
    public static UICommonExp statBar(string name, RectTransform rect, eTraining stat, UIGaugeAdd.eValueDisplay display, float high = 38f)
    {
        // Stats count from 1 and the table from 0; a stat of value 0 would throw here.
        var (sprite, color) = s_stats[(int)stat - 1];
        var gauge = new UIGaugeAdd { m_valueDisplay = display, m_animationSpeed = 100f };
        // The icon is a little higher than the bar, but 38 at most: a bar of 22 gets 28, one of 38
        // gets 38.
        float side = MathF.Min(38f, high + 6f);
        // The track is as wide as the row less the icon and a gap of 8, and moved right by half of
        // that. With a side of 38 it is 46 narrower and shifted by 23, so it starts 46 from the
        // left and still ends at the right edge.
        var place = new RectTransform { AnchorMin = new(0f, 0.5f), AnchorMax = new(1f, 0.5f), SizeDelta = new(-8f - side, high), AnchoredPosition = new((8f + side) * 0.5f, 0f) };
        // The order is back to front, with the number over the layers. The gauge has to exist
        // already, as these calls write into its fields.
        SceneObject track = box("Track", place, s_statTrack,
            layer("Back", color.WithAlpha(0.3f), out gauge.m_gaugeBack),
            layer("Middle", color.Lighter(0.35f), out gauge.m_gaugeMid),
            layer("Front", color, out gauge.m_gauge),
            gauge.m_value = bold("Value", RectTransform.Fill(14f, 0f, 14f, 2f), "", 20f, Color.Hex(0x161B52), Anchor.Right)).Owner;
        track.Add(gauge);
        Image sign = icon("Icon", RectTransform.At(Anchor.Left, 0f, 0f, side, side), sprite);
        // The tip below goes on the group, and tip makes a target only of a graphic on that same
        // object, so the icon is made one by hand.
        sign.IsTarget = true;
        return tip(group(name, rect, sign, track).Add(new UICommonExp { m_exp = [gauge] }), s_statTips[(int)stat - 1]);
    }

    /// <summary>The five stats as a radar, speed at the top, with the numbers around it.</summary>
    public static UIPolygonManager radar(string name, RectTransform rect)
    {
        // The corners lie at this share of the way to the edge; beyond them there is room for the numbers.
        const float Room = 0.62f;
        // One slot for each entry of s_stats, filled in the loop below; polygon draws five sides
        // to match.
        UIPolygonManager radar = new() { m_txtStat = new Label[5] };
        // Listed back to front: the present values lie over the maximum, and the edge over both.
        SceneObject area = group(name, rect,
            polygon("Ground", Room, Color.Hex(0x2D3691), 1f),
            polygon("Ring2", Room * 0.66f, Color.White.WithAlpha(0.16f), 0.03f),
            polygon("Ring1", Room * 0.33f, Color.White.WithAlpha(0.16f), 0.06f),
            radar.m_abilityMax = polygon("Max", Room, Color.Hex(0x7CC4FF, 0.4f), 1f),
            radar.m_abilityNow = polygon("Now", Room, Color.Hex(0xFFBE2E, 0.85f), 1f),
            polygon("Edge", Room, Color.Hex(0x8C97E8), 0.03f));
        for (int i = 0; i < s_stats.Length; i++)
        {
            // Corners are 72 degrees apart, starting at the top and going round to the left. For i
            // = 0 the angle is 90 and the place (0.5, 0.925); for i = 1 it is 162 and about (0.10,
            // 0.63). The polygons' corners reach only 0.31 from the middle, so the numbers at
            // 0.425 stand outside them.
            float angle = ((i * 72f) + 90f) * MathF.PI / 180f;
            Vector2 place = new Vector2(0.5f) + (new Vector2(MathF.Cos(angle), MathF.Sin(angle)) * 0.425f);
            SceneObject corner = group($"Stat{i + 1}", new RectTransform { Anchor = place, SizeDelta = new(72f, 30f) },
                tip(icon("Icon", RectTransform.At(Anchor.Left, 0f, 0f, 28f, 28f), s_stats[i].icon), s_statTips[i]),
                radar.m_txtStat[i] = label("Value", RectTransform.Fill(31f), "", 20f, Theme.Ink, Anchor.Left, FontWeight.Black));
            corner.SetParent(area, keepWorld: false);
        }

        return area.Add(radar);
    }

    /// <summary>A bead for each hidden gift.</summary>
    public static UIPotential potential(string name, RectTransform rect)
    {
        // Beads are sized by SizeDelta.Y, so the rectangle needs a fixed height. At 40, four beads
        // and three gaps of 5.6 take 176.8 of width.
        float side = rect.SizeDelta.Y;
        var potential = new UIPotential();
        SceneObject beads = row(name, rect, side * 0.14f, Anchor.Left);
        for (int i = 0; i < 4; i++)
        {
            var star = icon("Icon", RectTransform.Fill(2f, 2f, 2f, 2f), "icon_potential");
            // Reaches 2 beyond the bead on all sides, and stays off until it is enabled.
            var glow = icon("Glow", RectTransform.Fill(-2f, -2f, -2f, -2f), "mark_star");
            glow.Enabled = false;
            var back = box($"Bead{i + 1}", new RectTransform { SizeDelta = new(side) }, s_bead, star, glow);
            back.Owner.SetParent(beads, keepWorld: false);
            potential.m_beads.Add(new(back.Owner, star.Owner, glow));
        }

        return tip(beads.Add(potential), "hint_talents");
    }

    /// <summary>Where the horse likes to run: its place among four, and the name of it.</summary>
    public static UIPreference preference(string name, RectTransform rect)
    {
        // Fixed, whatever the height of the rectangle. A place is 14.4 wide and a gap 3.6, so four
        // places take 68.4 of the 72 that the row has.
        const float side = 30f;
        var preference = new UIPreference();
        SceneObject dots = row("Places", RectTransform.At(Anchor.Left, 0f, 0f, side * 2.4f, side), side * 0.12f, Anchor.Left);
        for (int i = 0; i < 4; i++)
        {
            // Only this inner box goes into m_preferIcons, so the track around it can stay visible
            // when the light is switched off.
            var lit = box("Lit", RectTransform.Fill(), Theme.bar(Theme.Warm));
            box($"Place{i + 1}", new RectTransform { SizeDelta = new(side * 0.48f, side * 0.7f) }, Theme.Track, lit).Owner.SetParent(dots, keepWorld: false);
            preference.m_preferIcons.Add(lit.Owner);
        }

        preference.m_txtPrefer = label("Text", RectTransform.Fill((side * 2.4f) + 10f), "", 20f, Theme.Ink, Anchor.Left);
        // The tip sits on the group, so the text is made a target itself.
        preference.m_txtPrefer.IsTarget = true;
        return tip(group(name, rect, dots, preference.m_txtPrefer).Add(preference), "hint_running_style");
    }

    /// <summary>How many matings the horse has left. Some cards offer new ones.</summary>
    public static UIMateChance mateChance(string name, RectTransform rect, bool canRenew)
    {
        float high = rect.SizeDelta.Y;
        UIMateChance chance = new() { m_isEnableInitMateChance = canRenew };
        // The right margins make room for the count and, if there is one, the button. With a
        // height of 40 the title ends 88 before the right edge with a button, and 52 without.
        Box pill = box(name, rect, Theme.Pill,
            icon("Icon", RectTransform.At(Anchor.Left, 6f, 0f, high * 0.8f, high * 0.8f), "icon_event_heart"),
            chance.m_title = label("Title", RectTransform.Fill(high + 2f, 2f, high * (canRenew ? 2.2f : 1.3f), 3f), StringHelper.get("label_breeding_chances"), high * 0.44f, Color.White, Anchor.Left),
            chance.m_mateChance = bold("Count", RectTransform.RightBar(high, 1f, 3f, canRenew ? high + 4f : 6f), "", high * 0.6f));
        if (canRenew)
        {
            // Sticks out 10 beyond the right edge. With a height of 40 it is 44 wide and covers 34
            // of the pill, inside the 44 that the count keeps free.
            var renew = iconButton("Renew", RectTransform.At(Anchor.Right, 10f, 0f, high * 1.1f, high * 1.1f), "mark_refresh", chance.onOpenMateChanceInitWindow, eButtonLook.Go, "hint_new_chances");
            add(pill, renew);
            chance.m_openInitMateChance = renew.Owner;
        }

        return pill.Owner.Add(chance);
    }

    /// <summary>A horse's condition, in the colour of its state.</summary>
    public static UIHorseLevelExp conditionBar(string name, RectTransform rect)
    {
        // Starts 6 after the icon, which is a square as high as the rectangle; that needs a fixed
        // height.
        UIGauge gauge = valueGauge("Gauge", RectTransform.Fill(rect.SizeDelta.Y + 6f, 3f, 0f, 3f), Color.White, UIGauge.eValueDisplay.Percentage);
        gauge.m_isCondition = true;
        return group(name, rect, tip(icon("Icon", RectTransform.At(Anchor.Left, 0f, 0f, rect.SizeDelta.Y, rect.SizeDelta.Y), "IconCondition"), "hint_condition"), gauge)
            .Add(new UIHorseLevelExp { m_exp = [gauge] });
    }

    /// <summary>
    /// Gives back the group without a component, so that callers can add their own, and the bars in
    /// the order of HorseStats.All.
    /// </summary>
    private static SceneObject statRows(string name, RectTransform rect, UIGaugeAdd.eValueDisplay display, float? barHigh, out UICommonExp[] bars)
    {
        // Without a given height, a fifth of the rectangle less 8, kept from 22 to 38: a height of
        // 200 gives 32, 100 gives 22, 300 gives 38. A stretched rectangle has no height to divide
        // and gets 38.
        float high = barHigh ?? (rect.SizeDelta.Y > 0f ? Math.Clamp((rect.SizeDelta.Y / 5f) - 8f, 22f, 38f) : 38f);
        // Row i takes one fifth from the top, the first from 0.8 to 1, less 4 as a gap; the 5 must
        // match the number of stats. The rows are put in an array at once, since a lazy query
        // would build a second set when read again.
        UICommonExp[] made = [.. HorseStats.All.Select((stat, i) => statBar(stat.ToString(), new RectTransform
        {
            AnchorMin = new(0f, 1f - ((i + 1) / 5f)),
            AnchorMax = new(1f, 1f - (i / 5f)),
            SizeDelta = new(0f, -4f),
        }, stat, display, high))];
        bars = made;
        return group(name, rect, made.Select(static bar => (SceneObject)bar));
    }

    /// <summary>
    /// Returns the box to be placed and hands out its gauge image, so one call serves both the
    /// child list and the gauge's field. It starts empty and lets the pointer through.
    /// </summary>
    private static Box layer(string name, Color color, out UIGaugeImage? image)
    {
        Box bar = box(name, RectTransform.Fill(2f, 2f, 2f, 2f), Theme.bar(color));
        (bar.IsTarget, bar.FillAmount) = (false, 0f);
        image = bar.Owner.Add(new UIGaugeImage { m_type = UIGaugeImage.eType.FillAmount });
        return bar;
    }

    /// <summary>
    /// Centred, and sized by anchors, so it grows with the parent: a share of 0.62 spans 0.19 to
    /// 0.81. The rotation of 90 puts a corner at the top, where radar places the first number.
    /// </summary>
    private static UIPolygon polygon(string name, float share, Color color, float filled)
    {
        var rect = new RectTransform { AnchorMin = new((1f - share) * 0.5f), AnchorMax = new((1f + share) * 0.5f), SizeDelta = default };
        return new SceneObject(name, rect).Add(new UIPolygon { sides = 5, rotation = 90f, Color = color, filled = filled });
    }
}
