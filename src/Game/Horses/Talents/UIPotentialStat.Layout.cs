/*
 * Builds one row of the list of gifts and returns its component, already added to the row's
 * object. The row holds two groups that fill the same space, one for a gift the horse can have and
 * one for a gift it can't. The component's setLock later chooses between them and decides which
 * buttons are seen. Clicks go straight to the component's handlers.
 */
using Fernhoof.Missions;
using Fernhoof.Widgets;

namespace Fernhoof.Horses;

public partial class UIPotentialStat
{
    /// <summary>A row of the list of gifts.</summary>
    internal static UIPotentialStat create(ePotential potential, RectTransform rect)
    {
        // The gift is fixed here for the life of the row, and setLock finds the slot by it.
        var stat = new UIPotentialStat { m_potential = potential };
        // Unlock, Awake and Reset lie on the same spot at the right edge, so what is seen there
        // depends on which of them setLock switches on. Lock sits to their left, and it shares
        // onClickLock with Unlock because that handler switches to whichever state the slot is not
        // in.
        SceneObject open = Ui.group("Open", RectTransform.Fill(),
            stat.m_imgOff = Ui.icon("Icon", RectTransform.At(Anchor.Left, 18f, 0f, 56f, 56f), "icon_lock"),
            stat.m_txtStat = Ui.label("Text", RectTransform.Fill(92f, 8f, 264f, 8f), "", 24f, Theme.Ink, Anchor.Left),
            stat.m_btnLock = Ui.iconButton("Lock", RectTransform.At(Anchor.Right, -204f, 0f, 52f, 56f), "icon_lock", stat.onClickLock, eButtonLook.Quiet, tip: "hint_keep_talent"),
            stat.m_btnUnlock = Ui.button("Unlock", RectTransform.At(Anchor.Right, -14f, 0f, 180f, 60f), StringHelper.get("potential_unlock"), stat.onClickLock, eButtonLook.Calm, "icon_lock"),
            stat.m_btnAwake = UIMissionGoal.on(Ui.paying(Ui.button("Awake", RectTransform.At(Anchor.Right, -14f, 0f, 180f, 60f), StringHelper.get("potential_awaken"), stat.OnClickPotential, eButtonLook.Magic)), 2, eMission.Potential),
            stat.m_btnReset = Ui.paying(Ui.button("Reset", RectTransform.At(Anchor.Right, -14f, 0f, 180f, 60f), StringHelper.get("potential_again"), stat.OnClickPotentialReset, eButtonLook.Warm, "mark_refresh")),
            stat.m_clickHandDummy = Ui.group("HandPlace", RectTransform.At(Anchor.Right, -104f, 0f, 0f, 0f)));
        // Only that of a talent that is ready can be pressed. It may be the second: the first may have woken unexplained.
        TutorialStep.on(stat.m_btnAwake, eTutorialType.Potential, (int)eTutorialId.Potential_702, UITutorialManager.eAnchor.LB, activeDelay: 0f);
        stat.m_open = open;
        // Has no buttons, so a gift beyond the horse's count can't be clicked.
        stat.m_close = Ui.group("Close", RectTransform.Fill(),
            Ui.label("Text", RectTransform.Fill(92f, 8f, 20f, 8f), StringHelper.get("potential_none"), 20f, Theme.InkSoft, Anchor.Left));
        Box row = Ui.box(potential.ToString(), rect, Theme.Row, open, stat.m_close);
        SceneObject icon = Ui.centred(stat.m_imgOff.Owner);
        // The states are keyed by the names of eOpenMotion, which playOpenMotion passes as text; a
        // new motion needs an entry here too. Normal lets the icon spring from a fifth of its size
        // to full size, and Idle holds it at full size.
        stat.m_openAnimator = new StateAnimator
        {
            DefaultState = nameof(eOpenMotion.Idle),
            States =
            {
                [nameof(eOpenMotion.Idle)] = new Clip(0f).Track(_ => icon.Transform.LocalScale = new(1f)),
                [nameof(eOpenMotion.Normal)] = new Clip(0.5f).Scale(icon, 0.2f, 1f, Ease.BackOut),
            },
        };
        row.Owner.Add(stat.m_openAnimator);
        return row.Owner.Add(stat);
    }
}
