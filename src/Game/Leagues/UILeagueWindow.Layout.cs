/*
 * Builds the league screen: tabs and tickets on the left, the season in the middle, the race on
 * the right and the news strip along the bottom. The helpers return scene objects and also store
 * in the window the widgets it needs later, so the window is created first and passed to those
 * that have something to store. The season card holds three panels in the same place, for the
 * board, a pause and a prize. Clicks go to the window's handlers, or for a tab to its item.
 */
using System.Globalization;
using Fernhoof.Widgets;

namespace Fernhoof.Leagues;

public partial class UILeagueWindow
{
    /// <summary>
    /// The side columns and their gaps of 14 leave 1240 - 314 - 394 = 532 units for the season
    /// card; widening one of them narrows that card.
    /// </summary>
    private const float LeaguesWide = 300f;
    private const float RaceWide = 380f;
    /// <summary>
    /// Three tabs with 10 added to each take (104 + 10) * 3 = 342 units, and the tickets start 4
    /// further down, at 346.
    /// </summary>
    private const float TabHigh = 104f;
    /// <summary>
    /// The three columns end 12 above the strip, at 46. UILeagueCast has the same height in its own
    /// High, which sets the corner radius and the height of the lines, so the two should change
    /// together.
    /// </summary>
    private const float NewsHigh = 34f;

    [Template("UI/Prefab/UILeagueWindow")]
    private static SceneObject build()
    {
        var window = new UILeagueWindow();
        // The middle group is anchored to the screen's centre line with a fixed width of 1240,
        // while its height follows the screen, less 32.
        return Ui.asWindow(window, Ui.screen("UILeagueWindow", StringHelper.get("label_leagues"), window.onClose,
            Ui.group("Middle", new RectTransform { AnchorMin = new(0.5f, 0f), AnchorMax = new(0.5f, 1f), SizeDelta = new(1240f, -32f) },
                Ui.group("Left", RectTransform.LeftBar(LeaguesWide, bottom: NewsHigh + 12f),
                    leagues(window),
                    window.m_ticketMakerProfile = UIItemTicketMakerProfile.build("Tickets", RectTransform.TopBar(176f, top: (TabHigh + 10f) * 3f + 4f))),
                season(window, RectTransform.Fill(LeaguesWide + 14f, 0f, RaceWide + 14f, NewsHigh + 12f)),
                window.m_raceleagueProfile = UIRaceLeagueProfile.build("Race", RectTransform.RightBar(RaceWide, bottom: NewsHigh + 12f)),
                UILeagueCast.build("News", new RectTransform { AnchorMin = new(0.5f, 0f), AnchorMax = new(0.5f, 0f), Pivot = new(0.5f, 0f), SizeDelta = new(700f, NewsHigh) }))));
    }

    private static SceneObject leagues(UILeagueWindow window)
    {
        // The spread runs the Select here, once, so the tabs and their profiles are in league
        // order before the column is made.
        UILeagueTabItem[] items = [.. Enumerable.Range(1, 3).Select(league => tab(window, league))];
        window.m_tab = Ui.tabColumn(new UILeagueTab(), "Leagues", RectTransform.TopBar((TabHigh + 10f) * 3f), TabHigh, items);
        return window.m_tab.Owner;
    }

    private static UILeagueTabItem tab(UILeagueWindow window, int league)
    {
        var profile = new UIItemLeagueProfile();
        // The tab's id is the league's number, from 1, and the notification below casts that same
        // number to eLeague.
        var item = new UILeagueTabItem { m_id = league };
        // The badge spans 12 to 88 from the left edge, so the texts start at 100 to stay clear of
        // it.
        Box face = Ui.box($"League{league.ToString(CultureInfo.InvariantCulture)}", RectTransform.Fill(), Theme.Plain with { Radius = 22f },
            badge(profile, 76f, 12f),
            profile.m_txtLeagueName = Ui.bold("Name", RectTransform.TopBar(34f, 100f, 12f, 12f), "", 22f, align: Anchor.Left),
            profile.m_txtRemain = Ui.label("Remain", RectTransform.TopBar(22f, 100f, 12f, 46f), "", 15f, Color.White, Anchor.Left),
            profile.m_txtTime = Ui.bold("Time", RectTransform.TopBar(28f, 100f, 12f, 66f), "", 19f, align: Anchor.Left));
        // One box serves as the tab's background and as the surface that is pressed.
        item.m_bg = face;
        face.Owner.Add(profile);
        window.m_tabLeagueProfile.Add(profile);
        // The notification is bound to this league; left at its default, Total, it would light up
        // for a prize in any league.
        Ui.badge(Ui.pressable(face, item.openItemTab), new UILeagueNotification { m_league = (eLeague)league }, eNotification.League);
        return face.Owner.Add(item);
    }

    /// <summary>The league's sign, or a lock.</summary>
    private static SceneObject badge(UIItemLeagueProfile profile, float side, float left) => Ui.group("Badge", RectTransform.At(Anchor.Left, left, 0f, side, side),
        profile.m_imgLeague = Ui.icon("Icon", RectTransform.Fill(), null),
        profile.m_imgLeagueLock = Ui.icon("Lock", RectTransform.Fill(10f, 10f, 10f, 10f), "icon_lock"));

    /// <summary>The middle: how the season stands, and below it the board, a pause, or a prize.</summary>
    private static SceneObject season(UILeagueWindow window, RectTransform rect)
    {
        // This profile goes into m_leagueProfile and not among those of the tabs, so the heading
        // can be filled apart from them.
        var profile = window.m_leagueProfile = new UIItemLeagueProfile();
        // The texts keep 210 free on the right for the two buttons: 146 for the last season, a gap
        // of 8 and 52 for the ribbon make 206.
        SceneObject heading = Ui.group("Season", RectTransform.TopBar(70f, 12f, 12f, 8f),
            badge(profile, 62f, 4f),
            profile.m_txtLeagueName = Ui.label("Name", RectTransform.TopBar(34f, 76f, 210f, 2f), "", 25f, Theme.Ink, Anchor.Left, FontWeight.Black),
            Ui.row("Remain", RectTransform.TopBar(28f, 76f, 210f, 38f), 8f, Anchor.Left,
                Ui.fitWidth(profile.m_txtRemain = Ui.label("Text", new RectTransform { SizeDelta = new(90f, 26f) }, "", 15f, Theme.InkSoft, Anchor.Left)),
                Ui.fitWidth(profile.m_txtTime = Ui.label("Time", new RectTransform { SizeDelta = new(90f, 26f) }, "", 17f, Theme.Calm, Anchor.Left, FontWeight.Black))),
            Ui.iconButton("Honour", RectTransform.At(Anchor.Right, -154f, 0f, 52f, 52f), "icon_ribbon", window.onSelectLeague, eButtonLook.Calm, tip: "label_leagues"),
            Ui.button("LastSeason", RectTransform.At(Anchor.Right, 0f, 0f, 146f, 52f), StringHelper.get("league_last_season"), window.onPrevRank, eButtonLook.Quiet));
        heading.Add(profile);
        // The panels go in as board, pause, prize. Keep this order for whatever picks one by its
        // index.
        window.m_objStatus.AddRange([board(window), pause(), prize(window)]);
        // Comes after the panels are in m_objStatus, so that the screen starts out in the open
        // state.
        window.setEnableLeagueStatus(eLeagueStatus.Open);
        // The heading ends at 8 + 70 = 78 and the panels start at 84, so it stays visible above
        // whichever of them shows.
        return Ui.card("Board", rect, window.m_objStatus.Prepend(heading));
    }

    private static SceneObject board(UILeagueWindow window)
    {
        // The player's own row stands below the list and does not scroll. It sits 14 above the
        // bottom, and the list stops at its height plus 20, which leaves 6 between them.
        window.m_myRankItem = UILeaderboardScrollItem.build("Me", RectTransform.BottomBar(UILeaderboardScrollItem.Height, 20f, 26f, 14f));
        // Replaces the ordinary row style so that the player's row stands out. This relies on the
        // built row having a Box on the object itself.
        window.m_myRankItem.GetComponent<Box>()!.Style = Theme.RowChosen with { Radius = 14f };
        return Ui.group("Open", RectTransform.Fill(0f, 84f),
            window.m_leagueScrollView = UILeagueScrollView.build("Players", RectTransform.Fill(12f, 0f, 4f, UILeaderboardScrollItem.Height + 20f)),
            window.m_myRankItem);
    }

    /// <summary>
    /// Takes no window, because nothing in this panel is filled later or can be clicked. Measured
    /// from the middle, the clock spans 115 to -15 and the text -30 to -110, so they do not touch.
    /// </summary>
    private static SceneObject pause() => Ui.group("Prepare", RectTransform.Fill(0f, 84f),
        Ui.icon("Icon", RectTransform.At(Anchor.Center, 0f, 50f, 130f, 130f), "icon_clock"),
        Ui.paragraph("Text", new RectTransform { AnchorMin = new(0f, 0.5f), AnchorMax = new(1f, 0.5f), SizeDelta = new(-80f, 80f), AnchoredPosition = new(0f, -70f) },
            StringHelper.get("system_league_ready"), 23f, Theme.Ink, Anchor.Center));

    private static SceneObject prize(UILeagueWindow window)
    {
        // Made ahead of the tree because the window also keeps its interactable; the button itself
        // is placed last, below the result.
        Button claim = Ui.button("Claim", RectTransform.At(Anchor.Bottom, 0f, 24f, 270f, 76f), StringHelper.get("label_collect"), window.onReward, icon: "Cash");
        window.m_btnReward = Ui.interactable(claim);
        window.m_txtReward = Ui.bold("Prize", RectTransform.At(Anchor.BottomRight, -8f, 4f, 100f, 44f), "", 34f, align: Anchor.Right);
        // The result box is 160 shorter than the panel and raised by 28, which leaves 52 above and
        // 108 below. The title ends at 38 and the button's top is at 24 + 76 = 100, so both stay
        // clear of the box.
        return Ui.group("Reward", RectTransform.Fill(0f, 84f),
            Ui.label("Title", RectTransform.TopBar(34f, 20f, 20f, 4f), StringHelper.get("league_season_over"), 23f, Theme.InkSoft),
            Ui.box("Result", new RectTransform { AnchorMin = new(0f, 0f), AnchorMax = new(1f, 1f), SizeDelta = new(-60f, -160f), AnchoredPosition = new(0f, 28f) }, Theme.well(Theme.Magic),
                Ui.icon("Cup", RectTransform.At(Anchor.Center, -130f, 14f, 170f, 170f), "cup"),
                Ui.bold("PlaceTitle", RectTransform.At(Anchor.Center, -130f, -106f, 84f, 36f), StringHelper.get("common_ranking"), 22f, align: Anchor.Right),
                window.m_txtRank = Ui.bold("Place", RectTransform.At(Anchor.Center, -40f, -104f, 84f, 56f), "", 46f, align: Anchor.Left),
                window.m_objGem = Ui.group("Gems", RectTransform.At(Anchor.Center, 110f, 14f, 150f, 150f), Ui.icon("Icon", RectTransform.Fill(), "icon_shop_gem_3")),
                window.m_txtPrize = Ui.bold("Gems", RectTransform.At(Anchor.Center, 110f, -104f, 150f, 56f), "", 46f)),
            claim);
    }
}
