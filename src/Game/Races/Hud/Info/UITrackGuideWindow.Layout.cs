/*
 * Builds the window that sets the ground the horse likes beside the ground of this race. The two
 * cards start without pictures or names; build keeps their images and labels in two records, which
 * initialize fills later. Title, captions and explanation are set here for good.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Races;

public partial class UITrackGuideWindow
{
    [Template("UI/Prefab/UITrackGuideWindow")]
    private static SceneObject build()
    {
        var window = new UITrackGuideWindow();
        SceneObject likes = card("Horse", -160f, StringHelper.get("race_track_guide_horse"), out Image liked, out Label likedName);
        SceneObject runs = card("Track", 160f, StringHelper.get("race_track_guide_track"), out Image run, out Label runName);
        Image icon = Ui.icon("Icon", RectTransform.At(Anchor.TopLeft, -34f, 30f, 96f, 96f), null);
        // Only the horse's card carries this icon, so it is added after card has built it. With
        // keepWorld false, its offsets count from the card's corner.
        icon.Owner.SetParent(likes, keepWorld: false);
        window.m_myHorse = new(icon, liked, likedName);
        window.m_stadium = new(run, runName);
        Image other = Ui.icon("Other", new RectTransform { SizeDelta = new(56f), AnchoredPosition = new(0f, 46f) }, "mark_swap");
        other.Color = Theme.InkSoft;
        return Ui.asWindow(window, Ui.window("TrackGuide", 720f, 470f, StringHelper.get("race_track_guide_title"), window.onClose,
            likes, runs,
            other,
            Ui.paragraph("Text", RectTransform.BottomBar(64f, 60f, 60f, 96f), StringHelper.get("race_track_guide"), 20f, align: Anchor.Center),
            Ui.byEnter(Ui.button("Ok", RectTransform.At(Anchor.Bottom, 0f, 24f, 220f, 64f), StringHelper.get("common_ok"), window.onClose))));
    }

    private static SceneObject card(string name, float x, string caption, out Image track, out Label trackName)
    {
        track = Ui.icon("Track", RectTransform.At(Anchor.Top, 0f, -22f, 112f, 112f), null);
        trackName = Ui.label("Name", RectTransform.BottomBar(30f, 12f, 12f, 14f), "", 23f, Theme.Ink, weight: FontWeight.Black);
        // Cards 230 wide with their middles at -160 and 160 leave 90 between them, enough for the
        // swap mark of 56.
        return Ui.card(name, new RectTransform { SizeDelta = new(230f, 210f), AnchoredPosition = new(x, 52f) },
            track, trackName, Ui.label("Caption", RectTransform.BottomBar(24f, 12f, 12f, 44f), caption, 17f, Theme.InkSoft));
    }
}
