/*
 * Writes one game setting as text; a value left unset is an empty string, not null.
 */
namespace Fernhoof;

public class C2S_SetGameSettingValue : C2S
{
    public GameSettingDB.eGameSetting valueType;
    public string value = "";

    public C2S_SetGameSettingValue() => m_pid = (int)eProtocol.SetGameSettingValue;
}

public class S2C_SetGameSettingValue : S2C;
