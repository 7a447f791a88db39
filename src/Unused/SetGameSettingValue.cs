/*
 * Stores one game setting, chosen by valueType. The value travels as text for each kind of setting
 * and is passed on unparsed, so its reading is left to GameSettingDB.
 */
namespace Fernhoof.Unused;

public class C2S_SetGameSettingValue : C2S
{
    public GameSettingDB.eGameSetting valueType;
    public string value = "";

    public C2S_SetGameSettingValue() => m_pid = (int)eProtocol.SetGameSettingValue;
}

public class S2C_SetGameSettingValue : S2C;

public class ProtocolSetGameSettingValue : GameProtocol<C2S_SetGameSettingValue, S2C_SetGameSettingValue>
{
    protected override S2C_SetGameSettingValue answer(C2S_SetGameSettingValue request)
    {
        getDB<GameSettingDB>(eDB.GameSetting).setValue(request.valueType, request.value);
        return new S2C_SetGameSettingValue();
    }
}
