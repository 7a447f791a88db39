/*
 * Records the requested tutorial in the user's tutorial status through UserDB and answers without
 * data; the handler has no refusal of its own.
 */
namespace Fernhoof.Missions;

public class C2S_BeginTutorial : C2S
{
    public eTutorialType tutorialType;

    public C2S_BeginTutorial() => m_pid = (int)eProtocol.BeginTutorial;
}

public class S2C_BeginTutorial : S2C;

public class ProtocolBeginTutorial : GameProtocol<C2S_BeginTutorial, S2C_BeginTutorial>
{
    protected override S2C_BeginTutorial answer(C2S_BeginTutorial request)
    {
        getDB<UserDB>(eDB.User).addTutorialStatus(request.tutorialType);
        return new S2C_BeginTutorial();
    }
}
