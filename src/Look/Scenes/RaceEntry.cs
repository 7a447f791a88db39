using Engine.Scenes;

namespace Fernhoof.Look.Scenes;

/// <summary>
/// The way into a race. States: "far" has won many races, "poor" has no gold, "long" the longest names, and a number is a
/// country or a race.
/// </summary>
public static class RaceEntry
{
    private static int Number => LookOptions.Current.State.Split(',').Select(static word => int.TryParse(word, out int number) ? number : 0).Max();

    private static FarmHorseController Farm => FarmHorseController.getInstance();

    [SceneSource("window/map")]
    public static IEnumerable<SceneObject> Map() => FarmStage.Show(static () =>
    {
        Prepare();
        GameUIHelper.getInstance().openGameWindow<UIWindow>(new UIRaceCountryMapWindowData
        {
            resourceId = eResource.UIRaceCountryMapWindow,
            posLayer = eUIPos.MiddleTop,
            eContinent = eContinental.NorthAmerica,
            eCountrySelect = Number,
        });
    });

    [SceneSource("window/race-start")]
    public static IEnumerable<SceneObject> Start() => FarmStage.Show(static () =>
    {
        Prepare();
        Farm.requestRaceEnter(Math.Max(Number, 101), eRaceMode.Normal, eLeague.League1);
    });

    private static void Prepare()
    {
        Farm.raceRecord = GameServer.getInstance().getDB<RaceRankingRecordDB>(nameof(eDB.RaceRankingRecord)).raceRankingRecord.curRaceRecord;
        if (Stage.Has("poor"))
            ItemHelper.instance.getCurrencyItem(eCurrency.Gold)!.count = 0;
        if (Stage.Has("long"))
            ItemHelper.instance.getMyHorseAll()[0].name = "Thunderstorm";
        if (!Stage.Has("far") || Farm.raceRecord is not { } career)
            return;

        foreach (RaceRow row in GameTableHelper.instance.getTable<RaceTable>(eTable.Race).rows.Where(static row => row is { raceType: 1, id: < 304 }))
        {
            var won = new Fernhoof.Race(row.id) { isReceive = row.id < 204 };
            for (int i = 0; i < 5; i++)
                won.findRankingAndCreate(1).incCount();
            career.raceList.Add(won);
        }

        career.raceId = 203;
    }
}
