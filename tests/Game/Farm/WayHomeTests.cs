/*
 * Checks that the player can get back to the farm from wherever he has gone, and finds there what
 * he was promised. The tests open scenes and windows by messages, server requests or clicks, go
 * back by Escape or the windows' own way, and then look for buttons that can be touched only on
 * the open farm. Waiting is done with RunUntil and a limit where loading or a cut scene takes
 * time. The last test wanders about by seeded chance instead of a fixed path.
 */
using Engine.Canvas;
using Engine.Canvas.Controls;
using Engine.Canvas.Graphics;
using Engine.Input;
using Engine.Maths;
using Engine.Objects;
using Fernhoof.Base;
using Fernhoof.Client;
using Fernhoof.Farm;
using Fernhoof.Home;
using Fernhoof.Horses;
using Fernhoof.Player;
using Fernhoof.Scenery;
using Fernhoof.Season;
using Fernhoof.Widgets;
using MurvexHelper;

namespace Fernhoof.Tests;

public class WayHomeTests
{
    /// <summary>However deep the player looks into his horses, the way back to the farm is there again afterwards.</summary>
    [TestCase(eScene.HorseHouse, eMainMenu.HorseHouse, eResource.UIHorseRoomWindow)]
    [TestCase(eScene.Training, eMainMenu.Training, eResource.UITrainingWindow)]
    public void theWayHomeComesBack(eScene place, eMainMenu menu, eResource window)
    {
        using var visit = new FarmVisit();
        GameMsgHelper.post(new LoadFarmSceneMsg(place, menu));
        // Both are awaited, for the lower bar alone could be seen before the window of the place
        // has opened.
        Assert.That(visit.host.RunUntil(() => isWayHome() && GameUIHelper.getInstance().isExistWindow(window), 20f), "there is no way home at first");

        visit.host.Run(1f);
        FarmHorseController.getInstance().openHorseManage();
        visit.host.Run(1f);
        visit.host.World.FindComponent<UIHorseProfileScrollWindow>()!.Owner.GetComponentInChildren<UIHorseProfile>()!.onHorseInfo();
        visit.host.Run(1f);
        Assert.That(isWayHome(), Is.False);
        // Two steps back for two windows: the profile opened from the list, then the list itself.
        for (int i = 0; i < 2; i++)
        {
            UIHelper.instance.backWindow();
            visit.host.Run(1f);
        }

        Assert.That(isWayHome());

        // The bar has to exist and be active together with all its parents; a missing component
        // gives false as well.
        bool isWayHome() => visit.host.World.FindComponent<UIFarmMainBottom>() is { Owner.ActiveInHierarchy: true };
    }

    /// <summary>Not the first stalls, where the player would look for it in vain.</summary>
    [Test]
    public void aNewHorseIsSeenInItsStall()
    {
        using var visit = new FarmVisit(horseCount: 6);
        // The stable gets a stall for each of the six horses. The new one is the fifth, index 4,
        // so it lies beyond the first stalls.
        ItemHelper.instance.findBuildingByType(eFarmHouse.HorseHouse)!.slot = 6;
        string newOne = ItemHelper.instance.getMyHorseAll()[4].uuid;
        FarmHorseController.getInstance().setCutScene(newOne, eCutScene.Cut_CreateHorse, isNamed: true);
        Assert.That(visit.host.RunUntil(() => visit.host.CanTouch("UIHorseCreateWindow/Panel/Ok"), 30f), "nothing is presented");

        visit.click("UIHorseCreateWindow/Panel/Ok");
        // It is not enough that the stall exists in the list: the part around its name must be
        // within reach on the screen, which is so only after the list has moved there.
        Assert.That(visit.host.RunUntil(() => visit.host.World.FindComponents<UIHorseRoomScrollItem>()
            .Any(room => room.itemUuid == newOne && TouchFinder.IsInReach(room.m_profile!.m_txtName!.Owner.Parent!)), 10f));
    }

    /// <summary>The farm lies below from the beginning, and is not entered anew when they close.</summary>
    [TestCase(eScene.League)]
    [TestCase(eScene.Store)]
    public void presentsWaitBehindWhatTheFarmWasEnteredFor(eScene place)
    {
        using var visit = new FarmVisit();
        // Put into the data before the farm is loaded, so that it is already waiting when the
        // other place opens over the farm.
        visit.server.getDB<SeasonPassDB>(nameof(eDB.SeasonPass)).presents.Add(new LocalSeasonPresent(8004, 1));
        visit.server.requestGetPlayFarmAndLoadFarmScene(eResource.None, place, eShopCategory.Horse, null);
        visit.host.Run(6f);
        // At most 5 presses of Escape, and none once the menu can be touched, since on the open
        // farm a further one would ask whether to leave.
        for (int i = 0; i < 5 && !visit.host.CanTouch("Menu"); i++)
        {
            visit.host.Key(Key.Escape);
            visit.host.Run(1f);
        }

        // On failure the names of the windows still there are printed, which tells what lies in
        // the way.
        Assert.That(visit.host.CanTouch("Present"), string.Join(", ", visit.host.World.FindComponents<UIWindow>().Select(static window => window.Owner.Name)));
    }

    /// <summary>The shop leaves the farm switched on below it, so the farm never hears that it is back.</summary>
    [Test]
    public void theLowerBarIsBackAfterAProfileBehindTheShop()
    {
        using var visit = new FarmVisit();
        visit.host.Run(2f);
        GameUIHelper.getInstance().openShop(eShopCategory.Horse, eItemShopTab.None);
        visit.host.Run(1f);
        FarmHorseController.getInstance().openHorseManage();
        visit.host.Run(1f);
        visit.host.World.FindComponent<UIHorseProfileScrollWindow>()!.Owner.GetComponentInChildren<UIHorseProfile>()!.onHorseInfo();
        // One Escape each for the profile, the list and the shop, with a second before each for
        // the window to settle.
        for (int i = 0; i < 3; i++)
        {
            visit.host.Run(1f);
            visit.host.Key(Key.Escape);
        }

        Assert.That(visit.host.RunUntil(() => visit.host.CanTouch("Race"), 2f));
    }

    /// <summary>The farm was entered for something else, which was closed: it lives on all the same, and a new day can begin.</summary>
    [TestCase(eScene.BeforeRacing, eResource.UIRaceCountryMapWindow)]
    [TestCase(eScene.Store, eResource.UIShopWindow)]
    public void whoClosesWhatTheFarmWasEnteredForIsOnThePasture(eScene purpose, eResource window)
    {
        using var visit = new FarmVisit();
        visit.server.requestLogin();
        visit.host.Run(2f);
        // The race map is reached by the button on the farm, the shop by entering the farm for
        // that purpose. Both must end with the window as the current one.
        if (purpose == eScene.BeforeRacing)
            visit.click("Race");
        else
            visit.server.requestGetPlayFarmAndLoadFarmScene(eResource.None, purpose);
        Assert.That(visit.host.RunUntil(() => GameUIHelper.getInstance().isCurrentWindow(window)));
        visit.host.Run(3f);

        GameUIHelper.getInstance().closeWindowByAnimation(window);
        // The day changes right after the closing has begun, so the farm has to become the place
        // where the player is before the new day's windows may open.
        visit.clock.Advance(TimeSpan.FromDays(1));
        visit.host.Run(5f);
        Assert.That(GameUIHelper.getInstance().isExistWindow(eResource.UILoginRewardWindow) || GameUIHelper.getInstance().isExistWindow(eResource.UIQuestWindow));
        // The farm's music is a second sign that the farm has taken over again.
        Assert.That(SoundHelper.instance.playBgmId, Is.EqualTo((int)eBgmId.Farm_01));
    }

    /// <summary>Its badge tells of income.</summary>
    [Test]
    public void theFarmsOwnTabShowsWhatItEarns()
    {
        using var visit = new FarmVisit();
        visit.host.Run(2f);
        visit.click("Tabs/Farm");
        // Which of the two windows opens depends on the farm, and either is right. The cast gives
        // both sides of the ?? a common type.
        Assert.That(visit.host.World.FindComponent<UIFarmFirstUpgradeWindow>() ?? (UIWindow?)visit.host.World.FindComponent<UIFarmStatusWindow>(), Is.Not.Null);
    }

    /// <summary>Wherever somebody has wandered to from the farm, "To the farm" and Escape lead back to it.</summary>
    [TestCase(1), TestCase(2), TestCase(3)]
    [Category("Slow")]
    public void whoGetsLostFindsHome(int seed)
    {
        // These lead to races and out of the game.
        string[] never = ["Enter", "Go", "StartNow", "HonourRace", "Race", "Exit"];
        using var visit = new FarmVisit();
        visit.host.Run(2f);
        // The same seed draws the same numbers, so a failing walk can be tried again.
        var dice = new RandomSource(seed);
        List<string> way = [];
        for (int i = 0; i < 70; i++)
        {
            // Left are buttons that answer and are in reach, except those with a name from the
            // list or with the quit label, which is compared in the current language.
            Button[] buttons = [.. visit.host.World.FindComponents<Button>().Where(button => button.Answers
                && !never.Contains(button.Owner.Name)
                && button.Owner.GetComponentInChildren<Label>()?.Text != StringHelper.get("label_quit")
                && TouchFinder.IsInReach(button.Owner))];
            if (buttons.Length > 0)
            {
                SceneObject chosen = buttons[dice.Range(0, buttons.Length)].Owner;
                // Noted before the click, as the click may take away the window the button belongs
                // to.
                way.Add(chosen.Path);
                visit.host.Click(chosen);
            }

            visit.host.Run(0.8f);
        }

        // Up to 40 tries of 1.5 seconds, a minute in all. The button to the farm goes first and
        // Escape is for places without it; once home, nothing more is pressed.
        for (int i = 0; i < 40 && !isHome(); i++)
        {
            if (visit.host.CanTouch("ToFarm"))
                visit.host.Click("ToFarm");
            else
                visit.host.Key(Key.Escape);
            visit.host.Run(1.5f);
        }

        Assert.That(isHome(), Is.True, $"no way home after\n{string.Join('\n', way.TakeLast(15))}");

        // More than 40 of the 70 rounds must have found a button to click: 41 pass, 40 do not. A
        // walk stuck early would otherwise prove little.
        Assert.That(way, Has.Count.GreaterThan(40), "it hardly moved");

        // Both buttons have to be touchable, so a window that covers just one of them does not
        // count as home.
        bool isHome() => visit.host.CanTouch("Race") && visit.host.CanTouch("Menu");
    }
}
