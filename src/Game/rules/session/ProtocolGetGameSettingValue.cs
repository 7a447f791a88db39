/*
 * Reads one game setting as text; a setting without a value comes back as an empty string.
 */
namespace Fernhoof;

public class ProtocolGetGameSettingValue : GameProtocol<C2S_GetGameSettingValue, S2C_GetGameSettingValue>
{
    protected override S2C_GetGameSettingValue answer(C2S_GetGameSettingValue request) => new()
    {
        valueType = request.valueType,
        value = getDB<GameSettingDB>(eDB.GameSetting).getValue(request.valueType) ?? "",
    };
}
