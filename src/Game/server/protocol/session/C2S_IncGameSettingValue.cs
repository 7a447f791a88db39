/*
 * Increments one game setting by key; the request has no step field, and the reply returns a value
 * as text.
 */
namespace Fernhoof;

public class C2S_IncGameSettingValue : C2S
{
    public GameSettingDB.eGameSetting valueType;

    public C2S_IncGameSettingValue() => m_pid = (int)eProtocol.IncGameSettingValue;
}

public class S2C_IncGameSettingValue : S2C
{
    public GameSettingDB.eGameSetting valueType;
    public string value = "";
}
