/*
 * Increments a game setting, then reads it back, so the answer holds the new value, or an empty
 * string if there is none.
 */
namespace Fernhoof;

public class ProtocolIncGameSettingValue : GameProtocol<C2S_IncGameSettingValue, S2C_IncGameSettingValue>
{
    protected override S2C_IncGameSettingValue answer(C2S_IncGameSettingValue request)
    {
        var settingDB = getDB<GameSettingDB>(eDB.GameSetting);
        settingDB.incValue(request.valueType);
        return new S2C_IncGameSettingValue
        {
            valueType = request.valueType,
            value = settingDB.getValue(request.valueType) ?? "",
        };
    }
}
