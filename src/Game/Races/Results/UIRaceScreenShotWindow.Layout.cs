/*
 * Lays out what is drawn over the finish for the photo: the player's place, name and time at the
 * lower left, the logo at the upper right and a full-screen flash. The player's texts stay empty
 * until initialize fills them, and the flash is transparent until the capture is over or has timed
 * out.
 */
using Engine.Hosting;
using Fernhoof.Widgets;

namespace Fernhoof.Races;

public partial class UIRaceScreenShotWindow
{
    [Template("UI/Prefab/UIRaceScreenShotWindow")]
    [Layer(eUIPos.Top)]
    private static SceneObject build()
    {
        var window = new UIRaceScreenShotWindow
        {
            m_ranking = Ui.bold("Ranking", RectTransform.At(Anchor.BottomLeft, 0f, 62f, 330f, 140f), "", 126f, Color.Hex(0x9C4A10), Anchor.Left),
            m_horseName = Ui.bold("Name", RectTransform.At(Anchor.BottomLeft, 6f, 22f, 560f, 52f), "", 42f, align: Anchor.Left),
            m_raceTime = Ui.bold("Time", RectTransform.At(Anchor.BottomLeft, 6f, -14f, 320f, 38f), "", 30f, align: Anchor.Left),
            m_flash = new Image { Color = Color.White.WithAlpha(0f), IsTarget = false },
        };
        window.m_ranking.BottomColor = Color.Hex(0xFFD24D);
        // A horse's name is shown as it is written, so that signs in it are not taken for markup.
        window.m_horseName.HasMarkup = false;
        // One group, so that setMyRanking can hide all three at once when the player's place is
        // not known.
        window.m_myRanking = Ui.group("MyRanking", RectTransform.At(Anchor.BottomLeft, 44f, 48f, 600f, 220f), window.m_ranking, window.m_horseName, window.m_raceTime);
        Label logo = Ui.bold("Logo", RectTransform.At(Anchor.TopRight, -36f, -26f, 420f, 60f), AppInfo.Name, 40f, Color.Hex(0x1D6A2B), Anchor.Right);
        logo.BottomColor = Color.Hex(0xB8F59A);
        window.m_logo = logo;
        var flash = new SceneObject("Flash", RectTransform.Fill()) { Components = [window.m_flash] };
        SceneObject tree = Ui.group("ScreenShot", RectTransform.Fill(), window.m_myRanking, window.m_logo, flash);
        tree.Add(window);
        return tree;
    }
}
