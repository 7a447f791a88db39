/*
 * Builds the window that UIWatchRaceStartWindow fills: the tournament, the race's name, a line of
 * facts and a button that closes it. The labels begin empty and are stored in the window's
 * RaceInfo as they are made, so that set can write to them later.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Unused;

public partial class UIWatchRaceStartWindow
{
    [Template("UI/Prefab/UIWatchRaceStartWindow")]
    private static SceneObject build()
    {
        var window = new UIWatchRaceStartWindow();
        // The window creates this object together with itself and never replaces it, so the labels
        // stored here are the ones that initialize writes to.
        RaceInfo info = window.m_raceInfo;
        return Ui.asWindow(window, Ui.window("UIWatchRaceStartWindow", 600f, 380f, StringHelper.get("label_race"), window.onClose,
            info.tournamentName = Ui.label("Country", RectTransform.TopBar(36f, 40f, 40f, 56f), "", 22f, Theme.InkSoft),
            info.raceName = Ui.label("Name", RectTransform.TopBar(48f, 40f, 40f, 92f), "", 32f, Theme.Ink, Anchor.Center, FontWeight.Black),
            Ui.row("Facts", RectTransform.TopBar(40f, 40f, 40f, 156f), 12f, Anchor.Center,
                Ui.fitWidth(info.trackLength = Ui.label("Length", new RectTransform { SizeDelta = new(60f, 36f) }, "", 24f, Theme.Calm, Anchor.Center, FontWeight.Black)),
                Ui.fitWidth(Ui.label("RunnersTitle", new RectTransform { SizeDelta = new(60f, 36f) }, StringHelper.get("label_runners"), 22f, Theme.InkSoft)),
                Ui.fitWidth(info.horseCount = Ui.label("Runners", new RectTransform { SizeDelta = new(30f, 36f) }, "", 24f, Theme.Ink, Anchor.Center, FontWeight.Black))),
            Ui.byEnter(Ui.button("Ok", RectTransform.At(Anchor.Bottom, 0f, 32f, 260f, 72f), StringHelper.get("common_ok"), window.onClose))));
    }
}
