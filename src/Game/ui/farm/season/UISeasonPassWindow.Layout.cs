/*
 * Builds the season pass window: the horses on the left, a header with points, time and upgrade,
 * and the track for the ladder below it. The window object is created first, because the buttons
 * call its methods and its fields are filled along the way. The track gets no steps here.
 * Ui.screen supplies the top bar, which is then searched for the title and given a help button.
 */
namespace Fernhoof;

public partial class UISeasonPassWindow
{
    [Template("UI/Prefab/UISeasonPassWindow")]
    private static SceneObject build()
    {
        var window = new UISeasonPassWindow { m_horses = UISeasonPassHorses.build(RectTransform.LeftBar(300f, 22f, 22f, 24f)) };
        UIGauge gauge = Ui.valueGauge("Points", RectTransform.At(Anchor.Left, 100f, 0f, 330f, 38f), Theme.Star, UIGauge.eValueDisplay.CurrentMax);
        Label level = Ui.bold("Level", RectTransform.Fill(0f, 4f, 0f, 0f), "", 25f, Color.Hex(0x9C4A10));
        // Gets its label and gauge now, but is added to the header only once that exists.
        window.m_levelExp = new UISeasonPassLevelExp { m_levelText = level, m_exp = [gauge] };
        Button buy = Ui.iconButton("Buy", RectTransform.At(Anchor.Left, 442f, 0f, 54f, 54f), "mark_plus", window.onBuyExp, eButtonLook.Go);
        window.m_buyButton = Ui.interactable(buy);
        Label time = Ui.label("Time", RectTransform.At(Anchor.Right, -22f, 0f, 150f, 36f), "", 21f, Theme.InkSoft, Anchor.Right);
        window.m_coolTime = time.Owner.Add(new UISeasonPassCoolTime { m_coolTimeText = time });
        // The button and the premium mark begin 186 and 200 units from the right, so they overlap;
        // both are kept in fields to be switched separately.
        window.m_upgradeButton = Ui.button("Upgrade", RectTransform.At(Anchor.Right, -186f, 0f, 224f, 60f), StringHelper.get("common_pass_inapp_normal"), window.onUpgrade, eButtonLook.Magic);
        window.m_premiumMark = Ui.icon("Premium", RectTransform.At(Anchor.Right, -200f, 0f, 62f, 62f), "icon_season_pass_premium");
        Image star = Ui.icon("Star", RectTransform.At(Anchor.Left, 18f, 0f, 74f, 74f), "mark_star");
        // The number becomes a child of the star, so it is placed relative to the star and moves
        // with it.
        level.Owner.SetParent(star.Owner, keepWorld: false);
        Box header = Ui.card("Header", RectTransform.TopBar(92f, 344f, 24f, 22f),
            star, gauge, buy, window.m_upgradeButton, window.m_premiumMark, time);
        header.Owner.Add(window.m_levelExp);

        // Free rewards above the ladder, premium ones below it.
        window.m_track = Ui.shelf("Track", RectTransform.Fill(452f, 134f, 24f, 22f), 6f);
        // The track begins 108 units to the right of the ground, which leaves a strip for the two
        // row marks, each 96 wide.
        SceneObject tree = Ui.screen("UISeasonPassWindow", "", window.onClose,
            window.m_horses, header,
            Ui.box("Ground", RectTransform.Fill(344f, 134f, 24f, 22f), Theme.Hollow with { Top = Color.Hex(0x4655D8, 0.35f) }),
            rowMark("FreeMark", "common_free_reward", Theme.Calm, 92f), rowMark("PremiumMark", "common_premium_reward", Theme.Magic, -92f),
            window.m_track);
        // The title is passed as empty text above, and its label is found by path to be filled
        // later. The path must match the names that Ui.screen gives its children.
        window.m_seasonPassName = tree.Find("TopBar/Title")!.GetComponent<Label>()!;
        Ui.iconButton("Help", RectTransform.At(Anchor.Left, 100f, 0f, 64f, 64f), "mark_help", window.onHelp, eButtonLook.Calm).Owner.SetParent(tree.Find("TopBar"), keepWorld: false);
        return Ui.asWindow(window, tree);
    }

    private static Box rowMark(string name, string code, Color color, float y)
    {
        Label text = Ui.paragraph("Text", RectTransform.Fill(2f, 4f, 2f, 4f), StringHelper.get(code), 16f, Color.White, Anchor.Center);
        text.Weight = FontWeight.Black;
        // The ground keeps 134 units free above and 22 below, so its middle lies (134 - 22) / 2 =
        // 56 below that of the screen. Taking 56 off lets y count from the middle of the ground:
        // 92 becomes 36, and -92 becomes -148. If the ground's margins change, this number has to
        // follow.
        return Ui.box(name, new RectTransform { AnchorMin = new(0f, 0.5f), AnchorMax = new(0f, 0.5f), AnchoredPosition = new(400f, y - 56f), SizeDelta = new(96f, 112f) }, Theme.bar(color) with { Radius = 18f, Gloss = 0f }, text);
    }
}
