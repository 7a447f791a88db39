/*
 * Sends the day for tomorrow's login reward; the reply adds no fields.
 */
namespace Fernhoof;

public class C2S_SetTomorrowLoginRewardDay : C2S
{
    public int day;

    public C2S_SetTomorrowLoginRewardDay() => m_pid = (int)eProtocol.SetTomorrowLoginRewardDay;
}

public class S2C_SetTomorrowLoginRewardDay : S2C;
