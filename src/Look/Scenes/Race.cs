/*
 * Plays a whole race from a seeded field with a minimal replacement for the race interface. The
 * "race" scene starts the helpers and Begin, which reads the tables and loads the course with what
 * data() has made of the state's words. That data names the second scene, whose Player answers the
 * race's calls and moves it on by posting messages with the next case.
 */
using Engine.Maths;
using Engine.Rendering;
using Engine.Scenes;
using Fernhoof.Base;
using Fernhoof.Client;
using Fernhoof.Horses;
using Fernhoof.Races;
using Fernhoof.Scenery;
using Fernhoof.Simulation;
using Fernhoof.Widgets;
using MurvexHelper;

namespace Fernhoof.Look.Scenes;

/// <summary>
/// A whole race with a seeded field, from the opening to the result, without its interface. The state names what differs
/// from a normal race, such as "rain 1400 stadium2 auto run"; "fall" lets the player's horse stumble.
/// </summary>
public static class Race
{
    /// <summary>Loaded beside the race course; it shows nothing by itself.</summary>
    public const string Interface = "race-player";

    [SceneSource("race")]
    public static IEnumerable<SceneObject> build()
    {
        yield return new SceneObject("Services")
        {
            Components = [new GameResourceHelper(), new GameMsgHelper(), new CoroutineHelper(), new GameCutSceneHelper(), new SceneHelper(), new Begin()],
        };
    }

    [SceneSource(Interface)]
    public static IEnumerable<SceneObject> buildPlayer() => [new SceneObject("Player") { Components = [new Player()] }];

    /// <summary>
    /// Compares whole words and ignores case, so "rain" finds an enum name written Rain, and
    /// "stadium1" is not found in "stadium12".
    /// </summary>
    private static bool has(string word) => LookOptions.Current.State.Split(' ').Contains(word, StringComparer.OrdinalIgnoreCase);

    private static RaceSceneData data()
    {
        // Without a matching word this is the enum's zero value; None is turned into Clear further
        // down.
        var asked = Enum.GetValues<eWeatherStatus>().FirstOrDefault(weather => has(weather.ToString()));
        // The word is the real length: "1400" picks the enum value whose real track length is
        // 1400.
        var length = Enum.GetValues<eTrackLength>().FirstOrDefault(each => has($"{GameHelper.getRealTrackLength(each)}"), eTrackLength.TL_1000);
        int stadium = Enumerable.Range(1, 15).FirstOrDefault(number => has($"stadium{number}"), 1);
        var coats = GameTableHelper.instance.getTable<HorseTotalTable>(eTable.HorseTotalTable).rows.ToList();
        RaceSceneData data = EvenField.create(length, 12, 8f, new RandomSource(5), (number, horse) =>
        {
            horse.isMyHorse = number == 4;
            horse.horseName = $"Runner {number}";
            // Steps of seven spread the runners over the coats, and the remainder keeps the index
            // inside the table: with 20 rows, runner 4 gets row 28 % 20 = 8.
            horse.aiHorse.horseId = coats[number * 7 % coats.Count].id;
            horse.aiHorse.equipItems.AddRange(RaceScreens.wornBy(number));
        });
        data.myHorseNumber = 4;
        // "sand" wins over "road"; with neither, the race id set by EvenField.create stays.
        data.raceId = has("sand") ? 104 : has("road") ? 203 : data.raceId;
        data.weatherStatus = asked == eWeatherStatus.None ? eWeatherStatus.Clear : asked;
        data.controlMode = has("auto") ? eGameWatchType.Auto : eGameWatchType.Manual;
        data.sceneName = $"Race_{stadium:D2}";
        data.sceneName_Add = Interface;
        return data;
    }

    /// <summary>Loads the race behind itself and plays the part of its interface.</summary>
    private sealed class Begin : Component
    {
        protected override void OnStart()
        {
            ShownTables.Read();
            // The owner also carries the helpers, which must outlive the change of scene.
            World.KeepOnSceneChange(Owner);
            SceneHelper.instance.loadAdditive(data());
        }
    }

    private sealed class Player : UIScene, IRaceHud
    {
        public override void initialize()
        {
            // The profile's index is the weather's value less one, which is why data() must not
            // leave None in place.
            ProfileHelper.instance.initialize((int)((RaceSceneData)SceneHelper.instance.loadData).weatherStatus - 1);
            ProfileHelper.instance.swtichParent(Camera.Main?.Owner);
        }

        public override void update()
        {
            // No photo is taken here, so the race is sent on to its result as soon as it reaches
            // that case.
            if (WorldScene.instance()?.getCurState() == (int)eRaceCase.ScreenShot)
                GameMsgHelper.post(new SetWorldSceneCaseMsg((int)eRaceCase.Result));
        }

        public void beginCutSceneCase()
        {
            // Waits a frame, so that the skip does not happen inside the call that begins the cut
            // scene.
            if (has("run"))
                World.NextFrame(onSkip);
        }

        public void onSkip()
        {
            GameCutSceneHelper.getInstance().setSkipRaceForced();
            GameMsgHelper.post(new SetWorldSceneCaseMsg((int)eRaceCase.Ready));
        }

        public void beginCountDownCase(int raceId)
        {
            After(1f, static () => GameMsgHelper.post(new SetWorldSceneCaseMsg((int)eRaceCase.Run)));
            // Both delays count from the start of the countdown, so the fall comes about seven
            // seconds after the race is told to run.
            if (has("fall"))
                After(8f, static () => RaceHorseHelper.instance.getMyHorse()!.fall());
        }

        public void startRaceTab(bool isEnabled)
        {
            // Nobody taps in this scene, so the gallop is set directly, whatever isEnabled says.
            RaceHorseHelper.instance.setMyHorseGallop(18f);
            RaceHorseHelper.instance.setMyHorseGallopStatus(eHorseStatus.Accel);
        }
    }
}
