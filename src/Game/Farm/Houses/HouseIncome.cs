/*
 * Adds calcIncome to GameHelper as a static call and leaves the sum itself to IncomeRules.
 */
using Fernhoof.Client;

namespace Fernhoof.Farm;

/// <summary>What a building earns.</summary>
public static class HouseIncome
{
    extension(GameHelper)
    {
        public static int calcIncome(int userLevel, int buildingKind, int buildingLevel) =>
            IncomeRules.calcIncome(userLevel, buildingKind, buildingLevel);
    }
}
