/*
 * Stores a game setting under its type, passing the value on as the request gives it.
 */
namespace Fernhoof;

public class ProtocolSetGameSettingValue : GameProtocol<C2S_SetGameSettingValue, S2C_SetGameSettingValue>
{
    protected override S2C_SetGameSettingValue answer(C2S_SetGameSettingValue request)
    {
        getDB<GameSettingDB>(eDB.GameSetting).setValue(request.valueType, request.value);
        return new S2C_SetGameSettingValue();
    }
}
