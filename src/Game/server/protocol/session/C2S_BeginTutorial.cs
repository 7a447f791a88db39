/*
 * Announces the start of one tutorial type; the reply adds no fields.
 */
namespace Fernhoof;

public class C2S_BeginTutorial : C2S
{
    public eTutorialType tutorialType;

    public C2S_BeginTutorial() => m_pid = (int)eProtocol.BeginTutorial;
}

public class S2C_BeginTutorial : S2C;
