/*
 * Fills the ability bars and the optional total from a horse's records, for a horse of the player,
 * for a runner of the field, or one bar at a time. The two whole-horse entries choose which record
 * goes to which layer, then run the same order: maxima, total layer, middle layer, front value,
 * total text. The front value must come last because its texts use what was set before. Bars are
 * found by the number of their ability, and one that is absent is skipped.
 */
using Fernhoof.Client;
using Fernhoof.Races;
using Fernhoof.Widgets;

namespace Fernhoof.Horses;

/// <summary>The five abilities of a horse as layered bars, and their total.</summary>
public class UIBarManager : Component
{
    public Label? m_txtTotal;

    /// <summary>In the order of <see cref="RaceHorseStat.Abilities"/>.</summary>
    public UICommonExp[] m_slideStat = [];

    /// <summary>A horse out of form shows less.</summary>
    public bool m_isCheckCondition;

    /// <summary>Shows one of the player's horses.</summary>
    /// <param name="horseUuid">Unknown: nothing changes.</param>
    /// <param name="viewType">What to tell about it.</param>
    /// <param name="raceId">The race whose handicaps count; 0 for none.</param>
    /// <param name="itemId">Equipment to try on; 0 for none.</param>
    /// <param name="equipList">Ids of what is worn.</param>
    public void SetValueAll(string horseUuid, eStatViewType viewType, int raceId, int itemId, IReadOnlyList<int>? equipList)
    {
        // Without the scale no bar could be measured, so a missing scale stops here just as an
        // unknown horse does.
        if (GameTableHelper.instance.findAbilityScale() is not { } scale || ItemHelper.instance.findSelectHorseByUuid(horseUuid) is not { } horse)
            return;

        RaceHorseStat cur = HorseStats.getCurrent(horse);
        switch (viewType)
        {
            // The total layer reaches to the ceiling, while middle and front both stand at the
            // current value. The number counts only what the horse has now.
            case eStatViewType.NoItem:
                RaceHorseStat ceiling = HorseStats.getCeiling(horse);
                setMaxValue(horse.statSave, cur, ceiling, scale, null);
                setTotalImmediately(ceiling, scale);
                setMidImmediately(cur, scale);
                setImmediately(cur);
                setTotal(cur.totalStat);
                break;
            // The front stays at the current value and the middle goes to the dressed one, so the
            // gap between them is what the equipment changes. The total counts the dressed value,
            // and the null record puts the total layer at 0.
            case eStatViewType.CurItem:
                Dictionary<eBuff, float> worn = findBuffs(itemId, equipList, eRaceMode.Normal);
                RaceHorseStat dressed = checkCondition(RunnerAbilities.addBuffs(cur, worn));
                setMaxValue(null, cur, dressed, scale, worn);
                setTotalImmediately(null, scale);
                setMidImmediately(dressed, scale);
                setImmediately(cur);
                setTotal(dressed.totalStat);
                break;
            case eStatViewType.Separate:
                showInRace(horse, scale, raceId, findBuffs(itemId, equipList, eRaceMode.Normal));
                break;
        }
    }

    /// <summary>Shows a runner of the present field; the one that the player bets on with what helps it.</summary>
    public void SetValueAllAi(string horseUuid, eStatViewType viewType, bool isMyHorse)
    {
        // Accepts only the Ai view; with another view or an unknown runner the bars keep what they
        // showed.
        if (viewType != eStatViewType.Ai
            || GameTableHelper.instance.findAbilityScale() is not { } scale
            || FarmHorseController.getInstance().findSelectAiHorseByUuid(horseUuid) is not { } runner)
        {
            return;
        }

        RaceHorseStat cur = runner.stat.copy();
        // For a rival this stays the same record as cur, so front and middle end at one height.
        // Only the player's pick gets the Spin buffs, which move the front away from the middle.
        RaceHorseStat shown = cur;
        Dictionary<eBuff, float>? buffs = null;
        if (isMyHorse)
        {
            buffs = findBuffs(0, null, eRaceMode.Spin);
            shown = RunnerAbilities.addBuffs(cur, buffs);
        }

        setMaxValue(cur, cur, shown, scale, buffs);
        setTotalImmediately(cur, scale);
        setMidImmediately(cur, scale);
        setImmediately(shown);
        setTotal((int)shown.totalAiStat);
    }

    /// <summary>Sets one bar: how far it reaches, and how far it may.</summary>
    public void SetValue(eTraining stat, float statValue, float maxValue, float baseValue)
    {
        if (findBar(stat) is not { } bar)
            return;

        // Fractions are cut off, so 87.9 is shown as 87. The base value is both the scale of the
        // total layer and the maximum of the bar.
        bar.setTotalImmediately((int)maxValue, (int)baseValue);
        bar.setMaxValue((int)baseValue);
        bar.setImmediately((int)statValue);
    }

    private void showInRace(LocalMyHorse horse, RaceHorseStat scale, int raceId, Dictionary<eBuff, float> buffs)
    {
        // With raceId 0 or an unknown race this is null: the horse's current stats are used and no
        // weight is added.
        RaceRow? race = raceId > 0 ? GameTableHelper.instance.getRow<RaceRow>(eTable.Race, raceId) : null;
        RaceHorseStat cur = race is null ? HorseStats.getCurrent(horse) : GameHorseHelper.instance.calcMyHorseBasicStat(horse, race);
        RaceHorseStat free = RunnerAbilities.addBuffs(cur, buffs);
        RaceHorseStat real = race is null
            ? free
            : RunnerAbilities.addWeight(free, race.racePenaltyId, GameServer.getInstance().requestGetPenaltyPoint(horse.uuid, raceId));
        // Tiring comes after buffs and weight, so the loss measured below against the buffed but
        // unburdened record includes poor form as well.
        real = checkCondition(real);
        setMaxValue(null, cur, real, scale, buffs);
        setTotalImmediately(null, scale);
        setMidImmediately(null, scale);
        foreach (eTraining stat in RaceHorseStat.Abilities)
        {
            float whole = free.getStat(stat);
            // The share lost, in percent: 200 free and 150 real give 25. With a buff of 0.1 on
            // that stat the bar gets 25 - 10 = 15. A stat of 0 counts as no loss, which avoids
            // dividing by zero.
            float loss = whole > 0f ? (1f - (real.getStat(stat) / whole)) * 100f : 0f;
            if (loss != 0f)
                findBar(stat)?.setImmediatelyAddEffect(loss - findPercent(buffs, stat), real.getStat(stat));
        }

        setImmediately(real);
        setTotal(real.totalStat);
    }

    private void setMaxValue(RaceHorseStat? first, RaceHorseStat cur, RaceHorseStat train, RaceHorseStat max, Dictionary<eBuff, float>? buffs) =>
        forEach((bar, stat) => bar.setMaxValue(
            parseStat(first, stat), parseStat(cur, stat), parseStat(train, stat), parseStat(max, stat), findPercent(buffs, stat)));

    private void setTotalImmediately(RaceHorseStat? value, RaceHorseStat max) =>
        forEach((bar, stat) => bar.setTotalImmediately(parseStat(value, stat), parseStat(max, stat)));

    private void setMidImmediately(RaceHorseStat? value, RaceHorseStat max) =>
        forEach((bar, stat) => bar.setMidImmediately(parseStat(value, stat), parseStat(max, stat)));

    /// <summary>Last of all: the texts are made of what was set before.</summary>
    private void setImmediately(RaceHorseStat value) =>
        forEach((bar, stat) => bar.setImmediately(MathF.Max(0f, parseStat(value, stat))));

    private void setTotal(int total)
    {
        if (m_txtTotal is not null)
            m_txtTotal.Text = StringHelper.getCommaInt(total);
    }

    private void forEach(Action<UICommonExp, eTraining> set)
    {
        foreach (eTraining stat in RaceHorseStat.Abilities)
        {
            if (findBar(stat) is { } bar)
                set(bar, stat);
        }
    }

    /// <summary>
    /// Ability numbers start at 1 and the array at 0, so ability 1 takes bar 0. A number outside
    /// the array gives null, not an exception.
    /// </summary>
    private UICommonExp? findBar(eTraining stat) => m_slideStat.ElementAtOrDefault((int)stat - 1);

    private RaceHorseStat checkCondition(RaceHorseStat stat) => m_isCheckCondition ? RunnerAbilities.tire(stat) : stat;

    /// <summary>
    /// A null record reads as 0, which is how callers leave a layer empty.
    /// </summary>
    private static float parseStat(RaceHorseStat? record, eTraining stat) => record?.getStat(stat) ?? 0f;

    /// <summary>
    /// Buffs are kept as fractions and shown as percent: 0.15 becomes 15, and no buff gives 0.
    /// </summary>
    private static float findPercent(Dictionary<eBuff, float>? buffs, eTraining stat) => (buffs?.GetValueOrDefault(stat.statusBuff) ?? 0f) * 100f;

    /// <summary>
    /// Never null, so callers can pass the result on without a check.
    /// </summary>
    private static Dictionary<eBuff, float> findBuffs(int itemId, IReadOnlyList<int>? equipList, eRaceMode mode) =>
        FarmHorseController.getInstance().getBuffList(itemId, equipList, null, mode) ?? [];
}
