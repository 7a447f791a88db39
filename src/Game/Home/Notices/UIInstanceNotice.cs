/*
 * Shows one short text at a time on a banner that is scaled and faded by an animator. setEvent
 * changes the text and starts coEvent, which opens the banner, waits and closes it. build must
 * have connected label and animator before that.
 */
using System.Collections;
using Fernhoof.Farm;
using Fernhoof.Widgets;

namespace Fernhoof.Home;

/// <summary>A passing remark that slides in, stays a while and slides out.</summary>
public class UIInstanceNotice : Component
{
    private const float ShowTime = 5f;

    public StateAnimator m_animator = null!;
    public Label m_text = null!;

    /// <summary>
    /// The numbers are the values of the "motion" parameter, and the names are those of the states.
    /// SetInteger goes by the one and Play by the other, so both must match the tables in build.
    /// </summary>
    public enum eMotion
    {
        Open = 1,
        Close = 2,
    }

    public static UIInstanceNotice build(RectTransform rect)
    {
        var notice = new UIInstanceNotice();
        Box banner = Ui.toast("Notice", new RectTransform { SizeDelta = rect.SizeDelta }, "", out notice.m_text);
        var fade = banner.Owner.Add(new CanvasGroup { Alpha = 0f, StopsPointer = false });
        SceneObject place = Ui.group("InstanceNotice", rect, banner);
        notice.m_animator = place.Add(new StateAnimator
        {
            Motions = { [(int)eMotion.Open] = nameof(eMotion.Open), [(int)eMotion.Close] = nameof(eMotion.Close) },
            States =
            {
                [nameof(eMotion.Open)] = new Clip(0.3f).Scale(banner, 0.7f, 1f, Ease.BackOut).Fade(fade, 0f, 1f, end: 0.15f),
                [nameof(eMotion.Close)] = new Clip(0.2f).Scale(banner, 1f, 0.8f, Ease.In).Fade(fade, 1f, 0f),
            },
        });
        return place.Add(notice);
    }

    /// <summary>Takes the place of what is shown. While the farm's screen is hidden nothing slides in.</summary>
    public void setEvent(string text)
    {
        m_text.Text = text;
        m_animator.Play(nameof(eMotion.Close));
        // Ends the wait of the text before, which would otherwise close the new one too early.
        StopAllRoutines();
        if (Owner.ActiveInHierarchy)
            StartRoutine(coEvent());
        else if (Logx.isActive)
            Logx.warn("Not started coEvent, {0} is not shown", Owner.Name);
    }

    public void setMotion(eMotion motion) => m_animator.SetInteger("motion", (int)motion);

    private IEnumerator coEvent()
    {
        setMotion(eMotion.Open);
        // Once a window opens the player reads that.
        bool wasFree = FarmPause.isPastureFree;
        // Any change of isPastureFree ends the wait, in either direction. A notice that starts
        // while the pasture is not free therefore stays until it becomes free, or for the full
        // ShowTime.
        for (float shown = 0f; shown < ShowTime && FarmPause.isPastureFree == wasFree; shown += Time.Delta)
            yield return null;
        setMotion(eMotion.Close);
    }
}
