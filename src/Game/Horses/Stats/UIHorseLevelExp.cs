/*
 * Shows a horse's level and experience, at once or as an animation through a list of steps. The
 * maximum comes from the HorseLevel table in set, is 100 in setCommon and is given by the caller
 * in setDirect.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Horses;

/// <summary>The level of a horse.</summary>
public class UIHorseLevelExp : UILevelExp
{
    private const long CommonMaxExp = 100;

    public override string levelToString(int level) => FormattableString.Invariant($"{level}");

    public Data getLastData(LevelExp levelExp) => getLastData(levelExp, getMaxExp(levelExp.level));

    public void set(LevelExp levelExp, bool isImmediately, Action? callback = null)
    {
        if (isImmediately)
        {
            setImmediately(levelExp, getMaxExp(levelExp.level));
            return;
        }

        Data cur = getCurData();
        List<Data> steps = [cur];
        // Adds a step at the full maximum for each level passed through: from 3 to 6 these are 4
        // and 5. Within one level there are none.
        for (int level = cur.levelExp.level + 1; level < levelExp.level; level++)
            steps.Add(getMediumData(new LevelExp(level, getMaxExp(level))));
        steps.Add(getLastData(levelExp));
        setAnimation(steps, callback);
    }

    /// <summary>On a bar that counts to 100.</summary>
    public void setCommon(LevelExp levelExp, bool isImmediately, Action? callback = null)
    {
        if (isImmediately)
            setImmediately(levelExp, CommonMaxExp);
        else
            setAnimation([getCurData(), getMediumData(new LevelExp(1, CommonMaxExp)), getLastData(levelExp)], callback);
    }

    public void setDirect(LevelExp curExp, LevelExp lastExp, int max, Action? callback = null) =>
        setAnimation([new Data(curExp, max), new Data(lastExp, max)], callback);

    /// <summary>
    /// A level without a row has the maximum 0.
    /// </summary>
    private static long getMaxExp(int level) => GameTableHelper.instance.getRow<HorseLevelRow>(eTable.HorseLevel, level)?.maxExp ?? 0;
}
