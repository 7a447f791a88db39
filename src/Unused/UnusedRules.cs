using Fernhoof.Start;

namespace Fernhoof.Unused;

/// <summary>Rules for requests that no screen sends.</summary>
public static class UnusedRules
{
    public static void addTo(RulesServer server)
    {
        server.add<ProtocolGetUINotification>(eProtocol.GetUINotification);
        server.add<ProtocolSetGameSettingValue>(eProtocol.SetGameSettingValue);
        server.add<ProtocolResetGameSettingValue>(eProtocol.ResetGameSettingValue);
        server.add<ProtocolGetHorse>(eProtocol.GetHorse);
        server.add<ProtocolSetHorsePrize>(eProtocol.SetHorsePrize);
        server.add<ProtocolGetSelectHorse>(eProtocol.GetSelectHorse);
        server.add<ProtocolMatingStatus>(eProtocol.MatingStatus);
        server.add<ProtocolGetMatingCoolTime>(eProtocol.GetMatingCoolTime);
        server.add<ProtocolEndMatingCoolTime>(eProtocol.EndMatingCoolTime);
        server.add<ProtocolGetFoalGrownUpCoolTime>(eProtocol.GetFoalGrownUpCoolTime);
        server.add<ProtocolGetMatingBornHorse>(eProtocol.GetMatingBornHorse);
        server.add<ProtocolSetMatingBornHorse>(eProtocol.SetMatingBornHorse);
        server.add<ProtocolSetCoolTime>(eProtocol.SetCoolTime);
        server.add<ProtocolFeedTheHorse>(eProtocol.FeedTheHorse);
        server.add<ProtocolStartTraining>(eProtocol.StartTraining);
        server.add<ProtocolCompleteTraining>(eProtocol.CompleteTraining);
        server.add<ProtocolGetTrainingCoolTime>(eProtocol.GetTrainingCoolTime);
        server.add<ProtocolDonePartTimeJob>(eProtocol.DonePartTimeJob);
        server.add<ProtocolEnablePotential>(eProtocol.SetPotentialEnable);
        server.add<ProtocolGetAllItemList>(eProtocol.GetAllItemList);
        server.add<ProtocolBuyFeed>(eProtocol.BuyFeed);
        server.add<ProtocolAddShopHorse>(eProtocol.AddShopHorse);
        server.add<ProtocolBuyFarm>(eProtocol.BuyFarm);
        server.add<ProtocolMoveFarm>(eProtocol.MoveFarm);
        server.add<ProtocolBetLeague>(eProtocol.BetLeague);
        server.add<ProtocolGetBetNumberLeague>(eProtocol.BetGetBetNumbertLeague);
        server.add<ProtocolSetInventory>(eProtocol.SetInventory);
    }
}
