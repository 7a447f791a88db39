using Fernhoof.Breeding;
using Fernhoof.Care;
using Fernhoof.Farm;
using Fernhoof.Horses;
using Fernhoof.Items;
using Fernhoof.Jobs;
using Fernhoof.Missions;
using Fernhoof.Rewards;
using Fernhoof.Season;
using Fernhoof.Shop;

namespace Fernhoof.Simulation;

/// <summary>
/// How long things on the farm take somebody who knows where they are: the way there, a second for each click, and what the
/// windows show. The common ones were measured in the game's window, the rare ones are estimates.
/// </summary>
public static class DayPace
{
    public const double Training = 20;
    public const double Lending = 5;

    private static readonly Dictionary<Type, double> Seconds = new()
    {
        [typeof(C2S_Mating)] = 25,
        [typeof(C2S_GrownUpFoal)] = 15,
        [typeof(C2S_BuyHorse)] = 12,
        [typeof(C2S_SellHorse)] = 12,
        [typeof(C2S_SetHorseStatus)] = 5,
        [typeof(C2S_SetPotentialAwake)] = 10,
        [typeof(C2S_UseItem)] = 2,
        [typeof(C2S_UseGrowthItem)] = 2,
        [typeof(C2S_GetBoxItem)] = 9,
        [typeof(C2S_UpgradeEquipItem)] = 6,
        [typeof(C2S_UpgradeItem)] = 8,
        [typeof(C2S_AddBuildingSlot)] = 5,
        [typeof(C2S_CompleteMainMission)] = 4,
        [typeof(C2S_ReceiveDailyMissionReward)] = 4,
        [typeof(C2S_ReceiveLoginReward)] = 4,
        [typeof(C2S_ReceiveCrownRewardItem)] = 5,
        [typeof(C2S_ReceiveSeasonPassReward)] = 3,
        [typeof(C2S_BuySeasonPassPoint)] = 5,
        [typeof(C2S_ReceivePartTimeJobReward)] = 60,
    };

    public static double find(C2S request) => Seconds.GetValueOrDefault(request.GetType());
}
