/*
 * Fills the view with one tile for each active country, in the order that getSortIds gives.
 * initialize runs the base first and then initItems, which clears before it adds.
 */
using Fernhoof.Client;
using Fernhoof.Missions;
using Fernhoof.Widgets;

namespace Fernhoof.Races;

/// <summary>The countries in their order.</summary>
public class UIRaceTournamentScrollView : UIScrollView
{
    public override void initialize(BaseData? baseData)
    {
        base.initialize(baseData);
        initItems();
    }

    public void initItems()
    {
        // Has to come first, because initSingleItems only adds: without it a second call would go
        // on from the tiles of the first.
        Dispose(true);
        initSingleItems();
    }

    /// <summary>A country that is still to come has no races yet.</summary>
    public void initSingleItems()
    {
        // Asked before the loop, so one request serves all tiles of a fill.
        int userLevel = requestGetUserLevel();
        var countries = GameTableHelper.instance.getTable<TournamentTable>(eTable.Tournament);
        foreach (int id in countries.getSortIds().Where(id => countries.getRow<TournamentRow>(id) is { active: true }))
        {
            addItem<UIRaceTournamentSingleScrollItem>(new UIRaceTournamentSingleScrollItem.Data
            {
                tournamentId = id,
                userLevel = userLevel,
            });
        }
    }

    /// <summary>0 when it is not known.</summary>
    public int requestGetUserLevel() =>
        GameServer.getInstance().request<S2C_GetUserLevel>(new C2S_GetUserLevel()) is { isSuccess: true } answer ? answer.nowUserLevel.level : 0;
}
