/*
 * Lists the races of one tournament, one row for each id that the race table returns, in the
 * table's order. Each row gets the race id and the controller's race record, from which it works
 * out whether it is closed.
 */
using Fernhoof.Client;
using Fernhoof.Widgets;

namespace Fernhoof.Races;

public class UIRaceTrackLengthScrollView : UIScrollView
{
    public override void initialize(BaseData? baseData)
    {
        base.initialize(baseData);
        if (baseData is Data country)
            initItems(country.tournamentId);
    }

    public void initItems(int tournamentId)
    {
        // Comes before the loop, ahead of the new rows.
        Dispose(true);
        foreach (int raceId in GameTableHelper.instance.getTable<RaceTable>(eTable.Race).getRowsByTournamant(tournamentId))
        {
            addItem<UIRaceTrackLengthScrollItem>(new UIRaceTrackLengthScrollItem.Data
            {
                raceId = raceId,
                localRaceRankingRecord = FarmHorseController.getInstance().raceRecord,
            });
        }
    }

    public sealed class Data : BaseData
    {
        public int tournamentId;
    }
}
