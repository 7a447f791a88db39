/*
 * Builds the season window's tree of scene objects and fills the window's fields on the way. The
 * horse pages and the ten-level place are made first, because the ladder between them holds
 * references to both and drives them. buildHeader adds the level, the points, the pass, the
 * buttons and the time left, while rowMark names the two rows of rewards. Parts inside the top bar
 * are reached once the screen exists, and Ui.asWindow joins window and tree at the end.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Season;

public partial class UISeasonPassWindow
{
    [Template("UI/Prefab/UISeasonPassWindow")]
    [Layer(eUIPos.MiddleTop)]
    private static SceneObject build()
    {
        // Made before the tree, since the buttons bind to its methods and the builders fill its
        // fields.
        var window = new UISeasonPassWindow();
        SceneObject horses = UISeasonPassHorseRewardScrollView.build(RectTransform.LeftBar(300f, 22f, 22f, 24f), out window.m_horseRewardScrollView);
        SceneObject goal = SeasonPassLevelLook.buildTenLevels(
            new RectTransform { Anchor = new(1f, 0.5f), Pivot = new(1f, 0.5f), AnchoredPosition = new(-24f, -56f), SizeDelta = new(152f, 396f) }, out UISeasonPassRewardTenLevelData tenLevels);

        // Free rewards above the ladder, premium ones below it.
        ScrollRect track = Ui.shelf("Track", RectTransform.Fill(452f, 134f, 188f, 22f), 0f);
        // The ladder sits on the track's own object and gets its two companions here, as its
        // routine writes into both.
        window.m_rewardScrollView = track.Owner.Add(new UISeasonPassRewardScrollView
        {
            m_itemPrefabs = [SeasonPassLevelLook.buildLevel],
            m_tenLevelUnitRewardData = tenLevels,
            m_horseRewardScrollView = window.m_horseRewardScrollView,
        });

        // Between the names of the two rows, on the line of the levels.
        Button back = Ui.iconButton("Waiting", new RectTransform { Anchor = new(0f, 0.5f), AnchoredPosition = new(400f, -56f), SizeDelta = new(58f) }, "mark_back", window.m_rewardScrollView.goBackToWaiting, eButtonLook.Go);
        // Hidden at first; the ladder's routine shows it once a reward waits further back than the
        // scroll position.
        window.m_rewardScrollView.m_wayBack = back.Owner;
        back.Owner.SetActive(false);

        SceneObject tree = Ui.screen("UISeasonPassWindow", "", window.onClose,
            horses, buildHeader(window),
            Ui.box("Ground", RectTransform.Fill(344f, 134f, 188f, 22f), Theme.Hollow with { Top = Color.Hex(0x4655D8, 0.35f) }),
            rowMark("FreeMark", "common_free_reward", Theme.Calm, 92f), rowMark("PremiumMark", "common_premium_reward", Theme.Magic, -92f),
            track, back, goal);
        // The title label is made by Ui.screen, so it can be looked up only now; a tree without it
        // fails here, at build time.
        window.m_seasonPassName = tree.Find("TopBar/Title")!.GetComponent<Label>()!;
        // With keepWorld false the button's position counts from the top bar, its new parent.
        Ui.iconButton("Help", RectTransform.At(Anchor.Left, 100f, 0f, 64f, 64f), "mark_help", window.onHelp, eButtonLook.Calm).Owner.SetParent(tree.Find("TopBar"), keepWorld: false);
        return Ui.asWindow(window, tree);
    }

    private static SceneObject buildHeader(UISeasonPassWindow window)
    {
        // Created ahead of the widgets, because the buy button binds to its onBuyExp. The two
        // colours are those of the row marks, so the pass name matches its row.
        var level = new UISeasonPassLevelExp { m_freeBgColor = Theme.Calm, m_premiumBgColor = Theme.Magic };
        window.m_levelExp = level;
        UIGauge gauge = Ui.valueGauge("Points", RectTransform.At(Anchor.BottomLeft, 100f, 12f, 286f, 34f), Theme.Star, UIGauge.eValueDisplay.CurrentMax);
        level.m_levelText = Ui.bold("Level", RectTransform.Fill(0f, 4f, 0f, 0f), "", 25f, Color.Hex(0x9C4A10));
        level.m_exp = [gauge];
        // The icon and the name are assigned to their fields inside the argument list, while they
        // become children of the box.
        level.m_passNameBg = Ui.box("Pass", RectTransform.At(Anchor.TopLeft, 104f, -11f, 230f, 30f), Theme.Plain with { Radius = 15f },
            level.m_passIcon = Ui.icon("Icon", RectTransform.At(Anchor.Left, 2f, 0f, 38f, 38f), null),
            level.m_passName = Ui.bold("Name", RectTransform.Fill(44f, 2f, 10f, 2f), "", 17f, align: Anchor.Left));
        Button buy = Ui.iconButton("Buy", RectTransform.At(Anchor.Left, 396f, 0f, 54f, 54f), "mark_plus", level.onBuyExp, eButtonLook.Go, tip: "season_points");
        level.m_buyButton = Ui.interactable(buy);
        Label time = Ui.label("Time", RectTransform.At(Anchor.Right, -22f, 0f, 150f, 36f), "", 21f, Theme.InkSoft, Anchor.Right);
        window.m_coolTime = time.Owner.Add(new UISeasonPassCoolTime { m_coolTimeText = time });
        window.m_upgradeButton = Ui.button("Upgrade", RectTransform.At(Anchor.Right, -186f, 0f, 212f, 60f), StringHelper.get("common_pass_inapp_normal"), window.onUpgrade, eButtonLook.Magic);
        Image star = Ui.icon("Star", RectTransform.At(Anchor.Left, 18f, 0f, 74f, 74f), "mark_star");
        // Moved onto the star, whose rectangle the label then fills.
        level.m_levelText.Owner.SetParent(star.Owner, keepWorld: false);
        return Ui.card("Header", RectTransform.TopBar(92f, 344f, 24f, 22f), star, gauge, level.m_passNameBg, buy, window.m_upgradeButton, time).Owner.Add(level);
    }

    /// <summary>
    /// y counts from the middle of the track, which lies 56 below the window's centre: insets of
    /// 134 above and 22 below give (22 - 134) / 2 = -56. With y at 92 and -92 the marks stand at 36
    /// and -148. Each is 112 high, which leaves 72 between them for the waiting button of 58 at
    /// -56. Changing the track's insets means moving all three.
    /// </summary>
    private static Box rowMark(string name, string code, Color color, float y)
    {
        Label text = Ui.paragraph("Text", RectTransform.Fill(2f, 4f, 2f, 4f), StringHelper.get(code), 16f, Color.White, Anchor.Center);
        text.Weight = FontWeight.Black;
        return Ui.box(name, new RectTransform { AnchorMin = new(0f, 0.5f), AnchorMax = new(0f, 0.5f), AnchoredPosition = new(400f, y - 56f), SizeDelta = new(96f, 112f) }, Theme.bar(color) with { Radius = 18f, Gloss = 0f }, text);
    }
}
