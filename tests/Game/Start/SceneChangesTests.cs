/*
 * Drives a whole game between farm and race twenty times and checks that objects and routines
 * don't pile up. Each change of scene ends in arrive, which waits for the scene, sees that the
 * music plays and tries Escape. The counts are taken only after that, back on the farm, so they
 * compare like with like.
 */
using Engine.Hosting;
using Engine.Input;
using Engine.Maths;
using Engine.Storage;
using Fernhoof.Base;
using Fernhoof.Client;
using Fernhoof.Farm;
using Fernhoof.Horses;
using Fernhoof.Races;
using Fernhoof.Scenes;
using Fernhoof.Simulation;
using Fernhoof.Widgets;
using MurvexHelper;

namespace Fernhoof.Tests;

/// <summary>Farm, race, farm, and so on for an evening, with one restart of the game on the way.</summary>
[Category("Slow")]
public class SceneChangesTests
{
    [Test]
    public void twentyRoundsLeaveNothingBehind()
    {
        using var game = new StartedGame(new MemoryPreferenceStore());
        HeadlessHost host = game.host;
        game.skipStory();
        arrive(game, "Farm_UI");

        var counts = new List<(int objects, int routines)>();
        for (int round = 0; round < 20; round++)
        {
            GameSceneHelper.getInstance().runRaceLoader(createRace());
            arrive(game, "Race_UI");

            // The eleventh round returns by the restart window, so the later counts also show what
            // a restart leaves behind.
            if (round == 10)
                GameUIHelper.getInstance().openGameWindow<UIRestartWindow>(eResource.UIRestartWindow);
            else
                GameServer.getInstance().requestGetPlayFarmAndLoadFarmScene();
            arrive(game, "Farm_UI");
            counts.Add((host.World.ObjectCount, host.World.RoutineCount));
        }

        // A little comes and goes by chance; what stays behind each time adds up.
        Assert.That(counts[^1].objects, Is.LessThan(counts[0].objects + 10));
        // A single routine left per round would make 19 between the first count and the last, well
        // above the limit of 10.
        Assert.That(counts[^1].routines, Is.LessThan(counts[0].routines + 10));
    }

    private static void arrive(StartedGame game, string scene)
    {
        Assert.That(game.reach(scene, 20f), $"{scene} is never reached");
        Assert.That(game.host.RunUntil(() => !UISceneLoader.IsLoading, 10f), "the loading screen stays");
        // On the farm there may be no race scene, and then nothing is skipped.
        UIScene.instance<UIRaceScene>()?.onSkip();
        game.host.Run(3f);
        Assert.That(GameSoundHelper.getInstance().m_bgm.IsPlaying, "the music has stopped");

        // It opens something, or closes what is open; the second time it goes back.
        for (int press = 0; press < 2; press++)
        {
            // Taken anew before each press, so opening and closing both show as a difference from
            // the moment before.
            UIWindow[] windows = findWindows(game);
            game.host.Key(Key.Escape);
            game.host.Run(1f);
            Assert.That(findWindows(game), Is.Not.EqualTo(windows), $"Escape does nothing in {scene}");
        }
    }

    private static UIWindow[] findWindows(StartedGame game) => [.. game.host.World.FindComponents<UIWindow>()];

    /// <summary>
    /// The fixed seed gives the same field each round. The player's horse is number 3, at index 2
    /// of the list, and gets the uuid of the server's current horse, so the farm must have been
    /// loaded before.
    /// </summary>
    private static RaceSceneData createRace()
    {
        RaceSceneData race = EvenField.create(eTrackLength.TL_1000, 8, 8f, new RandomSource(2), static (number, horse) =>
        {
            horse.isMyHorse = number == 3;
            horse.horseName = $"Runner {number}";
        });
        (race.raceId, race.myHorseNumber, race.controlMode) = (101, 3, eGameWatchType.Manual);
        (race.sceneName, race.sceneName_Add) = ("Race_01", "Race_UI");
        race.horseDatas[2].horseUuid = LocalServer.instance.request<S2C_GetCurrentHorse>(new C2S_GetCurrentHorse()).horse.uuid;
        return race;
    }
}
