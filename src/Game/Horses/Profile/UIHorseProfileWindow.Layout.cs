/*
 * Builds the object trees of three windows around a horse profile: the full profile with tabs, the
 * talents alone, and the result of a training. Each builder creates the window and its profile
 * first, because the page helpers store the labels, buttons and bars they make straight in the
 * profile's fields. The finished parts then go through middle, which also attaches the profile,
 * and Ui.asWindow joins the tree to its window. A part that is never assigned stays null or empty,
 * and the profile passes over it.
 */
using Fernhoof.Missions;
using Fernhoof.Widgets;

namespace Fernhoof.Horses;

public partial class UIHorseProfileWindow
{
    /// <summary>
    /// Width shared by the three windows. The stage takes 500 of it and a gap 20, which leaves 716
    /// for the pages.
    /// </summary>
    private const float Wide = 1236f;
    private const float StageWide = 500f;

    /// <summary>
    /// The only one of the three with tabs, renaming, leafing through horses, care and trade.
    /// </summary>
    [Template("UI/Prefab/UIHorseProfileWindow")]
    private static SceneObject build()
    {
        var window = new UIHorseProfileWindow { m_horseProfile = new UIHorseProfile() };
        UIHorseProfile profile = window.m_horseProfile;
        // Both pages are built ahead of the tree, since each is needed twice: by its tab item,
        // which switches it, and by the Pages group, which holds it. They start at 66, 12 below
        // the tab bar of 54.
        var info = Ui.tabPage("InfoPage", RectTransform.Fill(0f, 66f), infoPage(profile));
        var talents = Ui.tabPage("TalentPage", RectTransform.Fill(0f, 66f), talentPage(profile));
        SceneObject care = profile.care(RectTransform.At(Anchor.BottomLeft, 0f, 0f, StageWide, 84f));
        // Appended, not assigned: infoPage has already put the sell and rent buttons in this
        // array, and a plain assignment would leave those visible to a guest.
        profile.m_ownerOnly = [.. profile.m_ownerOnly, care];
        return Ui.asWindow(window, Ui.screen("UIHorseProfileWindow", StringHelper.get("label_horses"), window.onClose,
            middle(profile,
                profile.stage(RectTransform.LeftBar(StageWide, 0f, 96f), canRename: true, canBrowse: true),
                care,
                Ui.group("Pages", RectTransform.Fill(StageWide + 20f),
                    window.m_tab = Ui.tabs(new UIHorseProfileTab(), "Tabs", RectTransform.TopBar(54f),
                        Ui.tabItem(new UIHorseProfileTabItem(), (int)eHorseProfileTab.Info, StringHelper.get("horse_abilities"), null, info),
                        Ui.tabItem(new UIHorseProfileTabItem(), (int)eHorseProfileTab.Poten, StringHelper.get("label_talents"), null, talents)),
                    info, talents))));
    }

    /// <summary>
    /// The talent page by itself. There are no tabs here, so m_tab is not set, and the horse can be
    /// neither renamed nor changed.
    /// </summary>
    [Template("UI/Prefab/UIHorsePotentialWindow")]
    private static SceneObject buildPotential()
    {
        var window = new UIHorseProfileWindow { m_horseProfile = new UIHorseProfile() };
        UIHorseProfile profile = window.m_horseProfile;
        SceneObject page = Ui.group("Page", RectTransform.Fill(StageWide + 20f), talentPage(profile));
        page.Add(lesson(eTutorialType.Potential, (int)eTutorialId.Potential_700, UITutorialManager.eAnchor.LB, UITutorialManager.eAnchor.RT));
        return Ui.asWindow(window, Ui.screen("UIHorsePotentialWindow", StringHelper.get("label_talents"), window.onClose,
            middle(profile, profile.stage(RectTransform.LeftBar(StageWide), canRename: false, canBrowse: false), page)));
    }

    [Template("UI/Prefab/UITrainEndProfileWindow")]
    private static SceneObject buildTrainEnd()
    {
        // Kept in a local of the derived type, because m_trainResults exists only there.
        var profile = new UIHorseProfileTrainEnd();
        var window = new UIHorseProfileWindow { m_horseProfile = profile };
        // The 130 at the right makes room for the gains: a strip of 104, set 16 in from the edge,
        // takes up 120.
        profile.m_BarAbility = Ui.statBars("Stats", RectTransform.Fill(24f, 110f, 130f, 110f), UIGaugeAdd.eValueDisplay.CurrentMax);
        var gains = Ui.group("Gains", RectTransform.Fill(0f, 110f, 20f, 110f));
        // With both horizontal anchors at the right edge, the width in SizeDelta is the full 104
        // and not an addition to the parent's width. The height stays stretched: -220 takes off
        // 110 above and 110 below, level with the bars.
        gains.Rect().AnchorMin = new(1f, 0f);
        (gains.Rect().Pivot, gains.Rect().SizeDelta, gains.Rect().AnchoredPosition) = (new(1f, 0.5f), new(104f, -220f), new(-16f, 0f));
        // One row per ability, which the window gets here and the profile gets as a Result.
        window.m_txtUp = new SceneObject[RaceHorseStat.Abilities.Length];
        for (int i = 0; i < RaceHorseStat.Abilities.Length; i++)
        {
            var arrow = Ui.icon("Arrow", RectTransform.At(Anchor.Left, 0f, 0f, 32f, 32f), "mark_up");
            arrow.Color = Theme.Go;
            var gain = Ui.bold("Gain", RectTransform.Fill(34f), "", 26f, Color.Hex(0x1D6A2B), Anchor.Left);
            // Each row fills a fifth of the height, from the top down: row 0 spans 0.8 to 1, row 4
            // spans 0 to 0.2. A sixth ability would land below the strip, so the divisor has to
            // change along with the number of abilities.
            SceneObject row = Ui.group($"Gain{i + 1}", new RectTransform { AnchorMin = new(0f, 1f - ((i + 1) / 5f)), AnchorMax = new(1f, 1f - (i / 5f)), SizeDelta = default }, arrow, gain);
            row.SetParent(gains, keepWorld: false);
            // The order matters: setActiveArrow finds its entry by the stat's type minus 1. A
            // Result switches the arrow and the number, not the row around them.
            profile.m_trainResults.Add(new(arrow.Owner, gain));
            window.m_txtUp[i] = row;
        }

        SceneObject screen = Ui.asWindow(window, Ui.screen("UITrainEndProfileWindow", StringHelper.get("label_training"), window.onClose,
            middle(profile,
                profile.stage(RectTransform.LeftBar(StageWide), canRename: false, canBrowse: false),
                Ui.card("Result", RectTransform.Fill(StageWide + 20f),
                    window.m_txtPotential = Ui.bold("Heading", RectTransform.TopBar(60f, 20f, 20f, 24f), "", 38f, Color.Hex(0x9C4A10)),
                    profile.m_BarAbility, gains,
                    window.m_potentialButton = UIMissionGoal.on(Ui.button("Talents", RectTransform.At(Anchor.BottomLeft, 24f, 22f, 190f, 70f), StringHelper.get("label_talents"), window.onGotoPotential, eButtonLook.Magic, "icon_potential"), 1, eMission.Potential).Owner,
                    Ui.byEnter(Ui.button("Done", RectTransform.At(Anchor.Bottom, 0f, 22f, 240f, 70f), StringHelper.get("common_ok"), window.onClose))))));
        // The card is created inside the expression above, so it is found again by name. Renaming
        // it there without changing this lookup makes the call fail on null.
        screen.FindDescendant("Result")!.Add(lesson(eTutorialType.TrainingEnd, 400, UITutorialManager.eAnchor.LT, UITutorialManager.eAnchor.LB));
        return screen;
    }

    /// <summary>Explains the part of a window that it lies on, once that has opened.</summary>
    private static UITutorial lesson(eTutorialType type, int id, UITutorialManager.eAnchor guide, UITutorialManager.eAnchor skip) => new()
    {
        tutorialType = type,
        id = id,
        isUpContent = true,
        isRestoreSiblingIndex = true,
        contentAnchor = guide,
        skipAnchor = skip,
        activeDelay = 0.6f,
    };

    /// <summary>Keeps its width on wide screens.</summary>
    private static SceneObject middle(UIHorseProfile profile, params IEnumerable<SceneObject> children)
    {
        // Anchored to the centre line, so the width stays 1236 whatever the screen, while the
        // height follows the parent less 40.
        SceneObject middle = Ui.group("Horse", new RectTransform { AnchorMin = new(0.5f, 0f), AnchorMax = new(0.5f, 1f), SizeDelta = new(Wide, -40f) }, children);
        // The profile sits on the same object that holds its parts, so it lives and goes with
        // them.
        middle.Add(profile);
        return middle;
    }

    private static SceneObject infoPage(UIHorseProfile profile)
    {
        // The two buttons lie side by side: offsets -18 and -206 are 188 apart, a width of 180 and
        // a gap of 8.
        FaceButton sell = UIMissionGoal.on(trade("Sell", -18f, "label_sell", profile.OnClickSellHorse, eButtonLook.Bad), 1, eMission.SellHorse);
        FaceButton rent = UIMissionGoal.on(trade("Rent", -206f, "rent_out", profile.OnClickRentHorse, eButtonLook.Calm), 1, eMission.RentHorse);
        (profile.m_btnSell, profile.m_txtSellValue) = (sell, sell.text);
        (profile.m_btnRent, profile.m_txtRentValue) = (rent, rent.text);
        // Lies over the upper right corner of the sell button, which ends at a height of 78 while
        // the notice begins at 58.
        profile.m_horseValueUpToastNotice = Ui.valueUp(RectTransform.At(Anchor.BottomRight, -8f, 58f, 34f, 34f), eHorseValueUpNotice.Sell);
        FaceButton help = Ui.help(RectTransform.At(Anchor.TopLeft, 16f, -12f, 42f, 42f), UIHelpWindow.ePage.Stat);
        profile.m_helperButtons = [help.Owner];
        // setInfo hides these for a guest. The existing entries are kept, so the order in which
        // parts are added does not matter.
        profile.m_ownerOnly = [.. profile.m_ownerOnly, sell.Owner, rent.Owner];
        // The fields are assigned within the arguments, so the profile is wired up while the card
        // is being built. The facts below the radar form a grid of two columns and two lines.
        return Ui.card("Info", RectTransform.Fill(),
            profile.m_PolygonAbility = Ui.radar("Radar", RectTransform.At(Anchor.TopLeft, 10f, -6f, 330f, 300f)),
            profile.m_BarAbility = Ui.statBars("Stats", RectTransform.TopBar(256f, 348f, 20f, 24f), UIGaugeAdd.eValueDisplay.CurrentMax),
            fact("Track", 0, 0, "label_ground",
                profile.m_imgTrack = Ui.icon("Icon", RectTransform.At(Anchor.Left, 0f, 0f, 34f, 34f), null),
                profile.m_textTrack = Ui.label("Text", RectTransform.Fill(42f), "", 21f, Theme.Ink, Anchor.Left)),
            fact("Style", 1, 0, "label_running_style", profile.m_preference = Ui.preference("Places", RectTransform.Fill())),
            fact("Talents", 0, 1, "label_talents", profile.m_potential = Ui.potential("Beads", RectTransform.At(Anchor.Left, 0f, 0f, 160f, 32f))),
            fact("PrizeMoney", 1, 1, "label_prize_money", profile.m_textReward = Ui.label("Text", RectTransform.LeftBar(112f), "", 22f, Theme.Ink, Anchor.Left, FontWeight.Black), medals(profile)),
            profile.m_mateChance = Ui.mateChance("MateChance", RectTransform.At(Anchor.BottomLeft, 18f, 28f, 268f, 44f), canRenew: true),
            rent, sell, help, profile.m_horseValueUpToastNotice);
    }

    /// <summary>What the horse brings in, below what has to be done for it.</summary>
    private static FaceButton trade(string name, float x, string captionCode, Action clicked, eButtonLook look)
    {
        // The price starts empty; setPrices writes it through the label that infoPage takes from
        // the button.
        FaceButton button = Ui.priceButton(name, RectTransform.At(Anchor.BottomRight, x, 10f, 180f, 68f), "Gold", "", clicked, look);
        (button.icon.Rect().AnchoredPosition, button.icon.Rect().SizeDelta) = (new(20f, -8f), new(32f));
        // Pushes the price down, clear of the caption, which takes the first 30 from the top: 5 of
        // margin and 25 of height.
        button.text.Rect().OffsetMax = new(-12f, -29f);
        button.text.Size = 23f;
        // keepWorld is false so that the caption's rectangle is read relative to the button.
        Ui.bold("Caption", RectTransform.TopBar(25f, 10f, 10f, 5f), StringHelper.get(captionCode), 19f).Owner.SetParent(button.Owner, keepWorld: false);
        return button;
    }

    /// <summary>How often it came first, second and third.</summary>
    private static SceneObject medals(UIHorseProfile profile)
    {
        // The order must match horse.prize, since setInfo writes prize i into label i.
        string[] icons = ["Mark_gold", "Mark_silver", "Mark_bronze"];
        profile.m_textPrize = new Label[icons.Length];
        // Select is lazy: the labels come into being, and into m_textPrize, only as the group
        // walks through them, so the array has to exist before. Walking the sequence twice would
        // make a second set and leave the profile with those. The medals stand at 0, 62 and 124.
        return Ui.group("Medals", RectTransform.Fill(116f), icons.Select((icon, i) => Ui.group(icon, RectTransform.LeftBar(62f, left: i * 62f),
            Ui.icon("Icon", RectTransform.At(Anchor.Left, 0f, 0f, 30f, 30f), icon),
            profile.m_textPrize[i] = Ui.label("Count", RectTransform.Fill(31f), "", 19f, Theme.Ink, Anchor.Left, FontWeight.Black))));
    }

    private static SceneObject fact(string name, int column, int line, string titleCode, params IEnumerable<SceneObject> value) =>
        Ui.group(name, new RectTransform
        {
            AnchorMin = new(column * 0.5f, 1f), AnchorMax = new((column + 1) * 0.5f, 1f), Pivot = new(0.5f, 1f),
            SizeDelta = new(-44f, 62f), AnchoredPosition = new(0f, -308f - (line * 68f)),
        },
            Ui.label("Title", RectTransform.TopBar(24f), StringHelper.get(titleCode), 17f, Theme.InkSoft, Anchor.Left),
            Ui.group("Value", RectTransform.Fill(0f, 24f), value));

    private static SceneObject talentPage(UIHorseProfile profile)
    {
        // Four slots, filled by the loop below; the size and the loop's limit have to agree.
        var control = new UIPotentialControl { m_potential = new UIPotentialStat[4] };
        UIGauge gauge = Ui.valueGauge("Races", RectTransform.BottomBar(34f, 24f, 24f, 24f), Theme.Magic, UIGauge.eValueDisplay.CurrentMax);
        // The level display sits on the gauge's own object and drives that one gauge. The End text
        // further down is given the same rectangle, so the two share one place.
        control.m_potentialBar = gauge.Owner.Add(new UIHorseLevelExp { m_exp = [gauge] });
        SceneObject page = Ui.card("Talents", RectTransform.Fill(),
            Ui.label("PriceTitle", RectTransform.At(Anchor.TopRight, -150f, -18f, 220f, 36f), StringHelper.get("potential_again"), 20f, Theme.InkSoft, Anchor.Right),
            control.m_currencyIcon = Ui.icon("PriceIcon", RectTransform.At(Anchor.TopRight, -106f, -18f, 36f, 36f), null),
            control.m_txtCurrencyValue = Ui.label("Price", RectTransform.At(Anchor.TopRight, -24f, -18f, 78f, 36f), "", 22f, Theme.Ink, Anchor.Left, FontWeight.Black),
            Ui.iconButton("Guide", RectTransform.At(Anchor.TopLeft, 22f, -12f, 48f, 48f), "mark_help", profile.onPotentialGuide, eButtonLook.Calm),
            gauge,
            control.m_txtEnd = Ui.label("End", RectTransform.BottomBar(34f, 24f, 24f, 24f), StringHelper.get("potential_all_awake"), 22f, Theme.Magic));
        // ePotential values count from 1, so slot 0 gets value 1. The rows begin at 68, 164, 260
        // and 356; each is 88 high, which leaves 8 between them.
        for (int i = 0; i < 4; i++)
        {
            control.m_potential[i] = UIPotentialStat.create((ePotential)(i + 1), RectTransform.TopBar(88f, 22f, 22f, 68f + (i * 96f)));
            control.m_potential[i].Owner.SetParent(page, keepWorld: false);
        }

        // Attached once its rows and labels are all set, so it never sits on the page half filled.
        page.Add(control);
        // This is how setPotential reaches the control, to start it for a horse and to hook up its
        // callback.
        profile.m_potentialControl = control;
        return page;
    }
}
