/*
 * Resets one game setting by key; the reply adds no value to read back.
 */
namespace Fernhoof;

public class C2S_ResetGameSettingValue : C2S
{
    public GameSettingDB.eGameSetting valueType;

    public C2S_ResetGameSettingValue() => m_pid = (int)eProtocol.ResetGameSettingValue;
}

public class S2C_ResetGameSettingValue : S2C;
