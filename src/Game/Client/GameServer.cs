using Fernhoof.Leagues;
using Fernhoof.Online;
using Fernhoof.Services;
using Fernhoof.Start;
using Fernhoof.Widgets;

namespace Fernhoof.Client;

/// <summary>The game's own server: the rules, the requests that pass on to the league service, and the box that tells the player of a refusal.</summary>
public partial class GameServer : RulesServer
{
    public static GameServer getInstance() => getInstance<GameServer>()!;

    public override void initProtocols()
    {
        base.initProtocols();
        GameEvents.reached = FirebaseAnalytics.logIdEvent;
        GameEvents.born = FirebaseAnalytics.logBirthCategoryEvent;
        LeagueService.current = new OnlineLeagueService();
        add<ProtocolSetInventoryIndi>(eProtocol.SetInventoryIndi);
        add<ProtocolGetLeaderBoard>(eProtocol.GetLeaderBoard);
        add<ProtocolGetLeagueOpen>(eProtocol.GetLeagueOpen);
        add<ProtocolLeagueLogin>(eProtocol.LeagueLogin);
        add<ProtocolChangeProfile>(eProtocol.ChangeProfile);
        add<ProtocolGetLeagueTime>(eProtocol.GetLeagueTime);
        add<ProtocolGetPresent>(eProtocol.GetPresent);

        if (Logx.isActive)
            Logx.trace("Requests without a handler: {0}", string.Join(", ", getUnhandled()));
    }

    public override string errorToText(int error) => StringHelper.get("common_has_error");

    public override void openErrorMsgBox(int error, string errorText)
    {
        GameSoundHelper.post(eSfxId.SF_Message_fail);
        if ((eProtocolError)error is eProtocolError.NotEnoughGold or eProtocolError.NotEnoughGem)
            Receivers.tell<IServerScreen>(screen => screen.openCurrencyMsgBox(error));
        else
            showBox(StringHelper.get("common_error", error), errorText, null);
    }

    /// <summary>Shows or hides the layer that blocks the screen while a service answers.</summary>
    public void setWait(bool isWaiting, string text = "") => GameMsgHelper.post(new SetActiveSceneWaitMsg(isWaiting, text));

    protected override void endWait() => setWait(false);

    private static void showBox(string title, string body, Action? okCallback) =>
        Receivers.tell<IServerScreen>(screen => screen.openCenterMsgBox(title, body, okCallback));
}
