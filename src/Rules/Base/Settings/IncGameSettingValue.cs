/*
 * Raises one game setting counter by one and answers with its new value as text.
 */
namespace Fernhoof.Base;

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

public class ProtocolIncGameSettingValue : GameProtocol<C2S_IncGameSettingValue, S2C_IncGameSettingValue>
{
    protected override S2C_IncGameSettingValue answer(C2S_IncGameSettingValue request)
    {
        var settingDB = getDB<GameSettingDB>(eDB.GameSetting);
        // Comes before the read, so a count of 2 is answered as "3"; a type without a counter
        // stays untouched and is answered with an empty text.
        settingDB.incValue(request.valueType);
        return new S2C_IncGameSettingValue
        {
            valueType = request.valueType,
            value = settingDB.getValue(request.valueType) ?? "",
        };
    }
}
