/*
 * Builds small widgets that screens place in their own layout and then fill with a horse's data.
 * Each method creates the visible boxes and icons first, hands them to a component such as
 * UIHorseGrade or UIPotential, and returns that component or the sign itself. Nothing here reads a
 * horse, so what is built shows no particular one until the caller sets it. Several sizes are
 * worked out from the height in rect.SizeDelta, which must therefore be a real height and not that
 * of a stretched rectangle.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Horses;

/// <summary>What screens show of a horse beside its abilities.</summary>
public static class HorseParts
{
    private static readonly BoxStyle s_bead = new() { Radius = 100f, Top = Color.Hex(0x2B3278), Bottom = Color.Hex(0x3B4596), Border = Color.Hex(0x8C97E8), BorderWidth = 2.5f };

    extension(Ui)
    {
        /// <summary>A living horse in a frame of any colour.</summary>
        public static UIHorsePortrait portrait(string name, RectTransform rect)
        {
            // The picture starts disabled, so nothing is drawn in the frame until it is enabled.
            var image = new SceneObject(name, rect).Add(new RawImage { Enabled = false, IsTarget = false });
            return image.Owner.Add(new UIHorsePortrait());
        }

        /// <summary>The sign of a mare or a stallion: whoever shows the horse sets the picture.</summary>
        public static Image gender(RectTransform rect)
        {
            Image sign = Ui.icon("Gender", rect, null);
            sign.IsTarget = true;
            // The text is chosen when the tip asks for it, by comparing the sign's sprite with the
            // male one. Whoever sets the sign must therefore take the sprite from
            // getSprite(eGender), since a different picture reads as common_female.
            sign.Owner.Add(new UITip { m_text = () => StringHelper.get(sign.Sprite == GameResourceHelper.getInstance().getSprite(eGender.Male) ? "common_male" : "common_female") });
            return sign;
        }

        /// <summary>The badge of a horse's quality.</summary>
        public static UIHorseQuality quality(string name, RectTransform rect)
        {
            // The icon is made first, then the component is added to the icon's own object, so
            // both share one owner.
            var badge = new UIHorseQuality { m_quality = Ui.tip(Ui.icon(name, rect, null), "help_quality") };
            return badge.m_quality.Owner.Add(badge);
        }

        /// <summary>A horse's grade: up to six stars.</summary>
        public static UIHorseGrade horseGrade(string name, RectTransform rect, Anchor align = Anchor.Left)
        {
            // All six stars are created filled; UIHorseGrade receives them in row order and is
            // left to show the grade.
            SceneObject row = Ui.stars(name, rect, filled: 6, outOf: 6);
            row.GetComponent<HorizontalLayout>()!.Align = align;
            foreach (SceneObject star in row.Children)
                star.GetComponent<Image>()!.IsTarget = true;
            return Ui.tip(row.Add(new UIHorseGrade { m_stars = [.. row.Children] }), "hint_grade");
        }

        /// <summary>A horse's condition, in the colour of its state.</summary>
        public static UIHorseLevelExp conditionBar(string name, RectTransform rect)
        {
            // The icon is a square as high as the row, and the gauge starts 6 beyond it: in a row
            // 36 high, at 42.
            UIGauge gauge = Ui.valueGauge("Gauge", RectTransform.Fill(rect.SizeDelta.Y + 6f, 3f, 0f, 3f), Color.White, UIGauge.eValueDisplay.Percentage);
            gauge.m_isCondition = true;
            return Ui.group(name, rect, Ui.tip(Ui.icon("Icon", RectTransform.At(Anchor.Left, 0f, 0f, rect.SizeDelta.Y, rect.SizeDelta.Y), "IconCondition"), "hint_condition"), gauge)
                .Add(new UIHorseLevelExp { m_exp = [gauge] });
        }

        /// <summary>A bead for each hidden gift.</summary>
        public static UIPotential potential(string name, RectTransform rect)
        {
            float side = rect.SizeDelta.Y;
            var potential = new UIPotential();
            // Beads are as wide as the row is high. At a height of 30 the gaps are 4.2, so four
            // beads take 132.6 of the width.
            SceneObject beads = Ui.row(name, rect, side * 0.14f, Anchor.Left);
            for (int i = 0; i < 4; i++)
            {
                var star = Ui.icon("Icon", RectTransform.Fill(2f, 2f, 2f, 2f), "icon_potential");
                var glow = Ui.icon("Glow", RectTransform.Fill(-2f, -2f, -2f, -2f), "mark_star");
                // Off at first; UIPotential holds the image itself and can enable it.
                glow.Enabled = false;
                var back = Ui.box($"Bead{i + 1}", new RectTransform { SizeDelta = new(side) }, s_bead, star, glow);
                back.Owner.SetParent(beads, keepWorld: false);
                potential.m_beads.Add(new(back.Owner, star.Owner, glow));
            }

            return Ui.tip(beads.Add(potential), "hint_talents");
        }

        /// <summary>Where the horse likes to run: its place among four, and the name of it.</summary>
        public static UIPreference preference(string name, RectTransform rect)
        {
            // The places take 72 in width: four of 14.4 with three gaps of 3.6 come to 68.4. The
            // text starts at 82, so a change of side moves it along.
            const float side = 30f;
            var preference = new UIPreference();
            SceneObject dots = Ui.row("Places", RectTransform.At(Anchor.Left, 0f, 0f, side * 2.4f, side), side * 0.12f, Anchor.Left);
            for (int i = 0; i < 4; i++)
            {
                var lit = Ui.box("Lit", RectTransform.Fill(), Theme.bar(Theme.Warm));
                Ui.box($"Place{i + 1}", new RectTransform { SizeDelta = new(side * 0.48f, side * 0.7f) }, Theme.Track, lit).Owner.SetParent(dots, keepWorld: false);
                // Only the lit box is handed on, not the track around it, so switching it off
                // leaves an empty place visible. The order of adding is the order from left to
                // right.
                preference.m_preferIcons.Add(lit.Owner);
            }

            preference.m_txtPrefer = Ui.label("Text", RectTransform.Fill((side * 2.4f) + 10f), "", 20f, Theme.Ink, Anchor.Left);
            preference.m_txtPrefer.IsTarget = true;
            return Ui.tip(Ui.group(name, rect, dots, preference.m_txtPrefer).Add(preference), "hint_running_style");
        }

        /// <summary>Tells that a horse is worth more than before, until it is touched.</summary>
        public static UIHorseValueUpToastNotice valueUp(RectTransform rect, eHorseValueUpNotice kind)
        {
            // The notice must exist before the sign, which takes both its tip text and its click
            // handler from it.
            var notice = new UIHorseValueUpToastNotice
            {
                m_valueUpNoticeType = kind,
                m_toastStringCode = kind == eHorseValueUpNotice.Sell ? "horse_worth_more" : "horse_breeds_better",
            };
            Box sign = Ui.tip(Ui.box("ValueUp", rect, Theme.Dot with { Top = Theme.Go, Bottom = Theme.Go.Darker(0.15f) }, Ui.icon("Icon", RectTransform.Fill(6f, 5f, 6f, 7f), "mark_up")), notice.m_toastStringCode);
            Ui.pressable(sign, notice.onClick);
            // Hidden from the start; the sign appears only once its object is set active.
            sign.Owner.SetActive(false);
            return sign.Owner.Add(notice);
        }
    }
}
