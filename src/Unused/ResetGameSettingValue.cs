/*
 * Resets one game setting, chosen by valueType, through GameSettingDB.resetValue. It works on the
 * same database as ProtocolSetGameSettingValue, and its answer carries no value.
 */
namespace Fernhoof.Unused;

public class C2S_ResetGameSettingValue : C2S
{
    public GameSettingDB.eGameSetting valueType;

    public C2S_ResetGameSettingValue() => m_pid = (int)eProtocol.ResetGameSettingValue;
}

public class S2C_ResetGameSettingValue : S2C;

public class ProtocolResetGameSettingValue : GameProtocol<C2S_ResetGameSettingValue, S2C_ResetGameSettingValue>
{
    protected override S2C_ResetGameSettingValue answer(C2S_ResetGameSettingValue request)
    {
        getDB<GameSettingDB>(eDB.GameSetting).resetValue(request.valueType);
        return new S2C_ResetGameSettingValue();
    }
}
