/*
 * Request to start one part-time job, with or without an ad; the reply adds no fields.
 */
namespace Fernhoof;

public class C2S_StartPartTimeJob : C2S
{
    public ePartTimeJobId id;
    public bool isShowAd;

    public C2S_StartPartTimeJob() => m_pid = (int)eProtocol.StartPartTimeJob;
}

public class S2C_StartPartTimeJob : S2C;
