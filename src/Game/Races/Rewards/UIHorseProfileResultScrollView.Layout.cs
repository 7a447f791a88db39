/*
 * Builds the dots and the button that go with the pages of the horse card. A drag ends the waiting
 * automatic turn through the turned event; the button has to end it by a direct call, since turn
 * raises no event.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Races;

public partial class UIHorseProfileResultScrollView
{
    /// <summary>The button that turns the page, with a mark for each.</summary>
    internal static UIHorseProfileResultScrollView build(PagedView pages)
    {
        var view = new UIHorseProfileResultScrollView { m_scrollSnap = pages, m_adsReward = pages.m_content.GetComponentInChildren<UIRaceResultAdsReward>(includeInactive: true)! };
        pages.m_dots.AddRange(Enumerable.Range(0, 2).Select(static i => (Graphic)Ui.box($"Dot{i + 1}", new RectTransform { SizeDelta = new(16f) }, Theme.Plain with { Radius = 100f })));
        // Dots are otherwise coloured only when a page is selected, so the first page is marked by
        // hand here.
        pages.m_dots[0].Color = Theme.Warm;
        pages.m_dots[1].Color = Theme.Line;
        pages.turned += view.onSelectionChangeStartEvent;
        Button turn = Ui.iconButton("Turn", RectTransform.At(Anchor.Right, 0f, 0f, 44f, 44f), "mark_next", () =>
        {
            view.onSelectionChangeStartEvent();
            pages.turn();
        }, eButtonLook.Calm);
        view.m_buttons = Ui.group("Buttons", RectTransform.At(Anchor.BottomRight, -12f, 10f, 110f, 44f),
            Ui.row("Dots", RectTransform.At(Anchor.Left, 0f, 0f, 50f, 20f), 8f, Anchor.Left, pages.m_dots.Select(static dot => (SceneObject)dot)), turn);
        // The component sits on the holder, so hiding m_buttons does not switch off its own
        // object.
        SceneObject holder = Ui.group("PageButtons", RectTransform.Fill(), view.m_buttons);
        return holder.Add(view);
    }
}
