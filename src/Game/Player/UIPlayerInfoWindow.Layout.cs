namespace Fernhoof;

public partial class UIPlayerInfoWindow
{
    private static readonly eFarmHouse[] s_houses = [eFarmHouse.Ground, eFarmHouse.HorseHouse, eFarmHouse.Trainning, eFarmHouse.FoalHouse];

    [Template("UI/Prefab/UIPlayerInfoWindow")]
    private static SceneObject build()
    {
        var window = new UIPlayerInfoWindow();
        window.m_items.AddRange(s_houses.Select(buildHouse));
        Box picture = Ui.box("Picture", RectTransform.At(Anchor.Top, 0f, -28f, 170f, 170f), Theme.slot(Theme.Calm),
            window.m_imgAvatar = Ui.icon("Avatar", RectTransform.Fill(8f, 8f, 8f, 8f), "avatar_01"));
        Ui.iconButton("Change", RectTransform.At(Anchor.BottomRight, 14f, -14f, 54f, 54f), "mark_edit", window.onChangeProfile, eButtonLook.Calm, tip: "player_picture")
            .Owner.SetParent(picture.Owner, keepWorld: false);
        Ui.pressable(picture, window.onChangeProfile);
        window.m_exp = Ui.valueGauge("Exp", RectTransform.TopBar(30f, 30f, 30f, 304f), Theme.Star, UIGauge.eValueDisplay.CurrentMax);
        return Ui.asWindow(window, Ui.belowCurrencies(Ui.window("UIPlayerInfoWindow", 940f, 560f, StringHelper.get("player_title"), window.onClose,
            Ui.card("Player", RectTransform.LeftBar(320f, 60f, 34f, 34f), picture,
                window.m_playerName = Ui.label("Name", RectTransform.TopBar(38f, 16f, 16f, 212f), "", 28f, weight: FontWeight.Black),
                window.m_playerLevel = Ui.label("Level", RectTransform.TopBar(36f, 16f, 16f, 258f), "", 26f, Theme.Warm, weight: FontWeight.Black),
                window.m_exp,
                window.m_playerHorseCount = Ui.paragraph("Horses", RectTransform.BottomBar(80f, 24f, 24f, 24f), "", 20f, Theme.InkSoft, Anchor.Center)),
            Ui.column("Houses", RectTransform.Fill(374f, 60f, 34f, 34f), 10f, fits: false, window.m_items.Select(static item => (SceneObject)item)))));
    }

    private static UIPlayerInfoScrollItem buildHouse(eFarmHouse house)
    {
        var item = new UIPlayerInfoScrollItem { m_buildingType = house };
        Image arrow = Ui.icon("Arrow", RectTransform.At(Anchor.Right, -22f, 0f, 44f, 44f), "mark_up");
        arrow.Color = Theme.Go;
        item.m_upgradeArrow = arrow;
        Box row = Ui.box(house.ToString(), new RectTransform { SizeDelta = new(0f, 108f) }, Theme.Row,
            Ui.box("Light", RectTransform.At(Anchor.Left, 12f, 0f, 100f, 84f), Theme.well(Theme.Go), item.m_icon = Ui.icon("Icon", RectTransform.Fill(8f, 2f, 8f, 2f), null)),
            item.m_name = Ui.label("Name", RectTransform.TopBar(40f, 130f, 80f, 16f), "", 26f, align: Anchor.Left, weight: FontWeight.Black),
            item.m_level = Ui.label("Level", RectTransform.BottomBar(34f, 130f, 80f, 16f), "", 22f, Theme.InkSoft, Anchor.Left), arrow);
        Ui.pressable(row, item.onInfo);
        return row.Owner.Add(item);
    }
}
