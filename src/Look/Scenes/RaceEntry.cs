/*
 * Prepares and opens the windows on the way into a race: map, start, choice, watching, bets,
 * jockeys and worn shoes. The state is a list separated by commas, in which words switch
 * conditions on and a number picks a country or race. Map and Start call Prepare first, which
 * changes items, horses and race records before the window reads them. Bets and Jockeys build
 * their own window around a list and fill it with runners from a race entry request.
 */
using Engine.Canvas;
using Engine.Canvas.Controls;
using Engine.Scenes;
using Fernhoof.Base;
using Fernhoof.Client;
using Fernhoof.Horses;
using Fernhoof.Races;
using Fernhoof.Unused;
using Fernhoof.Widgets;

namespace Fernhoof.Look.Scenes;

/// <summary>
/// The way into a race. States: "far" has won many races, "poor" has no gold, "long" the longest names, and a number is a
/// country or a race. "rich" owns all gear, "tired" has a horse out of form, "champion" one that has won the race before, and
/// "lent" a strong one on another farm.
/// </summary>
public static class RaceEntry
{
    /// <summary>
    /// Words that are not numbers count as 0 and the largest value wins, so "2001,league,lent"
    /// gives 2001. Split returns at least one element, so Max does not meet an empty sequence.
    /// </summary>
    private static int Number => LookOptions.Current.State.Split(',').Select(static word => int.TryParse(word, out int number) ? number : 0).Max();

    private static FarmHorseController Farm => FarmHorseController.getInstance();

    [SceneSource("window/map")]
    [States("far", "end")]
    public static IEnumerable<SceneObject> Map() => FarmStage.Show(static () =>
    {
        // Must come before the window opens. With "end" the map is given race 1505, the same one
        // that Prepare marks as passed last.
        Prepare();
        GameUIHelper.getInstance().openGameWindow<UIWindow>(new UIRaceCountryMapWindowData
        {
            resourceId = eResource.UIRaceCountryMapWindow,
            posLayer = eUIPos.MiddleTop,
            eContinent = eContinental.NorthAmerica,
            eCountrySelect = Number,
            raceId = Stage.Has("end") ? 1505 : 0,
        });
    });

    [SceneSource("window/race-start")]
    [States("tired", "rich", "102,far,champion", "2001,league,lent")]
    public static IEnumerable<SceneObject> Start() => FarmStage.Show(static () =>
    {
        Prepare();
        eRaceMode mode = Stage.Has("league") ? eRaceMode.League : eRaceMode.Normal;
        // Without a number this enters race 101, because Number is 0 then; any number below 101 is
        // raised to it as well.
        Farm.requestRaceEnter(Math.Max(Number, 101), mode, eLeague.League1);
    });

    /// <summary>
    /// Skips Prepare, so only a number and "league" change anything here. In a league the player's
    /// rank is -1 instead of 12.
    /// </summary>
    [SceneSource("window/race-choice")]
    [States("league")]
    public static IEnumerable<SceneObject> Choice() => FarmStage.Show(static () => GameUIHelper.getInstance().openGameWindow<UIWindow>(new UIRaceSelectWindowData
    {
        resourceId = eResource.UIRaceSelectWindow,
        raceId = Math.Max(Number, 101),
        myRank = Stage.Has("league") ? -1 : 12,
        totalRank = 12,
    }));

    [SceneSource("window/race-watched")]
    public static IEnumerable<SceneObject> Watched() => FarmStage.Show(static () => GameUIHelper.getInstance().openGameWindow<UIWindow>(new UIWatchRaceStartWindowData
    {
        resourceId = eResource.UIWatchRaceStartWindow,
        raceId = Math.Max(Number, 101),
    }));

    /// <summary>A field to bet on; with state "league" other players.</summary>
    [SceneSource("window/bets")]
    [States("league")]
    public static IEnumerable<SceneObject> Bets() => FarmStage.Show(static () =>
    {
        // The runners come from a normal entry into race 101 in both states; "league" only dresses
        // them differently afterwards.
        LocalAiHorses field = GameServer.getInstance().request<S2C_RaceEnter>(new C2S_RaceEnter { raceId = 101, eMode = eRaceMode.Normal })!.aiHorses;
        ScrollRect rows = Ui.list("Rows", RectTransform.Fill(24f, 50f, 18f, 20f), 6f);
        // The list component sits on the scrolling object but adds its rows to the content inside,
        // so it needs m_listParent before it is initialized.
        var list = rows.Owner.Add(new UIRaceStartHorseList { m_listParent = rows.Content.Owner });
        SceneObject window = Ui.window("Bets", 460f, 480f, StringHelper.get("label_runners"), null, rows);
        window.SetParent(UIHelper.instance.mainSafeArea, keepWorld: false);
        if (Stage.Has("league"))
        {
            // Gives each runner an avatar and a country, so that the field looks like horses of
            // other players.
            for (int i = 0; i < field.horseCount; i++)
                (field.getHorse(i)!.avatarUrl, field.getHorse(i)!.country) = ("bot_leader_0", "ca");
            list.initializeLeagueCheer(2, field);
        }
        else
        {
            // The race id is static state of SpinBet, set before the list is initialized for the
            // spin.
            SpinBet.raceId = 1;
            list.initializeSpin(3, field, []);
        }
    });

    /// <summary>No jockey is for hire in the game so far; these are only to look at.</summary>
    [SceneSource("window/jockeys")]
    public static IEnumerable<SceneObject> Jockeys() => FarmStage.Show(static () =>
    {
        var jockeys = new JockeyTable();
        // Columns are separated by tabs and rows by line breaks, with the header first. The second
        // name is long on purpose, to try the width of a row.
        jockeys.loadText("id\n1\tKit\t10001\t101\t1\t500\t20\t0\t0\n2\tAlexandra Winterbottom\t10001\t101\t2\t9000\t40\t0\t0");
        // Registered before the list is initialized, so that the lookup by table kind finds these
        // two jockeys.
        GameTableHelper.instance.add((int)eTable.JockeyTable, jockeys);
        LocalAiHorses field = GameServer.getInstance().request<S2C_RaceEnter>(new C2S_RaceEnter { raceId = 101, eMode = eRaceMode.Normal })!.aiHorses;
        ScrollRect rows = Ui.list("Rows", RectTransform.Fill(24f, 50f, 18f, 20f), 6f);
        var list = rows.Owner.Add(new UIRaceStartJockeyList { m_listParent = rows.Content.Owner });
        Ui.window("Jockeys", 560f, 360f, StringHelper.get("label_jockeys"), null, rows).SetParent(UIHelper.instance.mainSafeArea, keepWorld: false);
        list.initialize(null, 101, ItemHelper.instance.getMyHorseAll()[0].uuid, field);
    });

    [SceneSource("window/worn-shoes")]
    public static IEnumerable<SceneObject> WornShoes() => FarmStage.Show(static () => GameUIHelper.getInstance().openExhaustHorseShoeWindow(isChangeEquip: true, 1402));

    /// <summary>
    /// Applies the state's words to the game's data. Gold for "rich" is set before "poor", so with
    /// both words the player ends up with none.
    /// </summary>
    private static void Prepare()
    {
        if (Stage.Has("rich"))
        {
            // Adds one item for each gear and jockey row of the table. The row id doubles as the
            // uuid, which keeps the uuids distinct as long as the row ids are.
            foreach (ItemRow row in GameTableHelper.instance.getTable<ItemTable>(eTable.Item).rows.Where(static row => row.parentsType is (int)eItem.Equip or (int)eItem.Npc))
                ItemHelper.instance.add(new LocalBaseItem { id = row.id, uuid = $"{row.id}", parentsType = row.parentsType, childType = row.childType, level = 12, count = 123 });
        }

        if (Stage.Has("rich"))
            ItemHelper.instance.getCurrencyItem(eCurrency.Gold)!.count = 100000;
        if (Stage.Has("tired"))
            ItemHelper.instance.getMyHorseAll()[0].condition = 7f;
        // Takes the player's second horse, as the first is the one that "tired", "champion" and
        // "long" change.
        if (Stage.Has("lent") && ItemHelper.instance.getMyHorseAll()[1] is { } strong)
            (strong.stat.speed, strong.itemEvent) = (90f, eItemEvent.Rent);

        var records = GameServer.getInstance().getDB<RaceRankingRecordDB>(nameof(eDB.RaceRankingRecord));
        // The farm controller is given the server's current record here, because the won races
        // below are added to what Farm.raceRecord holds.
        Farm.raceRecord = records.raceRankingRecord.curRaceRecord;
        if (Stage.Has("champion"))
            records.addPenaltyPoint(ItemHelper.instance.getMyHorseAll()[0].uuid, Math.Max(Number, 101), 1f);
        if (Stage.Has("poor"))
            ItemHelper.instance.getCurrencyItem(eCurrency.Gold)!.count = 0;
        if (Stage.Has("long"))
            ItemHelper.instance.getMyHorseAll()[0].name = "Thunderstorm";
        // The rest builds a career, which only "far" and "end" ask for and which needs a record to
        // write to.
        if (Farm.raceRecord is not { } career || !(Stage.Has("far") || Stage.Has("end")))
            return;

        (int reached, int last, int gift) = Stage.Has("far") ? (304, 203, 302) : (1601, 1505, 1505);
        // The upper bound is exclusive: "far" wins the normal races with ids below 304, "end"
        // those below 1601. One race in each, 302 or 1505, keeps its reward unreceived.
        foreach (RaceRow row in GameTableHelper.instance.getTable<RaceTable>(eTable.Race).rows.Where(row => row.mode == eRaceMode.Normal && row.id < reached))
        {
            var won = new Fernhoof.Races.Race(row.id) { isReceive = row.id != gift };
            // Five counts on rank 1 make five first places in this race.
            for (int i = 0; i < 5; i++)
                won.findRankingAndCreate(1).incCount();
            career.raceList.Add(won);
        }

        // Set to 203 or 1505 after the list is filled, so that the last passed race is already
        // among the won ones.
        career.raceId = last;
        career.setPassed(last);
    }
}
