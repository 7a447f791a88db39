/*
 * Checks numbers by the name of their column, without knowing the table they stand in. For each
 * column Check picks at most one range and one target table, then tests every number that Numbers
 * finds in its cells. Ids are looked up in GameTableHelper.instance and not in the sources, so the
 * tables must be loaded there before.
 */
using System.Globalization;
using System.Text.RegularExpressions;
using Fernhoof.Base;

namespace Fernhoof.Content.Tables.Rules;

/// <summary>
/// What the name of a column promises of every number in it: a least and a most value for amounts, and the table in which an
/// id is found. The first line that fits a name counts.
/// </summary>
internal static class ColumnRules
{
    private const double Week = 7 * 24 * 60 * 60;

    /// <summary>
    /// The order decides. The first line frees types and ids, so that a name like priceType is not
    /// held to the range of a price. A name with both price and gem in it takes the price range up
    /// to 1,000,000, as that line comes earlier.
    /// </summary>
    private static readonly (Regex Name, double Least, double Most)[] s_amounts =
    [
        (Names("type|id$|ids$|Renew|^isActive"), double.MinValue, double.MaxValue),
        (Names("percent|percentage|probability|rate$|^miss$|^good$|^perfect$"), 0, 100),
        (Names("price|cost|gold|fee|buyValue|currencyValue"), 0, 1_000_000),
        (Names("cash|gem"), 0, 10_000),
        (Names("exp$|exps$"), 0, 100_000),
        (Names("time$"), 0, Week),
        (Names("level"), 0, 100),
        (Names("grade"), 0, 100),
        (Names("^(max)?(speed|accel|gallop|endurance|balance)(_min|_max)?$"), 0, 200),
        (Names("condition(max|min)?$"), 0, 100),
        (Names("count"), 0, 1_000_000),
    ];

    /// <summary>
    /// The default value of eTable stands for no reference here, so it cannot be used as a target.
    /// </summary>
    private static readonly (Regex Name, eTable Table)[] s_references =
    [
        (Names("^(big)?icon(Sprite)?Id$|sprite(icon)?Id$|^resourceId$|^textureId$|^materialId$|^jockeyId$|^shot.$|^(injury|stamina)Icon$"), eTable.Resource),
        (Names("^(horseAnimationIds|animationId)$"), eTable.HorseAnimation),
        (Names("^rewardBox_Id.?$"), eTable.ItemBox),
    ];

    public static void Check(TableCheck check)
    {
        foreach ((eTable table, TableSource source) in check.Sources)
        {
            for (int column = 0; column < source.Header.Count; column++)
            {
                string name = source.Header[column];
                // A name that fits no line gets the whole range of double, which lets its numbers
                // pass.
                var (_, least, most) = s_amounts.FirstOrDefault(rule => rule.Name.IsMatch(name), (default!, double.MinValue, double.MaxValue));
                eTable target = s_references.FirstOrDefault(rule => rule.Name.IsMatch(name)).Table;
                foreach (SourceRow row in source.Rows)
                {
                    foreach (double number in Numbers(row, column))
                    {
                        if (number < least || number > most)
                            check.Report(row, column, FormattableString.Invariant($"{name} {number} is not between {least} and {most}."));
                        // Numbers of 0 or below are not looked up, so 0 can stand for no
                        // reference.
                        if (target != default && number > 0 && !GameTableHelper.instance.existRow((int)target, (int)number))
                            check.Report(row, column, FormattableString.Invariant($"{name} {number} is not in the {target} table."));
                    }
                }
            }
        }
    }

    private static IEnumerable<double> Numbers(SourceRow row, int column)
    {
        if (column >= row.Cells.Count)
            yield break;
        // A cell may hold a list: 3,x,7 gives 3 and 7, and the part that is no number is left out.
        foreach (string part in row.Cells[column].Split(','))
        {
            if (double.TryParse(part, CultureInfo.InvariantCulture, out double number))
                yield return number;
        }
    }

    private static Regex Names(string pattern) => new(pattern, RegexOptions.IgnoreCase | RegexOptions.CultureInvariant);
}
