using Fernhoof.Widgets;
using static Fernhoof.Client.AnswerSteps;

namespace Fernhoof.Client;

/// <summary>
/// The game's own server, and the box that tells the player of a refusal. Each topic adds the requests that several screens
/// make; a refused one has shown its box already.
/// </summary>
public class GameServer : LocalServer
{
    private DateTime m_day;

    /// <summary>The date has changed since the day was begun.</summary>
    public bool isNewDay => m_day != default && m_day != Clock.Current.Now.Date;

    public static GameServer getInstance() => getInstance<GameServer>()!;

    public void beginDay() => m_day = Clock.Current.Now.Date;

    public override string errorToText(int error) => StringHelper.get("common_has_error");

    public override void openErrorMsgBox(int error, string errorText)
    {
        GameSoundHelper.post(eSfxId.SF_Message_fail);
        if ((eProtocolError)error is eProtocolError.NotEnoughGold or eProtocolError.NotEnoughGem)
            GameUIHelper.orNull?.openCurrencyMsgBox(error);
        else
            showBox(StringHelper.get("common_error", error), errorText, null);
    }

    /// <summary>Shows or hides the layer that blocks the screen while a service answers.</summary>
    public void setWait(bool isWaiting, string text = "") => GameMsgHelper.post(isWaiting ? SetActiveSceneWaitMsg.lay(this, text) : SetActiveSceneWaitMsg.lift());

    /// <summary>Lets those topics know that count what the player does: his experience, and points of the season.</summary>
    public virtual void countDeed(C2S request, S2C answer)
    {
    }

    /// <summary>The countdown of something is over.</summary>
    public virtual void timeIsUp(LocalBaseItem item)
    {
    }

    /// <summary>Another second of it has gone by.</summary>
    public virtual void timePasses(LocalBaseItem item, eItemEvent itemEvent)
    {
    }

    public void requestGetGameSettingValue(GameSettingDB.eGameSetting valueType, Action<S2C_GetGameSettingValue> callback) =>
        requestCallback(new C2S_GetGameSettingValue { valueType = valueType }, callback);

    public void requestIncGameSettingValue(GameSettingDB.eGameSetting valueType) =>
        requestCallback<S2C_IncGameSettingValue>(new C2S_IncGameSettingValue { valueType = valueType }, null);

    protected override void endWait() => setWait(false);
}
