using Fernhoof.Client;
using Fernhoof.Horses;
using Fernhoof.Races;
using Fernhoof.Widgets;

namespace Fernhoof.Unused;

/// <summary>Who could ride the player's horse in a race: jockeys for hire, and the player himself. One of them is chosen.</summary>
public class UIRaceStartJockeyList : Component
{
    private const int MostForHire = 3;

    /// <summary>The rows come under it.</summary>
    public SceneObject m_listParent = null!;

    private readonly List<UIRaceStartJockey> m_jockeies = [];
    private Action<int>? m_hired;

    public IReadOnlyList<UIRaceStartJockey> jockeies => m_jockeies;

    /// <param name="hired">Told who is hired, 0 for the player himself; null where nobody asks.</param>
    /// <param name="raceId">The race.</param>
    /// <param name="myHorseUuid">The runner.</param>
    /// <param name="aiHorses">Its rivals.</param>
    public void initialize(Action<int>? hired, int raceId, string myHorseUuid, LocalAiHorses aiHorses)
    {
        m_hired = hired;
        if (ItemHelper.instance.findSelectHorseByUuid(myHorseUuid) is { } horse)
            initJockies(raceId, horse.stat, aiHorses);
    }

    public void hire(int jockeyId)
    {
        cancelHire();
        m_hired?.Invoke(jockeyId);
    }

    public void cancelHire() => m_jockeies.Find(static jockey => jockey.isHire)?.cancelHire();

    private void initJockies(int raceId, RaceHorseStat stat, LocalAiHorses aiHorses)
    {
        float field = 0f;
        foreach (LocalAiHorse rival in aiHorses.getHorseEnumerator())
            field += rival.stat.calcOdds();

        JockeyTable jockeys = GameTableHelper.instance.getTable<JockeyTable>(eTable.JockeyTable);
        foreach (JockeyRow jockey in jockeys.findJockeyRows(raceId).Take(MostForHire))
            addRow()?.setNpc(jockey, isUser: false, getOdds(stat + jockey.stat, field));
        addRow()?.setUser(null, StringHelper.get("league_player_name"), getOdds(stat, field));
    }

    /// <summary>Percent of the whole field.</summary>
    private static float getOdds(RaceHorseStat stat, float field)
    {
        float mine = stat.calcOdds();
        return mine + field > 0f ? mine / (mine + field) * 100f : 0f;
    }

    private UIRaceStartJockey? addRow()
    {
        if (GameResourceHelper.spawn<UIRaceStartJockey>(eResource.UIRaceStartJockey) is not { } row)
            return null;

        UIHelper.setParent(m_listParent, row, SetParentOption.notFullAndReset());
        m_jockeies.Add(row);
        row.initialize(this);
        return row;
    }
}
