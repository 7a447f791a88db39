/*
 * Builds the lower bar's object tree in code: a row of tabs, a group for the farm itself, and a
 * group for its other places. The panel and its tab component come first, because the buttons take
 * their click handlers from these two instances. The helpers then make the buttons, and what the
 * panel needs later is stored in its fields, where setBottom, the league steps and the spin race
 * find it. Finally the buttons that lead somewhere are registered with UIFarmWays, which sits
 * beside the panel on the root object.
 */
using Fernhoof.Client;
using Fernhoof.Farm;
using Fernhoof.Horses;
using Fernhoof.Items;
using Fernhoof.Leagues;
using Fernhoof.Missions;
using Fernhoof.Widgets;

namespace Fernhoof.Home;

public partial class UIFarmMainBottom
{
    [Template("UI/Prefab/UIFarmMainBottom")]
    private static SceneObject build()
    {
        // The panel's fields declared with null! get their values in this method, so a panel made
        // another way would fail as soon as setBottom or OnStart touched them.
        var bottom = new UIFarmMainBottom { m_tab = new UIFarmMainTab() };
        UIFarmMainTab tab = bottom.m_tab;
        tab.m_selectInfo = new() { bgColor = Theme.Warm };
        tab.m_unselectInfo = new() { bgColor = Color.Hex(0x5E6CD8) };

        // The Farm tab has to stay first in this row, since the loop over the children further
        // down skips the first one by position.
        SceneObject tabs = Ui.row("Tabs", RectTransform.At(Anchor.BottomLeft, 24f, 14f, 620f, 84f), 10f, Anchor.Left,
            place(eMainMenu.Farm, "label_farm", "icon_pasture", tab.clickSceneFarm, eResource.None, new UIFarmIncomeNotification(), eNotification.FarmIncome),
            place(eMainMenu.HorseHouse, "label_stable", "icon_stable", tab.clickSceneHorseHouse, eResource.UIHorseRoomWindow, new UIGrowUpNotification(), eNotification.GrownUp),
            place(eMainMenu.Training, "label_training", "icon_training_ring", tab.clickSceneTraining, eResource.UITrainingWindow, new UITrainingDoneNotification(), eNotification.TrainingDone),
            place(eMainMenu.Collect, "label_tack_room", "icon_saddle_1_1", tab.clickSceneCostume, eResource.UIBoxWindow,
                new UIItemUpgradeNotification { m_equipTypes = [eEquip.Head, eEquip.Saddle, eEquip.Knee], m_npcType = eNpc.Jockey }, eNotification.ItemUpgrade));
        tabs.Add(tab);

        // These are instance methods, because their click handlers, onLeagueMode and onSpinMode,
        // belong to this very panel.
        bottom.m_leagueButton = bottom.leagueButton();
        bottom.m_spinButton = bottom.spinButton();
        // Held in a local because it is used twice: as a child of the main group, which hides it
        // away from the farm, and as an entry in the ways.
        SceneObject news = UILeagueCast.build("News", RectTransform.At(Anchor.Top, 58f, -90f, 544f, 34f));
        bottom.m_mainBottom = Ui.group("MainBottom", RectTransform.Fill(),
            raceButton(tab),
            bottom.m_leagueButton, bottom.m_spinButton,
            news);
        Button toFarm = Ui.button("ToFarm", RectTransform.At(Anchor.BottomRight, -24f, 14f, 236f, 80f), StringHelper.get("race_to_farm"), tab.clickSceneFarm, eButtonLook.Calm, "mark_home");
        Ui.badge(toFarm, new UIBoxNotification(), eNotification.Box);
        bottom.m_elseBottom = Ui.group("ElseBottom", RectTransform.Fill(), toFarm);
        // The bar starts in the state that setBottom(true) gives: main group shown, this one
        // hidden.
        bottom.m_elseBottom.SetActive(false);

        var ways = new UIFarmWays();
        // Skips the Farm tab, so the stable, training and tack room tabs are tied to AfterLesson
        // while the way back to the farm is not.
        foreach (SceneObject place in tabs.Children.Skip(1))
            ways.add(place, UIFarmWays.AfterLesson);
        ways.changed = tab.refreshItems;
        ways.add(news, UIFarmWays.Leagues);
        ways.add(bottom.m_leagueButton, UIFarmWays.Leagues);
        ways.add(bottom.m_spinButton, UIFarmWays.Spin);
        // The tabs are a direct child of the root, outside the two switched groups, so setBottom
        // does not hide them.
        return new SceneObject("UIFarmMainBottom", RectTransform.Fill())
        {
            Components = [bottom, ways],
            Children = [tabs, bottom.m_mainBottom, bottom.m_elseBottom],
        };
    }

    private static Button raceButton(UIFarmMainTab tab)
    {
        Button race = Ui.button("Race", RectTransform.At(Anchor.BottomRight, -24f, 14f, 236f, 92f), StringHelper.get("label_race"), tab.clickSceneRacing, eButtonLook.Go, "icon_race_start");
        TutorialStep.on(race, eTutorialType.Farm, 101, UITutorialManager.eAnchor.LB, activeDelay: 1f);
        // The call hands back the button it was given, which lets the result be returned or passed
        // straight on, as leagueButton does with its badge.
        return UIWayToWindow.on(race, eResource.UIRaceCountryMapWindow);
    }

    /// <summary>The badge tells that something waits there.</summary>
    private static UIFarmMainTabItem place(eMainMenu menu, string caption, string icon, Action clicked, eResource window, UINotification badge, eNotification told)
    {
        // The id is the menu's number, the same one that setBottomTab passes to setTab, so the two
        // must keep using the same enum.
        var item = new UIFarmMainTabItem
        {
            m_id = (int)menu,
            m_imgIcon = Ui.icon("Icon", RectTransform.At(Anchor.Left, 22f, 3f, 68f, 68f), icon),
            m_textTitle = Ui.bold("Title", RectTransform.Fill(92f, 4f, 12f, 10f), StringHelper.get(caption), 24f),
        };
        // The item comes before its box because the box takes its width, icon and title from it;
        // the box and its rectangle are then written back into the item.
        Box face = Ui.box(menu.ToString(), RectTransform.At(Anchor.Left, 0f, 0f, item.m_widthMin, 80f), Theme.button(eButtonLook.Quiet), item.m_imgIcon, item.m_textTitle);
        item.m_bg = face;
        item.m_btnSize = face.Rect();
        face.Owner.Add(item);
        Button button = Ui.pressable(face, clicked);
        // The tip gets the text key itself, while the title above shows the text already looked
        // up.
        Ui.tip(button, caption);
        // The Farm tab passes None: it leads back to the farm and has no window to be led to.
        if (window != eResource.None)
            UIWayToWindow.on(button, window);
        Ui.badge(button, badge, told);
        return item;
    }

    private UILeagueButton leagueButton()
    {
        var league = new UILeagueButton { m_objOn = Ui.group("On", RectTransform.Fill()), m_objOff = Ui.group("Off", RectTransform.Fill(), Ui.icon("Lock", RectTransform.At(Anchor.TopRight, 6f, 6f, 34f, 34f), "icon_lock")) };
        league.m_objOff.SetActive(false);
        Button button = Ui.iconButton("League", RectTransform.At(Anchor.BottomRight, -278f, 18f, 80f, 80f), "icon_league_1", onLeagueMode, eButtonLook.Magic, "label_leagues");
        button.Owner.Add(league);
        // Both groups were made before the button existed, so they are moved under it here; the
        // lock icon goes along inside the Off group.
        league.m_objOn.SetParent(button.Owner, keepWorld: false);
        league.m_objOff.SetParent(button.Owner, keepWorld: false);
        Ui.badge(UIWayToWindow.on(button, eResource.UILeagueWindow), new UILeagueNotification(), eNotification.League);
        return league;
    }

    /// <summary>Leads to the race to bet on, or while that is awaited to a way to have it sooner.</summary>
    private UISpinModeButton spinButton()
    {
        // Two buttons fill the same square. One starts or settles the bet race, the other offers
        // to shorten the wait, and their objects become the On and Off sides of the component.
        Button enter = UIWayToWindow.on(Ui.iconButton("Spin", RectTransform.Fill(), "Spin_iconGold", onSpinMode, tip: "hint_bet_race"), eResource.UIRaceSpinStartWindow);
        Button wait = Ui.iconButton("SpinWait", RectTransform.Fill(), "Spin_iconGold", onSpinModeTimeReduce, eButtonLook.Quiet, "hint_bet_wait");
        var spin = new UISpinModeButton
        {
            m_objOn = enter.Owner,
            m_objOff = wait.Owner,
            m_imgCurrency = picture(enter),
            m_imgCurrency2 = picture(wait),
            m_txtTime = Ui.bold("Time", RectTransform.BottomBar(26f, 7f, 7f, 9f), "", 15f),
        };
        // As a child of the waiting button, the time is shown and hidden together with it.
        spin.m_txtTime.Owner.SetParent(wait.Owner, keepWorld: false);
        return Ui.group("SpinMode", RectTransform.At(Anchor.BottomRight, -370f, 18f, 80f, 80f), enter, wait).Add(spin);

        static Image picture(Button button)
        {
            // Relies on the button having a child named "Icon" with an Image; without it, building
            // the bar fails here. The size is changed as well, so this is more than a lookup.
            SceneObject icon = button.Owner.Find("Icon")!;
            icon.Rect().SizeDelta = new(-14f, -20f);
            return icon.GetComponent<Image>()!;
        }
    }
}
