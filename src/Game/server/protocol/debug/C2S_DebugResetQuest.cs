/*
 * Debug request without parameters to reset the quests; the reply adds no fields of its own.
 */
namespace Fernhoof;

public class C2S_DebugResetQuest : C2S
{
    public C2S_DebugResetQuest() => m_pid = (int)eProtocol.DebugResetQuest;
}

public class S2C_DebugResetQuest : S2C;
