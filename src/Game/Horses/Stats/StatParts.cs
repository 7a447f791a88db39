using System.Numerics;
using Fernhoof.Widgets;

namespace Fernhoof.Horses;

/// <summary>The five abilities of a horse, as bars and as a radar.</summary>
public static class StatParts
{
    /// <summary>In the order of <see cref="RaceHorseStat.Abilities"/>. The tip tells what the ability is good for; its name stands first.</summary>
    private static readonly (string icon, Color color, string tip)[] s_looks =
    [
        ("Stat_Speed", Theme.Speed, "help_stat_01"),
        ("Stat_Accel", Theme.Acceleration, "help_stat_02"),
        ("Stat_Gallop", Theme.Gallop, "help_stat_03"),
        ("Stat_Endurance", Theme.Endurance, "help_stat_04"),
        ("Stat_Balance", Theme.Balance, "help_stat_05"),
    ];

    private static readonly BoxStyle s_statTrack = new() { Radius = 100f, Top = Color.Hex(0x313A86), Bottom = Color.Hex(0x3C479E) };

    extension(Ui)
    {
        /// <summary>The icon and the colour that stand for an ability everywhere.</summary>
        public static (string icon, Color color, string tip) statLook(eTraining stat) => s_looks[Array.IndexOf(RaceHorseStat.Abilities, stat)];

        /// <summary>The five stats one below the other, in rows that fill the rectangle. Where that stretches, say how high the bars are.</summary>
        public static UIBarManager statBars(string name, RectTransform rect, UIGaugeAdd.eValueDisplay display, float? barHigh = null)
        {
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
            var (sprite, color, tip) = Ui.statLook(stat);
            var gauge = new UIGaugeAdd { m_valueDisplay = display, m_animationSpeed = 100f };
            float side = MathF.Min(38f, high + 6f);
            var place = new RectTransform { AnchorMin = new(0f, 0.5f), AnchorMax = new(1f, 0.5f), SizeDelta = new(-8f - side, high), AnchoredPosition = new((8f + side) * 0.5f, 0f) };
            SceneObject track = Ui.box("Track", place, s_statTrack,
                layer("Back", color.WithAlpha(0.3f), out gauge.m_gaugeBack),
                layer("Middle", color.Lighter(0.35f), out gauge.m_gaugeMid),
                layer("Front", color, out gauge.m_gauge),
                gauge.m_value = Ui.bold("Value", RectTransform.Fill(14f, 0f, 14f, 2f), "", 20f, Color.Hex(0x161B52), Anchor.Right)).Owner;
            track.Add(gauge);
            Image sign = Ui.icon("Icon", RectTransform.At(Anchor.Left, 0f, 0f, side, side), sprite);
            sign.IsTarget = true;
            return Ui.tip(Ui.group(name, rect, sign, track).Add(new UICommonExp { m_exp = [gauge] }), tip);
        }

        /// <summary>The five stats as a radar, speed at the top, with the numbers around it.</summary>
        public static UIPolygonManager radar(string name, RectTransform rect)
        {
            // The corners lie at this share of the way to the edge; beyond them there is room for the numbers.
            const float Room = 0.62f;
            UIPolygonManager radar = new() { m_txtStat = new Label[s_looks.Length] };
            SceneObject area = Ui.group(name, rect,
                polygon("Ground", Room, Color.Hex(0x2D3691), 1f),
                polygon("Ring2", Room * 0.66f, Color.White.WithAlpha(0.16f), 0.03f),
                polygon("Ring1", Room * 0.33f, Color.White.WithAlpha(0.16f), 0.06f),
                radar.m_abilityMax = polygon("Max", Room, Color.Hex(0x7CC4FF, 0.4f), 1f),
                radar.m_abilityNow = polygon("Now", Room, Color.Hex(0xFFBE2E, 0.85f), 1f),
                polygon("Edge", Room, Color.Hex(0x8C97E8), 0.03f));
            for (int i = 0; i < s_looks.Length; i++)
            {
                float angle = ((i * 360f / s_looks.Length) + 90f) * MathF.PI / 180f;
                Vector2 place = new Vector2(0.5f) + (new Vector2(MathF.Cos(angle), MathF.Sin(angle)) * 0.425f);
                SceneObject corner = Ui.group($"Stat{i + 1}", new RectTransform { Anchor = place, SizeDelta = new(72f, 30f) },
                    Ui.tip(Ui.icon("Icon", RectTransform.At(Anchor.Left, 0f, 0f, 28f, 28f), s_looks[i].icon), s_looks[i].tip),
                    radar.m_txtStat[i] = Ui.label("Value", RectTransform.Fill(31f), "", 20f, Theme.Ink, Anchor.Left, FontWeight.Black));
                corner.SetParent(area, keepWorld: false);
            }

            return area.Add(radar);
        }
    }

    private static SceneObject statRows(string name, RectTransform rect, UIGaugeAdd.eValueDisplay display, float? barHigh, out UICommonExp[] bars)
    {
        float high = barHigh ?? (rect.SizeDelta.Y > 0f ? Math.Clamp((rect.SizeDelta.Y / s_looks.Length) - 8f, 22f, 38f) : 38f);
        UICommonExp[] made = [.. RaceHorseStat.Abilities.Select((stat, i) => Ui.statBar(stat.ToString(), new RectTransform
        {
            AnchorMin = new(0f, 1f - ((i + 1f) / s_looks.Length)),
            AnchorMax = new(1f, 1f - ((float)i / s_looks.Length)),
            SizeDelta = new(0f, -4f),
        }, stat, display, high))];
        bars = made;
        return Ui.group(name, rect, made.Select(static bar => (SceneObject)bar));
    }

    private static Box layer(string name, Color color, out UIGaugeImage? image)
    {
        Box bar = Ui.box(name, RectTransform.Fill(2f, 2f, 2f, 2f), Theme.bar(color));
        (bar.IsTarget, bar.FillAmount) = (false, 0f);
        image = bar.Owner.Add(new UIGaugeImage { m_type = UIGaugeImage.eType.FillAmount });
        return bar;
    }

    private static UIPolygon polygon(string name, float share, Color color, float filled)
    {
        var rect = new RectTransform { AnchorMin = new((1f - share) * 0.5f), AnchorMax = new((1f + share) * 0.5f), SizeDelta = default };
        return new SceneObject(name, rect).Add(new UIPolygon { sides = s_looks.Length, rotation = 90f, Color = color, filled = filled });
    }
}
