/*
 * Resets one game setting through GameSettingDB; the answer does not carry the resulting value.
 */
namespace Fernhoof;

public class ProtocolResetGameSettingValue : GameProtocol<C2S_ResetGameSettingValue, S2C_ResetGameSettingValue>
{
    protected override S2C_ResetGameSettingValue answer(C2S_ResetGameSettingValue request)
    {
        getDB<GameSettingDB>(eDB.GameSetting).resetValue(request.valueType);
        return new S2C_ResetGameSettingValue();
    }
}
