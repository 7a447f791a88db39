/*
 * Answers a request for one game setting with its current value as text, without changing it.
 */
namespace Fernhoof.Base;

public class C2S_GetGameSettingValue : C2S
{
    public GameSettingDB.eGameSetting valueType;

    public C2S_GetGameSettingValue() => m_pid = (int)eProtocol.GetGameSettingValue;
}

public class S2C_GetGameSettingValue : S2C
{
    public GameSettingDB.eGameSetting valueType;
    public string value = "";
}

public class ProtocolGetGameSettingValue : GameProtocol<C2S_GetGameSettingValue, S2C_GetGameSettingValue>
{
    /// <summary>
    /// Repeats the requested type beside the value; a type without a counter gives an empty text,
    /// not null.
    /// </summary>
    protected override S2C_GetGameSettingValue answer(C2S_GetGameSettingValue request) => new()
    {
        valueType = request.valueType,
        value = getDB<GameSettingDB>(eDB.GameSetting).getValue(request.valueType) ?? "",
    };
}
