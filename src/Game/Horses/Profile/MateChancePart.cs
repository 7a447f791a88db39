/*
 * Builds the pill that shows a horse's remaining matings, with an optional button for new ones,
 * and returns the UIMateChance that fills in the count.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Horses;

/// <summary>How often a horse can still be mated, for any screen.</summary>
public static class MateChancePart
{
    extension(Ui)
    {
        /// <summary>How many matings the horse has left. Some cards offer new ones.</summary>
        public static UIMateChance mateChance(string name, RectTransform rect, bool canRenew)
        {
            float high = rect.SizeDelta.Y;
            // Created before the pill, because the labels are stored in it while the tree is built
            // and the button calls its method.
            UIMateChance chance = new() { m_isEnableInitMateChance = canRenew };
            // The title leaves more room on the right when there is a button: at a height of 40,
            // 88 instead of 52.
            Box pill = Ui.box(name, rect, Theme.Pill,
                Ui.icon("Icon", RectTransform.At(Anchor.Left, 6f, 0f, high * 0.8f, high * 0.8f), "icon_event_heart"),
                chance.m_title = Ui.label("Title", RectTransform.Fill(high + 2f, 2f, high * (canRenew ? 2.2f : 1.3f), 3f), StringHelper.get("label_breeding_chances"), high * (canRenew ? 0.38f : 0.44f), Color.White, Anchor.Left),
                chance.m_mateChance = Ui.bold("Count", RectTransform.RightBar(high, 1f, 3f, canRenew ? high + 4f : 6f), "", high * 0.6f));
            if (canRenew)
            {
                var renew = Ui.iconButton("Renew", RectTransform.At(Anchor.Right, 10f, 0f, high * 1.1f, high * 1.1f), "mark_refresh", chance.onOpenMateChanceInitWindow, eButtonLook.Go, "hint_new_chances");
                renew.Owner.SetParent(pill.Owner, keepWorld: false);
                // Set only with canRenew; otherwise there is no button to show or hide.
                chance.m_openInitMateChance = renew.Owner;
            }

            return pill.Owner.Add(chance);
        }
    }
}
