/*
 * Builds the widget tree of the select window: race facts, the snack box, the horse's rank and two
 * start buttons. build makes the window object first and assigns its fields while the tree is put
 * together, so that initialize can later write into them. Texts and icons that depend on the race
 * start empty, while fixed captions are read from StringHelper here.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Races;

public partial class UIRaceSpinSelectWindow
{
    [Template("UI/Prefab/UIRaceSpinSelectWindow")]
    [Layer(eUIPos.Top)]
    private static SceneObject build()
    {
        var window = new UIRaceSpinSelectWindow();
        // info is the window's own m_raceInfo, so the labels and icons assigned below are already
        // in place when initialize calls m_raceInfo.set(row).
        RaceInfo info = window.m_raceInfo;
        return Ui.asWindow(window, Ui.window("UIRaceSpinSelectWindow", 760f, 520f, StringHelper.get("label_race"), window.onClose,
            info.tournamentName = Ui.label("Name", RectTransform.TopBar(44f, 40f, 40f, 50f), "", 30f, Theme.Ink, Anchor.Center, FontWeight.Black),
            Ui.row("Facts", RectTransform.TopBar(42f, 40f, 40f, 98f), 10f, Anchor.Center,
                info.trackType = Ui.icon("Ground", new RectTransform { SizeDelta = new(40f) }, null),
                Ui.fitWidth(info.trackName = Ui.label("GroundName", new RectTransform { SizeDelta = new(60f, 36f) }, "", 22f)),
                Ui.fitWidth(info.trackLength = Ui.label("Length", new RectTransform { SizeDelta = new(60f, 36f) }, "", 22f, Theme.Calm, Anchor.Center, FontWeight.Black)),
                Ui.icon("Runners", new RectTransform { SizeDelta = new(40f) }, "icon_horse_bay"),
                Ui.fitWidth(info.horseCount = Ui.label("Count", new RectTransform { SizeDelta = new(40f, 36f) }, "", 22f, Theme.Ink, Anchor.Center, FontWeight.Black))),
            window.snack(RectTransform.At(Anchor.TopLeft, 36f, -158f, 424f, 156f)),
            Ui.box("RankGround", RectTransform.At(Anchor.TopRight, -36f, -158f, 248f, 156f), Theme.Hollow,
                Ui.label("Title", RectTransform.TopBar(30f, 16f, 16f, 12f), StringHelper.get("label_favourite"), 21f, Theme.InkSoft),
                window.m_txtRank = Ui.label("Rank", RectTransform.Fill(16f, 40f, 16f, 10f), "", 64f, Theme.Ink, Anchor.Center, FontWeight.Black)),
            Ui.button("Auto", RectTransform.At(Anchor.BottomLeft, 36f, 40f, 332f, 104f), StringHelper.get("spin_watch"), window.onStartRaceAuto),
            Ui.button("Manual", RectTransform.At(Anchor.BottomRight, -36f, 40f, 332f, 104f), StringHelper.get("label_manual"), window.onStartRaceManual, eButtonLook.Calm, "icon_ads")));
    }

    /// <summary>
    /// Assigns m_imgBuff, m_txtBuff, m_objAdsOn and m_objAdsOff as it builds, so it has to run
    /// before initialize uses them. The GetSnack button and the Eaten group share one rectangle,
    /// 280 by 58, and setAdsEnable shows one while it hides the other. Move or resize both
    /// together. m_objAdsOn holds the button's Owner because the switch works on scene objects.
    /// </summary>
    private SceneObject snack(RectTransform rect) => Ui.box("Snack", rect, Theme.Row,
        Ui.label("Title", RectTransform.TopBar(30f, 18f, 18f, 10f), StringHelper.get("spin_snack"), 20f, Theme.InkSoft, Anchor.Left),
        Ui.slot("Icon", RectTransform.At(Anchor.BottomLeft, 18f, 16f, 92f, 92f), null, Theme.Go, out m_imgBuff),
        m_txtBuff = Ui.label("Effect", RectTransform.Fill(126f, 44f, 18f, 76f), "", 22f, Theme.Ink, Anchor.Left, FontWeight.Black),
        m_objAdsOn = Ui.button("GetSnack", RectTransform.At(Anchor.BottomLeft, 126f, 14f, 280f, 58f), StringHelper.get("spin_snack_get"), onAdsStat, eButtonLook.Warm, "icon_ads").Owner,
        m_objAdsOff = Ui.group("Eaten", RectTransform.At(Anchor.BottomLeft, 126f, 14f, 280f, 58f),
            Ui.icon("Done", RectTransform.At(Anchor.Left, 0f, 0f, 44f, 44f), "mark_done"),
            Ui.label("Text", RectTransform.Fill(54f), StringHelper.get("spin_snack_given"), 23f, Theme.Go, Anchor.Left, FontWeight.Black)));
}
