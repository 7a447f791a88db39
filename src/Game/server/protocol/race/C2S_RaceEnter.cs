/*
 * Enters a race by id and mode; the reply holds the AI horses, a horse uuid and the mode.
 */
namespace Fernhoof;

public class C2S_RaceEnter : C2S
{
    public int raceId;
    public eRaceMode eMode;

    public C2S_RaceEnter() => m_pid = (int)eProtocol.RaceEnter;
}

public class S2C_RaceEnter : S2C
{
    public string currencHorseUuid = "";
    public LocalAiHorses aiHorses = null!;
    public eRaceMode eMode;
}
