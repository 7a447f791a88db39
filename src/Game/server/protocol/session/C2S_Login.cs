/*
 * Logs in; the reply brings the farm ids, tutorial status and next-day flag.
 */
namespace Fernhoof;

public class C2S_Login : C2S
{
    public C2S_Login() => m_pid = (int)eProtocol.Login;
}

public class S2C_Login : S2C
{
    public int farmId;
    public int farmResourceId;
    public eTutorialType tutorialStatus;
    public bool isNextDayLogin;
}
