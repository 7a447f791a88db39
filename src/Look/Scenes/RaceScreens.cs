/*
 * Shows the race interface at a chosen moment of a real race. services() starts the game on
 * preferences held in memory, with StartServices creating a new player on the local server. Begin
 * then builds the race from the state's words and loads it together with the interface scene.
 * HudDirector waits for the race to reach its cases, skips or taps where needed, and stops at the
 * moment asked for. The play scene leaves the director out and takes field size and length from
 * the race table.
 */
using Engine.Maths;
using Engine.Rendering;
using Engine.Scenes;
using Engine.Storage;
using Fernhoof.Base;
using Fernhoof.Client;
using Fernhoof.Horses;
using Fernhoof.Items;
using Fernhoof.Missions;
using Fernhoof.Player;
using Fernhoof.Races;
using Fernhoof.Simulation;
using Fernhoof.Start;
using Fernhoof.Widgets;
using MurvexHelper;

namespace Fernhoof.Look.Scenes;

/// <summary>
/// The interface over a race that is being run. The state is a list of words: manual or auto, league, spin, 8 for a small
/// field, mine=3 for the player's number, and what happens: countdown, gallop, tap, injury, zone, opening, photo, result, reward (place=1; the last race of a country or the world), guide, lesson=111 (a step).
/// </summary>
public static class RaceScreens
{
    /// <summary>
    /// Given to runner 2, to see how the interface copes with a long name.
    /// </summary>
    private const string LongName = "Thunder of the Seven Valleys";

    /// <summary>
    /// Words are not trimmed, so a blank after a comma becomes part of the next word and keeps it
    /// from matching.
    /// </summary>
    internal static string[] words => LookOptions.Current.State.Split(',', StringSplitOptions.RemoveEmptyEntries);

    private static bool isLesson => number("lesson", 0) > 0;

    /// <summary>
    /// Matches whole words and exact case; "place=1" is not found by asking for "place", which is
    /// what number() is for.
    /// </summary>
    internal static bool has(string word) => words.Contains(word);

    /// <summary>
    /// For "mine=3" the text after the fifth character is parsed, giving 3. The first match counts,
    /// a missing name gives the fallback, and a value that is not a whole number throws.
    /// </summary>
    private static int number(string name, int otherwise) => words
        .Where(word => word.StartsWith(name + "=", StringComparison.Ordinal))
        .Select(word => int.Parse(word[(name.Length + 1)..], System.Globalization.CultureInfo.InvariantCulture)).FirstOrDefault(otherwise);

    [SceneSource("race/hud")]
    [States("opening", "auto,8", "league", "injury,zone", "result", "result,place=1", "result,place=5", "reward,place=1", "reward,place=1,country", "guide",
        "countdown", "tap", "spin,result", "league,result > Ok", "result > Return", "result,place=6 > Return", "lesson=111", "lesson=114 > NextStep?", "lesson=115 > NextStep?", "lesson=119 > NextStep?")]
    public static IEnumerable<SceneObject> hud() => [.. services(), new("Begin") { Components = [new Begin(), new HudDirector()] }];

    /// <summary>The first race of the game, to be played from a script.</summary>
    [SceneSource("race/play")]
    public static IEnumerable<SceneObject> play() => [.. services(), new("Begin") { Components = [new Begin { m_isReal = true }] }];

    /// <summary>The services of the game with a new farm, as the first scene would start them.</summary>
    internal static IEnumerable<SceneObject> services()
    {
        // Replaced before the first service is built, so that what the services read and store
        // through it stays in memory.
        PreferenceStore.Current = new MemoryPreferenceStore();
        foreach (SceneObject service in GameServices.build())
            yield return service;
        yield return new SceneObject("Start") { Components = [new StartServices()] };
    }

    /// <summary>Bridle, saddle, leg wraps and a jockey, as every runner of the game has them.</summary>
    internal static IEnumerable<LocalBaseItem> wornBy(int number) =>
        GameTableHelper.instance.getTable<ItemEquipTable>(eTable.ItemEquip).rows
            .Where(static row => row.parentsType == (int)eItem.Npc || row.childType != (int)eEquip.Shoes)
            .GroupBy(static row => (row.parentsType, row.childType))
            .Select(kind => new LocalBaseItem { id = kind.ElementAt(number * 5 % kind.Count()).id });

    /// <summary>
    /// Builds the seeded field and applies the words for mode, control and race. It reads names,
    /// coats and gear from the tables, so those must be loaded before it is called.
    /// </summary>
    internal static RaceSceneData data()
    {
        int count = has("8") ? 8 : 12;
        // Has to lie between 1 and the number of runners, because Begin uses it to index the list
        // of horses.
        int mine = number("mine", 5);
        var names = GameTableHelper.instance.getTable<HorseNamePoolTable>(eTable.HorseNamePoolTable);
        var coats = GameTableHelper.instance.getTable<HorseTotalTable>(eTable.HorseTotalTable).rows.ToList();
        // The fixed seed of 3 repeats the same field on each run. Inside the lambda, number is the
        // runner's number and hides the method of that name.
        RaceSceneData data = EvenField.create(eTrackLength.TL_1400, count, 8f, new RandomSource(3), (number, horse) =>
        {
            horse.isMyHorse = number == mine;
            // The remainder gives 0 to 2, so the preferences run through the values 1 to 3; runner
            // 5 gets 3.
            horse.preferenceTrack = (ePreferenceTrack)(1 + (number % 3));
            horse.horseName = number == 2 ? LongName : names.getName(number * 16)!;
            // The remainder keeps the index inside the table however few coats it has.
            horse.aiHorse.horseId = coats[number * 7 % coats.Count].id;
            horse.aiHorse.equipItems.AddRange(wornBy(number));
            horse.country = number % 2 == 0 ? "kr" : "ca";
            // Cycles through avatar_01 to avatar_04; runner 5 gets avatar_02.
            horse.avatarUrl = "avatar_0" + (1 + (number % 4));
        });
        data.myHorseNumber = mine;
        data.controlMode = has("auto") ? eGameWatchType.Auto : eGameWatchType.Manual;
        data.raceMode = has("league") ? eRaceMode.League : has("spin") ? eRaceMode.Spin : eRaceMode.Normal;
        data.leagueCheerMode = data.raceMode;
        data.leagueKind = eLeague.League1;
        if (has("spin"))
            data.raceId = 1;
        else if (has("league"))
            data.raceId = 2001;
        // Comes after the ids for spin and league and replaces them, since 105 and 1505 are the
        // last races of a country and of the world. "world" wins over "country".
        if (has("country") || has("world"))
            data.raceId = has("world") ? 1505 : 105;
        return data;
    }

    /// <summary>Loads the race, with a horse of the player.</summary>
    private sealed class Begin : Component
    {
        /// <summary>As many runners, and as far, as the race table says.</summary>
        public bool m_isReal;

        protected override void OnStart()
        {
            // The director shares this owner and must go on running once the race has been loaded.
            World.KeepOnSceneChange(Owner);
            RaceSceneData race = data();
            // Without a row for the race id the field of data() is kept, with its 1400 track and
            // 12 or 8 runners.
            if (m_isReal && GameTableHelper.instance.getRow<RaceRow>(eTable.Race, race.raceId) is { } row)
            {
                (race.trackLength, race.realTrackLength) = (row.trackLength, GameHelper.getRealTrackLength(row.trackLength));
                // Takes out the runners with the highest numbers, so the numbers that remain match
                // their places in the list.
                race.horseDatas.RemoveAll(horse => horse.horseNumber > row.horseCount);
            }

            (race.sceneName, race.sceneName_Add) = ("Race_01", "Race_UI");
            // Ties the runner to the horse that the server holds as current. Runner 5 is taken
            // from index 4, so the list has to be in order of number from 1.
            race.horseDatas[race.myHorseNumber - 1].horseUuid = LocalServer.instance.request<S2C_GetCurrentHorse>(new C2S_GetCurrentHorse()).horse.uuid;
            if (isLesson)
            {
                // The player has been led here from the farm.
                UITutorialManager.create(eTutorialType.None);
                UITutorialManager.instance.checkBegin(eTutorialType.Farm);
            }

            // Comes last, since the loaded scenes are to find the race complete, with the tutorial
            // already begun for a lesson.
            SceneHelper.instance.loadAdditive(race);
        }
    }

    private sealed class StartServices : Component
    {
        /// <summary>
        /// The order counts: tables first, then the server, then the helpers. The new player is
        /// created before the login, and the item request follows it. Begin asks this server for a
        /// horse in OnStart, so all of this has to be finished by then.
        /// </summary>
        protected override void OnWake()
        {
            ShownTables.Read();
            LocalServer.instance.initialize(AESSettings.instance.db);
            OptionHelper.instance.initialize();
            SceneHelper.instance.initialize();
            LocalServer.instance.request<S2C_FirstBorn>(new C2S_FirstBorn());
            LocalServer.instance.request<S2C_Login>(new C2S_Login());
            // The bet race's clock is made with it.
            LocalServer.instance.request<S2C_GetMultiItemList>(new C2S_GetMultiItemList { parentsIds = [(int)eItem.Free] });
            PlayerSaves.EncryptInt(1200, "betGold");
        }
    }

    private sealed class HudDirector : Component
    {
        protected override void OnStart() => StartRoutine(direct());

        /// <summary>
        /// Leads the race to the requested moment as a routine. Each yield break leaves the race in
        /// the case it has reached, which is the picture wanted.
        /// </summary>
        private System.Collections.IEnumerator direct()
        {
            // While no race scene exists the comparison is false, so this also waits out the
            // loading. Only afterwards is the interface scene fetched.
            yield return Wait.Until(static () => WorldScene.instance<RaceScene>()?.getCurState() == (int)eRaceCase.CutScene);
            var hud = (UIRaceScene)UIScene.instance()!;
            // Stops before the skip, so that the opening keeps playing.
            if (has("opening"))
                yield break;

            hud.onSkip();
            // The guide is brought to its step before the countdown is waited for.
            if (isLesson)
                yield return goToStep();
            yield return Wait.Until(static () => WorldScene.instance()!.getCurState() == (int)eRaceCase.CountDown);
            if (has("countdown"))
            {
                yield return tap(hud, UIRaceTab.eStatus.CountDown);
                yield break;
            }

            // The first lesson is about the start.
            if (number("lesson", 0) == 111)
                yield break;

            // Starts the race at once when the countdown case is reached, without letting it count
            // to its end.
            GameMsgHelper.post(new SetWorldSceneCaseMsg((int)eRaceCase.Run));
            if (isLesson)
                yield break;

            // These states need no running; end() writes the ranking itself.
            if (has("result") || has("reward") || has("photo") || has("guide"))
            {
                yield return end();
                yield break;
            }

            // Gives the field three seconds on the course before the interface is filled.
            yield return Wait.Seconds(3f);
            RaceHorseHelper.instance.setMyHorseGallop(72f);
            if (has("gallop"))
                World.FindComponent<UIRaceGallop>()?.startUpdate();
            if (has("zone"))
                hud.setStartMyZone(RaceHorseHelper.instance.myHorseNumber, true);
            if (has("injury"))
            {
                hud.setInjury(RaceHorseHelper.instance.myHorseNumber);
                hud.setActiveInjury(true);
                hud.setStamina(RaceHorseHelper.instance.myHorseNumber);
                hud.setActiveStamina(true);
            }

            hud.showCaption(StringHelper.get("announce_attack", 5, 7));
            hud.setDecision(2, eRaceTabRegion.Perfect);
            hud.setDecision(7, eRaceTabRegion.RealMiss);
            // The condition includes "auto", so in manual control the loop does not begin.
            // Otherwise it shows the regions with values 0, 1 and 2, for 0.3 seconds each.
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

        /// <summary>A race begins with the step 111; from there to the one that is asked for.</summary>
        private static System.Collections.IEnumerator goToStep()
        {
            UITutorialManager guide = UITutorialManager.instance;
            yield return Wait.Until(guide.isRunning);
            // Advances one step at a time, so "lesson=114" calls onNext until curId is 114. The
            // step asked for has to be the current one or one that onNext still reaches, or the
            // loop does not end.
            while ((int)guide.curId != number("lesson", 0))
                guide.onNext();
        }

        /// <summary>The runners have come in: the player's horse at the place=1 that is asked for.</summary>
        private static System.Collections.IEnumerator end()
        {
            RaceHorseHelper race = RaceHorseHelper.instance;
            int place = number("place", 2);
            var order = race.getHorses().Where(static horse => !horse.isMyHorse).Select(static horse => horse.horseNumber).ToList();
            // Places count from 1 and are capped at the last: with 11 others, place=5 inserts at
            // index 4 and place=20 at index 11. The others keep the order of getHorses.
            order.Insert(Math.Min(place, order.Count + 1) - 1, race.myHorseNumber);
            // Added from first to last with 0.61 seconds between them: 61.37, 61.98, 62.59 and so
            // on.
            for (int i = 0; i < order.Count; i++)
                race.getFinalRanking().Add(new() { horseNumber = order[i], raceTime = 61.37f + (i * 0.61f) });
            // Opens the photo window over the race and ends here, without posting the result case.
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
            // The capture has to be finished before its result can be sent along with the result
            // case.
            yield return photo;
            GameMsgHelper.post(new SetWorldSceneCaseMsg((int)eRaceCase.Result, photo.Result));
            if (!has("reward"))
                yield break;

            // Leaves the result up for 1.5 seconds and then goes back from it, as a player would,
            // to reach the reward.
            yield return Wait.Seconds(1.5f);
            UIHelper.instance.backWindow();
        }

        /// <summary>
        /// Taps once at a chosen moment, or not at all with "wait", which leaves the moving bar as
        /// it is.
        /// </summary>
        private static System.Collections.IEnumerator tap(UIRaceScene hud, UIRaceTab.eStatus status)
        {
            if (has("wait"))
                yield break;

            // The delay decides how the tap is judged: 1.0 seconds for "good", 0.4 for "miss",
            // otherwise 1.28. During the run the next line adds 0.2, so the plain tap falls at
            // 1.48.
            yield return Wait.Seconds(has("good") ? 1.0f : has("miss") ? 0.4f : 1.28f);
            yield return Wait.Seconds(status == UIRaceTab.eStatus.Run ? 0.2f : 0f);
            hud.setRaceTab(status);
        }
    }
}
