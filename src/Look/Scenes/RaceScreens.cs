using System.Numerics;
using Engine.Maths;
using Engine.Rendering;
using Engine.Scenes;
using Engine.Storage;
using MurvexHelper;

namespace Fernhoof.Look.Scenes;

/// <summary>
/// The interface over a race that is being run. The state is a list of words: manual or auto, league, spin, 8 for a small
/// field, mine=3 for the player's number, and what happens: countdown, gallop, tap, injury, zone, opening, photo, result, reward (place=1), guide.
/// </summary>
public static class RaceScreens
{
    private static readonly string[] s_names =
        ["Cartwheel", "Thunder of the Seven Valleys", "Buttercup", "Marmalade Skies", "Ember", "Wintergreen", "Sir Waddlesworth", "Oatmeal", "Juniper", "Dandelion", "Peppercorn", "Moonlight Serenade"];

    internal static string[] words => LookOptions.Current.State.Split(',', StringSplitOptions.RemoveEmptyEntries);

    internal static bool has(string word) => words.Contains(word);

    private static int number(string name, int otherwise) => words
        .Where(word => word.StartsWith(name + "=", StringComparison.Ordinal))
        .Select(word => int.Parse(word[(name.Length + 1)..], System.Globalization.CultureInfo.InvariantCulture)).FirstOrDefault(otherwise);

    [SceneSource("race/hud")]
    public static IEnumerable<SceneObject> hud()
    {
        foreach (SceneObject service in services())
            yield return service;
        foreach (SceneObject each in Meadow.Surroundings().Where(static each => each.Name != "Ground"))
            yield return each;
        yield return StadiumScenery.build(isSnowing: false);
        yield return new SceneObject("Eye") { Tag = Camera.MainTag, Components = [new Camera { FieldOfView = 50f }, new Follow()] };
        yield return new SceneObject("Scene")
        {
            Components = [new RaceHorseHelper { m_isDontDestroyOnLoad = false }, new LookedAtRace { m_data = data() }, new HudDirector()],
        };
    }

    /// <summary>A real race to be played, in the same states.</summary>
    [SceneSource("race/play")]
    public static IEnumerable<SceneObject> play()
    {
        foreach (SceneObject service in services())
            yield return service;
        yield return new SceneObject("Begin") { Components = [new Begin()] };
    }

    /// <summary>The services of the game with a new farm, as the first scene would start them.</summary>
    internal static IEnumerable<SceneObject> services()
    {
        PreferenceStore.Current = new MemoryPreferenceStore();
        foreach (SceneObject service in GameServices.build())
            yield return service;
        yield return new SceneObject("Start") { Components = [new StartServices()] };
    }

    internal static RaceSceneData data()
    {
        int count = has("8") ? 8 : 12;
        int mine = number("mine", 5);
        RaceSceneData data = EvenField.create(eTrackLength.TL_1400, count, 8f, new RandomSource(3), (number, horse) =>
        {
            horse.isMyHorse = number == mine;
            horse.preferenceTrack = (ePreferenceTrack)(1 + (number % 3));
            horse.horseName = s_names[number - 1];
            horse.country = number % 2 == 0 ? "kr" : "ca";
            horse.avatarUrl = "avatar_0" + (1 + (number % 4));
        });
        data.myHorseNumber = mine;
        data.controlMode = has("auto") ? eGameWatchType.Auto : eGameWatchType.Manual;
        data.raceMode = has("league") ? eRaceMode.League : has("spin") ? eRaceMode.Spin : eRaceMode.Normal;
        data.leagueCheerMode = data.raceMode;
        data.leagueKind = eLeague.League1;
        if (has("spin"))
            data.raceId = 1;
        return data;
    }

    private sealed class Begin : Component
    {
        protected override void OnStart()
        {
            RaceSceneData race = data();
            RaceRow row = GameTableHelper.instance.getRow<RaceRow>(eTable.Race, race.raceId)!;
            (race.trackLength, race.realTrackLength) = (row.trackLength, GameHelper.getRealTrackLength(row.trackLength));
            (race.sceneName, race.sceneName_Add) = ("Race_01", "Race_UI");
            race.horseDatas.RemoveAll(horse => horse.horseNumber > row.horseCount);
            race.horseDatas[race.myHorseNumber - 1].horseUuid = LocalServer.instance.request<S2C_GetCurrentHorse>(new C2S_GetCurrentHorse()).horse.uuid;
            SceneHelper.instance.loadAdditive(race);
        }
    }

    private sealed class StartServices : Component
    {
        protected override void OnWake()
        {
            LanguageHelper.language = has("ko") ? eLanguage.Kr : eLanguage.En;
            GameTableHelper.instance.initialize();
            LocalServer.instance.initialize(AESSettings.instance.db);
            OptionHelper.instance.initialize();
            SceneHelper.instance.initialize();
            LocalServer.instance.request<S2C_FirstBorn>(new C2S_FirstBorn());
            LocalServer.instance.request<S2C_Login>(new C2S_Login());
            PlayerSaves.EncryptInt(1200, "betGold");
        }
    }

    /// <summary>Stands still at the gate, or begins with the run.</summary>
    private sealed class LookedAtRace : RaceScene
    {
        protected override eRaceCase firstCase => has("countdown") || has("opening") ? eRaceCase.CutScene : eRaceCase.Run;

        /// <summary>The player's runner is one of his own horses.</summary>
        public override void initialize()
        {
            if (LocalServer.instance.request<S2C_GetCurrentHorse>(new C2S_GetCurrentHorse()) is { isSuccess: true } owned)
                m_data!.horseDatas[m_data.myHorseNumber - 1].horseUuid = owned.horse!.uuid;
            base.initialize();
        }
    }

    private sealed class Follow : Component
    {
        protected override void OnLateUpdate()
        {
            if (RaceHorseHelper.isNullInstance() || RaceHorseHelper.instance.getMyHorse() is not { } horse)
                return;

            Transform.LocalPosition = horse.position - (horse.forward * 9f) + new Vector3(0f, 4f, 0f);
            Transform.LookAt(horse.position + (horse.forward * 6f) + new Vector3(0f, 1f, 0f));
        }
    }

    private sealed class HudDirector : Component
    {
        protected override void OnStart() => StartRoutine(direct());

        private System.Collections.IEnumerator direct()
        {
            yield return World.Scenes.Load("Race_UI", SceneMode.Additive);
            yield return null;
            var hud = (UIRaceScene)UIScene.instance()!;
            if (has("result") || has("reward") || has("photo") || has("guide"))
            {
                yield return end(hud);
                yield break;
            }

            if (has("opening"))
            {
                hud.beginCutSceneCase();
                yield break;
            }

            hud.setCreateHud();
            hud.beginCountDownCase(101);
            if (has("countdown"))
            {
                yield return tap(hud, UIRaceTab.eStatus.CountDown);
                yield break;
            }

            hud.endCoundDownCase();
            hud.beginRunCase(RaceHorseHelper.instance.horseCount, 101, 1400);
            yield return Wait.Seconds(1f);
            hud.setEnableRaceUIAfterStart();
            hud.setRaceCameraUIEnable(true);
            hud.startRaceTab(true);
            RaceHorseHelper.instance.setMyHorseGallop(72f);
            if (has("gallop"))
                hud.Owner.GetComponentInChildren<UIRaceGallop>()?.startUpdate();
            if (has("zone"))
                hud.setStartMyZone(RaceHorseHelper.instance.myHorseNumber, true);
            if (has("injury"))
            {
                hud.setInjury(RaceHorseHelper.instance.myHorseNumber);
                hud.setActiveInjury(true);
                hud.setStamina(RaceHorseHelper.instance.myHorseNumber);
                hud.setActiveStamina(true);
            }

            hud.setDecision(2, eRaceTabRegion.Perfect);
            hud.setDecision(7, eRaceTabRegion.RealMiss);
            for (int i = 0; has("auto") && i < 3; i++)
            {
                hud.setDicisionBar((eRaceTabRegion)i);
                yield return Wait.Seconds(0.3f);
            }

            if (has("tap"))
            {
                hud.moveRaceTab();
                yield return tap(hud, UIRaceTab.eStatus.Run);
            }
        }

        /// <summary>The runners have come in: the player's horse at the place=1 that is asked for.</summary>
        private static System.Collections.IEnumerator end(UIRaceScene hud)
        {
            RaceHorseHelper race = RaceHorseHelper.instance;
            int place = number("place", 2);
            var order = race.getHorses().Where(static horse => !horse.isMyHorse).Select(static horse => horse.horseNumber).ToList();
            order.Insert(Math.Min(place, order.Count + 1) - 1, race.myHorseNumber);
            for (int i = 0; i < order.Count; i++)
                race.getFinalRanking().Add(new() { horseNumber = order[i], raceTime = 61.37f + (i * 0.61f) });
            if (has("photo"))
            {
                GameUIHelper.getInstance().openGameWindow<UIRaceScreenShotWindow>(new UIGameWindowData { resourceId = eResource.UIRaceScreenShotWindow, posLayer = eUIPos.Top });
                yield break;
            }

            if (has("guide"))
            {
                GameUIHelper.getInstance().openGameWindow<UITrackGuideWindow>(new UITrackGuideWindowData
                {
                    resourceId = eResource.UITrackGuideWindow,
                    myHorseTrack = ePreferenceTrack.Sand,
                    stadiumTrack = ePreferenceTrack.Grass,
                    myHorseIconId = 101,
                });
                yield break;
            }

            ScreenCapture photo = ScreenCapture.Request();
            yield return photo;
            hud.beginResultCase(photo.Result);
            if (!has("reward"))
                yield break;

            yield return Wait.Seconds(1.5f);
            UIHelper.instance.backWindow();
        }

        private static System.Collections.IEnumerator tap(UIRaceScene hud, UIRaceTab.eStatus status)
        {
            if (has("wait"))
                yield break;

            yield return Wait.Seconds(has("good") ? 1.0f : has("miss") ? 0.4f : 1.28f);
            yield return Wait.Seconds(status == UIRaceTab.eStatus.Run ? 0.2f : 0f);
            hud.setRaceTab(status);
        }
    }
}
