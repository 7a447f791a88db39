/*
 * Adds a block of request rules to a server. Each line ties a protocol value to the class that
 * handles it, and the lines do not depend on one another. GetCurrentHorse, GetFarmList,
 * GrownUpFoal and EndCoolTime, which code in this namespace also sends, are not among them.
 */
using Fernhoof.Start;

namespace Fernhoof.Unused;

/// <summary>Rules for requests that no screen sends.</summary>
public static class UnusedRules
{
    /// <summary>
    /// Changes the given server's rules and returns nothing. To add a request, give the handler
    /// class as the type and its protocol value as the argument; each value stands here once.
    /// </summary>
    public static void addTo(WholeServer server)
    {
        server.rules.add<ProtocolGetUINotification>(eProtocol.GetUINotification);
        server.rules.add<ProtocolSetGameSettingValue>(eProtocol.SetGameSettingValue);
        server.rules.add<ProtocolResetGameSettingValue>(eProtocol.ResetGameSettingValue);
        server.rules.add<ProtocolGetHorse>(eProtocol.GetHorse);
        server.rules.add<ProtocolSetHorsePrize>(eProtocol.SetHorsePrize);
        server.rules.add<ProtocolGetSelectHorse>(eProtocol.GetSelectHorse);
        server.rules.add<ProtocolMatingStatus>(eProtocol.MatingStatus);
        server.rules.add<ProtocolGetMatingCoolTime>(eProtocol.GetMatingCoolTime);
        server.rules.add<ProtocolEndMatingCoolTime>(eProtocol.EndMatingCoolTime);
        server.rules.add<ProtocolGetFoalGrownUpCoolTime>(eProtocol.GetFoalGrownUpCoolTime);
        server.rules.add<ProtocolGetMatingBornHorse>(eProtocol.GetMatingBornHorse);
        server.rules.add<ProtocolSetMatingBornHorse>(eProtocol.SetMatingBornHorse);
        server.rules.add<ProtocolSetCoolTime>(eProtocol.SetCoolTime);
        server.rules.add<ProtocolStartCure>(eProtocol.StartCure);
        server.rules.add<ProtocolEndCure>(eProtocol.EndCure);
        server.rules.add<ProtocolFeedTheHorse>(eProtocol.FeedTheHorse);
        server.rules.add<ProtocolStartTraining>(eProtocol.StartTraining);
        server.rules.add<ProtocolCompleteTraining>(eProtocol.CompleteTraining);
        server.rules.add<ProtocolGetTrainingCoolTime>(eProtocol.GetTrainingCoolTime);
        server.rules.add<ProtocolDonePartTimeJob>(eProtocol.DonePartTimeJob);
        // Class and protocol value are named differently here, so a search for one does not find
        // the other.
        server.rules.add<ProtocolEnablePotential>(eProtocol.SetPotentialEnable);
        server.rules.add<ProtocolGetAllItemList>(eProtocol.GetAllItemList);
        server.rules.add<ProtocolBuyFeed>(eProtocol.BuyFeed);
        server.rules.add<ProtocolAddShopHorse>(eProtocol.AddShopHorse);
        server.rules.add<ProtocolBuyFarm>(eProtocol.BuyFarm);
        server.rules.add<ProtocolMoveFarm>(eProtocol.MoveFarm);
        server.rules.add<ProtocolBetLeague>(eProtocol.BetLeague);
        // The value's spelling differs from the class name and has to be written as the enum has
        // it.
        server.rules.add<ProtocolGetBetNumberLeague>(eProtocol.BetGetBetNumbertLeague);
        server.rules.add<ProtocolSetInventory>(eProtocol.SetInventory);
    }
}
