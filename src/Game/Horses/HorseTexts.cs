using Fernhoof.Widgets;

namespace Fernhoof.Horses;

/// <summary>How horses are spoken of.</summary>
public static class HorseTexts
{
    extension(StringHelper)
    {
        public static string getHorseKindName(int kindId)
        {
            if (Logx.isActive)
                Logx.assert(kindId > 0, "Invalid kind id {0}", kindId);
            return GameTableHelper.instance.getRow<HorseKindRow>(eTable.HorseKind, kindId) is { } row ? StringHelper.get(row.nameId) : "";
        }

        /// <summary>The sum of its abilities, and what training can make of it as long as that is more.</summary>
        public static string toAbilitySum(LocalMyHorse horse)
        {
            (int sum, int most) = (HorseStats.getCurrent(horse).totalStat, HorseStats.getCeiling(horse).totalStat);
            return sum < most ? FormattableString.Invariant($"{sum}/{most}") : FormattableString.Invariant($"{sum}");
        }
    }
}
