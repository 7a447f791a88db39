/*
 * Works out each runner's share of the chances and shows the field as a column of rows. initialize
 * first spawns the rows and then calls refreshHorse, which can later be called alone when the
 * horse or its gear changes. A refresh builds new data for the player's horse and the AI horses,
 * turns strengths into odds, sorts by them and hands the result to the rows. Refreshing does not
 * spawn rows, so initialize has to come first.
 */
namespace Fernhoof;

/// <summary>The field of a race with everybody's chances, the favourite first.</summary>
public class UIRaceStartHorseList : Component
{
    /// <summary>The rows come under it.</summary>
    public SceneObject m_listParent = null!;

    private readonly List<UIRaceStartHorse> m_horses = [];
    private List<UIRaceStartHorse.Data> m_horseDatas = [];

    /// <summary>In the order in which they are shown.</summary>
    public IReadOnlyList<UIRaceStartHorse.Data> getHorseData() => m_horseDatas;

    public void initialize(string myHorseUuid, LocalAiHorses aiHorses, List<LocalBaseItem> equips, float trackBonus, int raceId)
    {
        // One row more than there are AI horses, for the player's own.
        loadHorsePrefabs(aiHorses.horseCount + 1);
        refreshHorse(myHorseUuid, aiHorses, equips, trackBonus, raceId);
    }

    /// <summary>The player's runner, or what it wears, has changed.</summary>
    public void refreshHorse(string myHorseUuid, LocalAiHorses aiHorses, List<LocalBaseItem> equips, float trackBonus, int raceId)
    {
        // With an unknown uuid the earlier field and its rows stay as they are.
        if (ItemHelper.instance.findSelectHorseByUuid(myHorseUuid) is not { } mine)
            return;

        List<UIRaceStartHorse.Data> field =
        [
            new() { isMyHorse = true, stat = mine.stat, name = mine.name, potenSlot = mine.potenSlot },
            .. Enumerable.Range(0, aiHorses.horseCount).Select(index => describe(aiHorses.getHorse(index)!, index + 1)),
        ];
        // The penalty flag is passed by reference, so this step can change the data as well as
        // read it; it has to run before the rows are filled.
        calcOdds(field, horse => horse.isMyHorse
            ? horse.stat.calcOddsWithEffect(equips, trackBonus, horse.potenSlot, raceId, myHorseUuid, ref horse.isConditionPenalty, eRaceMode.Normal)
            : horse.stat.calcOdds());
        // The sort is stable: with equal odds the player's horse, first in the field, stays ahead,
        // and the AI horses keep their order.
        m_horseDatas = [.. field.OrderByDescending(static horse => horse.odds)];
        show();
    }

    /// <summary>From 0; 0 also when none of them is the player's.</summary>
    public int getMyHorseRank() => Math.Max(0, m_horseDatas.FindIndex(static horse => horse.isMyHorse));

    /// <summary>Shares of the whole. A field of which nothing is known has equal chances.</summary>
    internal static void calcOdds(List<UIRaceStartHorse.Data> field, Func<UIRaceStartHorse.Data, float> getStrength)
    {
        // A negative strength counts as 0, so no share drops below 0: 3, 1 and -2 become 75, 25
        // and 0.
        float[] strengths = [.. field.Select(horse => MathF.Max(0f, getStrength(horse)))];
        float sum = strengths.Sum();
        // A sum of 0 would mean dividing by zero; four such runners get 25 each instead.
        for (int i = 0; i < field.Count; i++)
            field[i].odds = sum > 0f ? strengths[i] / sum * 100f : 100f / field.Count;
    }

    private static UIRaceStartHorse.Data describe(LocalAiHorse horse, int number) => new()
    {
        stat = horse.stat,
        name = GameTableHelper.instance.getRow<HorseNamePoolRow>(eTable.HorseNamePoolTable, horse.namePoolId)?.name ?? "",
        horseNumber = number,
    };

    private void loadHorsePrefabs(int count)
    {
        // Rows are kept and only the missing ones are spawned. A failed spawn ends the loop, since
        // trying again could go on forever.
        while (m_horses.Count < count && GameResourceHelper.spawn<UIRaceStartHorse>(eResource.UIRaceStartHorse) is { } row)
        {
            UIHelper.setParent(m_listParent, row, SetParentOption.notFullAndReset());
            m_horses.Add(row);
        }
    }

    private void show()
    {
        // Goes by the rows, not the data: spare rows are hidden, and runners beyond the last row
        // are not shown.
        for (int i = 0; i < m_horses.Count; i++)
        {
            m_horses[i].Owner.SetActive(i < m_horseDatas.Count);
            if (i >= m_horseDatas.Count)
                continue;

            m_horses[i].set(m_horseDatas[i]);
        }
    }
}
