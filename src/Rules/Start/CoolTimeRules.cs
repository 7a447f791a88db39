using Fernhoof.Breeding;
using Fernhoof.Care;
using Fernhoof.Farm;
using Fernhoof.Items;
using Fernhoof.Leagues;
using Fernhoof.Races;
using Fernhoof.Shop;
using Fernhoof.Training;

namespace Fernhoof.Start;

/// <summary>
/// Which rule answers when something that takes time starts, ends or is skipped. The first that fits does, so the one for
/// all that is left of a horse comes after those of the topics.
/// </summary>
public static class CoolTimeRules
{
    public static IReadOnlyList<CoolTimeRule> all { get; } =
    [
        new TrainingCoolTime(),
        new TrainingDoneCoolTime(),
        new PregnancyCoolTime(),
        new GrowUpCoolTime(),
        new RentCoolTime(),
        new CureCoolTime(),
        new ConditionCoolTime(),
        new OtherHorseCoolTime(),
        new IncomeCoolTime(),
        new BoxCoolTime(),
        new BundleCoolTime(),
        new SpinCoolTime(),
        new LeagueTicketCoolTime(),
        new LeagueCoolTime(),
    ];
}
