/*
 * Builds the window of a break and opens it above the game. open hands the path to ServiceSheet,
 * which has the template of that path built, here by build, and returns the view found on the
 * panel. build stores in the view the widgets that change later.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Services;

public partial class UISponsorBreak
{
    private const string Path = "UI/Prefab/UISponsorBreak";
    /// <summary>
    /// Shared by the track and the bar in it, so that the bar starts out covering the whole track.
    /// </summary>
    private const float BarWidth = 520f;

    public static UISponsorBreak open() => ServiceSheet.open<UISponsorBreak>(Path);

    [Template(Path)]
    private static SceneObject build()
    {
        var view = new UISponsorBreak();
        var panel = Ui.window("Break", 720f, 430f, StringHelper.get("break_title"), close: null,
            Ui.icon("Picture", RectTransform.At(Anchor.Top, 0f, -52f, 104f, 104f), "cup"),
            view.m_tip = Ui.paragraph("Tip", RectTransform.Fill(56f, 152f, 56f, 180f), "", 26f, align: Anchor.Center),
            view.m_why = Ui.label("Why", RectTransform.At(Anchor.Bottom, 0f, 146f, BarWidth, 30f), StringHelper.get("break_in_a_row"), 21f, Theme.InkSoft, Anchor.Center),
            Ui.box("Track", RectTransform.At(Anchor.Bottom, 0f, 122f, BarWidth, 16f), Theme.Track,
                view.m_time = Ui.box("Time", RectTransform.At(Anchor.Left, 0f, 0f, BarWidth, 16f), Theme.bar(Theme.Star))),
            view.m_left = Ui.label("Left", RectTransform.At(Anchor.BottomLeft, 100f, 40f, 220f, 52f), "", 21f, Theme.InkSoft, Anchor.Left),
            view.m_continue = Ui.button("Continue", RectTransform.At(Anchor.BottomRight, -96f, 34f, 240f, 64f), StringHelper.get("break_continue"), view.onContinue));
        Ui.openAndClose(panel, null, null).Play("Open");
        // ServiceSheet.open looks for the view among the panel's components; without this line it
        // would find none to return.
        panel.Add(view);
        return panel;
    }
}
