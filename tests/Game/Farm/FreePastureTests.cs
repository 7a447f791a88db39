/*
 * Checks how much of the farm the interface covers and when its buttons appear for a new player.
 * Every test opens its own FarmVisit, sets the size, level or race record it needs, lets the host
 * run and then asks what a touch would hit. A button counts as present when host.CanTouch accepts
 * it, and countWays adds these up over one list of names. The size of the screen outlives a visit
 * and is therefore put back after each test.
 */
using System.Numerics;
using Engine.Canvas;
using Engine.Objects;
using Fernhoof.Base;
using Fernhoof.Care;
using Fernhoof.Client;
using Fernhoof.Home;
using Fernhoof.Missions;
using Fernhoof.Races;
using Fernhoof.Rewards;
using Fernhoof.Widgets;

namespace Fernhoof.Tests;

/// <summary>The farm belongs to the horses.</summary>
public class FreePastureTests
{
    /// <summary>
    /// Buttons that a newcomer gets step by step. The length of the list is the expected final
    /// count, so a button that joins them later belongs in here too.
    /// </summary>
    private static readonly string[] s_laterWays = ["HorseHouse", "Training", "Collect", "League", "SpinMode", "SeasonPass", "Shop", "Gifts", "ChestShelf"];

    /// <summary>
    /// Runs after failed tests as well, so an odd window size does not leak into the next one.
    /// </summary>
    [TearDown]
    public void restore() => Screen.Resize(1280, 720);

    /// <summary>No part of the interface lies over the middle of the pasture, in any window.</summary>
    [TestCase(1280, 720)]
    [TestCase(1024, 600)]
    [TestCase(1024, 768)]
    [TestCase(1920, 1080)]
    public void theMiddleIsFree(int width, int height)
    {
        using var farm = new FarmVisit(horseCount: 1);
        Screen.Resize(width, height);
        farm.host.Run(2f);
        // Bubbles belong to the horses and may float anywhere over the pasture, so they are hidden
        // before the interface itself is measured.
        foreach (SceneObject bubble in farm.host.World.FindComponents<UIHorseEventIcons>().Select(static icons => icons.Owner))
            bubble.SetActive(false);

        // Collected first and asserted once, so that a failure names every covered point instead
        // of just the first.
        var covered = new List<string>();
        // Fractions of the screen, so that one grid fits every size: at a width of 1280 it reaches
        // from about pixel 358 to 870.
        for (float x = 0.28f; x <= 0.68f; x += 0.04f)
        {
            for (float y = 0.2f; y <= 0.78f; y += 0.04f)
            {
                // Asks the same pointer that finds the target of a touch; no target means that the
                // pasture is free at this point.
                if (farm.host.World.Canvases.Pointer.FindTarget(new Vector2(x, y) * Screen.Size) is { } part)
                    covered.Add($"{part.Path} at {x:0.00}, {y:0.00}");
            }
        }

        Assert.That(covered, Is.Empty, string.Join('\n', covered));
    }

    [Test]
    public void aNewPlayerFindsTheWaysOneAfterTheOther()
    {
        using var farm = new FarmVisit(level: 1, isNewcomer: true);
        farm.host.Run(2f);
        // The count at level 1 is what the first step below is compared with.
        int shown = countWays(farm);
        var player = farm.server.getDB<UserDB>(nameof(eDB.User));
        // A race brings about a fifth of the second level.
        foreach ((int level, long exp) in new[] { (2, 0L), (2, 18L), (2, 36L), (2, 54L), (2, 72L), (3, 0L), (3, 25L), (3, 55L) })
        {
            (player.userLevel.level, player.userLevel.exp) = (level, exp);
            farm.host.Run(2f);
            int now = countWays(farm);
            // Each step may add one button at most and must take none away. A jump of two would
            // mean that two thresholds lie between neighbouring steps.
            Assert.That(now - shown, Is.InRange(0, 1), $"level {level}, experience {exp}");
            shown = now;
        }

        // Eight steps add at most one button each while nine are expected, so at least one has to
        // be there from the beginning.
        Assert.That(shown, Is.EqualTo(s_laterWays.Length));

        // Back to level 1 before the next login, so that the full count cannot be owed to level 3.
        // The farm is entered anew to have its interface built from the changed record.
        player.userLevel.level = 1;
        player.checkLogin(isNextDayLogin: true);
        farm.enter();
        farm.host.Run(2f);
        Assert.That(countWays(farm), Is.EqualTo(s_laterWays.Length), "on the second day everything is there");
    }

    /// <summary>Who lets his jockey ride the first race still has to learn riding, and needs his stable and his gifts all the same.</summary>
    [TestCase(false)]
    [TestCase(true)]
    public void theFirstRaceOpensTheHousesAndBringsTheGifts(bool hasRun)
    {
        using var farm = new FarmVisit(level: 1, isNewcomer: true);
        // A single entry in the race record is all that tells the two cases apart.
        if (hasRun)
            FarmHorseController.getInstance().raceRecord!.raceList.Add(new Race());
        UITutorialManager.create(eTutorialType.None);
        farm.host.Run(1f);
        Assert.That(farm.host.CanTouch("HorseHouse"), Is.EqualTo(hasRun));

        // FarmVisit has already used up the login reward of the day, so a fresh one is created for
        // the window to show.
        farm.server.getDB<DailyRewardDB>(nameof(eDB.DailyReward)).loginRewards.create(eLoginReward.Special);
        // The farm tutorial is begun before the windows are checked: with a race behind him the
        // player must get his gift in spite of it.
        UITutorialManager.instance.checkBegin(eTutorialType.Farm);
        FarmHorseController.getInstance().checkRewardWindows();
        Assert.That(GameUIHelper.getInstance().isExistWindow(eResource.UILoginRewardWindow), Is.EqualTo(hasRun));
    }

    /// <summary>A place's scene may be there before it is known that the player has found the place.</summary>
    [Test]
    public void aPlaceIsMarkedThoughItsTabComesLater()
    {
        using var farm = new FarmVisit(level: 1, isNewcomer: true);
        UITutorialManager.create(eTutorialType.None);
        farm.host.Run(1f);
        UIFarmMainTab tab = farm.host.World.FindComponent<UIFarmMainBottom>()!.getFarmTap();
        // Chosen while the race record is still empty and the button therefore not yet open. The
        // race added next opens it, and the earlier choice must have survived until then.
        tab.setTab((int)eMainMenu.HorseHouse);
        FarmHorseController.getInstance().raceRecord!.raceList.Add(new Race());
        farm.host.Run(1f);
        Assert.That(tab.selectTabItemId, Is.EqualTo((int)eMainMenu.HorseHouse));
    }

    private static int countWays(FarmVisit farm) => s_laterWays.Count(farm.host.CanTouch);
}
