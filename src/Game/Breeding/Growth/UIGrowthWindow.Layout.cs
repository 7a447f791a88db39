/*
 * Builds the foal window's widgets: three cards of odds at the right, arrows to the next and
 * previous foal, and a bar with name, state and time left. build makes the window object first, so
 * that the buttons can call its methods and its fields can keep the labels and buttons that are
 * changed later. panel makes one card and registers its UIGrowthPanel for the window to fill.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Breeding;

public partial class UIGrowthWindow
{
    /// <summary>
    /// The camera goes to this view when the window is initialized and back to
    /// StableView.FieldOfView on disposal.
    /// </summary>
    private const float CloseFieldOfView = 26f;
    private const float PanelWide = 322f;

    [Template("UI/Prefab/UIGrowthWindow")]
    [Layer(eUIPos.MiddleTop)]
    private static SceneObject build()
    {
        var window = new UIGrowthWindow();
        // The last two numbers are the card's position from the top and how many places it has.
        SceneObject grade = window.panel(new UIGrowthGradePanel(), eGrowth.Grade, "growth_grade", "icon_milk_1", 0, 3);
        SceneObject track = window.panel(new UIGrowthTrackPanel(), eGrowth.Track, "growth_track", "icon_ball_1", 1, 3);
        SceneObject quality = window.panel(new UIGrowthQualityPanel(), eGrowth.Quality, "growth_quality", "icon_brush_1", 2, 5);
        var next = Ui.iconButton("Next", RectTransform.At(Anchor.Right, -366f, 40f, 62f, 72f), "mark_next", window.onNextHorse);
        var previous = Ui.iconButton("Previous", RectTransform.At(Anchor.Left, 30f, 40f, 62f, 72f), "mark_back", window.onPrevHorse);
        window.m_nextButton = Ui.interactable(next);
        window.m_prevButton = Ui.interactable(previous);
        // Skip and Complete lie on the same spot; setCoolTime shows one and hides the other.
        var skip = Ui.button("Skip", RectTransform.At(Anchor.Right, -14f, 0f, 190f, 66f), StringHelper.get("label_speed_up"), window.onSkip, eButtonLook.Magic);
        var complete = Ui.button("Complete", RectTransform.At(Anchor.Right, -14f, 0f, 190f, 66f), StringHelper.get("common_done"), window.onComplete);
        window.m_skipButton = skip.Owner;
        window.m_completeButton = complete.Owner;
        return Ui.asWindow(window, Ui.group("UIGrowthWindow", RectTransform.Fill(),
            previous, next,
            Ui.group("Odds", RectTransform.At(Anchor.TopRight, -24f, -92f, PanelWide, 480f), grade, track, quality),
            Ui.card("Time", RectTransform.At(Anchor.BottomLeft, 146f, 22f, 600f, 100f),
                window.m_name = Ui.label("Name", RectTransform.Fill(24f, 10f, 220f, 56f), "", 23f, Theme.Ink, Anchor.Left, FontWeight.Black),
                window.m_statusTitle = Ui.label("Title", RectTransform.Fill(24f, 50f, 340f, 12f), "", 19f, Theme.InkSoft, Anchor.Left),
                window.m_coolTime = Ui.label("Left", RectTransform.Fill(220f, 44f, 216f, 10f), "", 27f, Theme.Warm, Anchor.Left, FontWeight.Black),
                skip, complete),
            Ui.button("Close", RectTransform.At(Anchor.BottomRight, -24f, 26f, 236f, 80f), StringHelper.get("label_back"), window.onClose, eButtonLook.Calm, "mark_back")));
    }

    /// <summary>The odds of one kind, with the way to what betters them.</summary>
    private SceneObject panel(UIGrowthPanel panel, eGrowth kind, string titleCode, string icon, int line, int count)
    {
        panel.m_growthType = kind;
        SceneObject places = Ui.row("Places", RectTransform.BottomBar(78f, 8f, 8f, 10f), 4f, Anchor.Center);
        for (int i = 0; i < count; i++)
        {
            // The places share the width left after 8 at each side, less a gap of 4. With three,
            // 306 / 3 - 4 = 98 each; with five, 306 / 5 - 4 = 57.2.
            SceneObject place = Ui.group($"Place{i + 1}", new RectTransform { SizeDelta = new(((PanelWide - 16f) / count) - 4f, 76f) });
            place.SetParent(places, keepWorld: false);
            panel.m_probabilitiesParents.Add(place);
        }

        // Cards are 152 high and start 164 apart, at 0, 164 and 328, so the third ends at 480, the
        // height of the Odds group.
        Box card = Ui.card(kind.ToString(), RectTransform.TopBar(152f, 0f, 0f, line * 164f),
            Ui.label("Title", RectTransform.TopBar(40f, 20f, 90f, 12f), StringHelper.get(titleCode), 22f, Theme.Ink, Anchor.Left, FontWeight.Black),
            Ui.iconButton("Shop", RectTransform.At(Anchor.TopRight, -12f, -10f, 66f, 52f), icon, () => onOpenGrowthShopWindow(kind), eButtonLook.Go, tip: "label_shop"),
            places);
        m_growthPanels.Add(panel);
        Ui.centred(card.Owner).Add(panel);
        card.Owner.Add(new UIPoundingScaleEffect { m_destScale = 1.05f, m_speed = 0.5f });
        return card.Owner;
    }
}
