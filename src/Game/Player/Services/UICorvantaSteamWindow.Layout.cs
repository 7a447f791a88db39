/*
 * Builds the widget tree of the edition window, and the dots that stand for its pages. The picture
 * starts empty and the row of dots has no children yet, so both must be filled after the tree is
 * built.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Player;

public partial class UICorvantaSteamWindow
{
    [Template("UI/Prefab/UICorvantaSteamWindow")]
    [Layer(eUIPos.Top)]
    private static SceneObject build()
    {
        Label text = Ui.bold("Text", RectTransform.Fill(24f, 6f, 24f, 8f), StringHelper.get("edition_text"), 25f);
        var window = new UICorvantaSteamWindow
        {
            m_screenShot = Ui.icon("ScreenShot", RectTransform.Fill(8f, 8f, 8f, 8f), null),
            m_description = Ui.box("Description", RectTransform.BottomBar(62f, 8f, 8f, 8f), Theme.Toast with { Radius = 14f }, text).Owner,
            m_pageIndicatorParent = Ui.row("Pages", RectTransform.BottomBar(20f, 40f, 40f, 116f), 12f, Anchor.Center),
        };
        // The arrows sit level with the middle of the frame: 206 + 62 / 2 = 237 from the top, as
        // is 58 + 358 / 2. Move or resize one and the other must follow.
        return Ui.asWindow(window, Ui.window("UICorvantaSteamWindow", 820f, 570f, StringHelper.get("edition_title"), window.onClose,
            Ui.box("Frame", RectTransform.At(Anchor.Top, 0f, -58f, 624f, 358f), Theme.Hollow, window.m_screenShot, window.m_description),
            Ui.iconButton("Previous", RectTransform.At(Anchor.TopLeft, 22f, -206f, 62f, 62f), "mark_back", window.onPrevPage, eButtonLook.Calm),
            Ui.iconButton("Next", RectTransform.At(Anchor.TopRight, -22f, -206f, 62f, 62f), "mark_next", window.onNextPage, eButtonLook.Calm),
            window.m_pageIndicatorParent,
            Ui.button("Store", RectTransform.At(Anchor.Bottom, 0f, 28f, 340f, 72f), StringHelper.get("edition_go"), window.onGoToSteam)));
    }

    private static UICorvantaSteamPageIndicator buildPageIndicator()
    {
        // A radius far above half of the 16 wide box makes it a round dot.
        Box dot = Ui.box("Page", new RectTransform { SizeDelta = new(16f) }, Theme.Plain with { Radius = 100f });
        dot.IsTarget = false;
        // The box serves as the indicator's image, so setOn recolours the dot itself, with theme
        // colours in place of the red and white defaults.
        return dot.Owner.Add(new UICorvantaSteamPageIndicator { m_image = dot, m_onColor = Theme.Warm, m_offColor = Theme.Off });
    }
}
