/*
 * Reads one game setting by its key; the value comes back as a string, so numbers need parsing.
 */
namespace Fernhoof;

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
