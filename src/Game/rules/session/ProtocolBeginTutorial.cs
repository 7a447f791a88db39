/*
 * Records the requested tutorial in the user's tutorial status and returns an empty answer.
 */
namespace Fernhoof;

public class ProtocolBeginTutorial : GameProtocol<C2S_BeginTutorial, S2C_BeginTutorial>
{
    protected override S2C_BeginTutorial answer(C2S_BeginTutorial request)
    {
        getDB<UserDB>(eDB.User).addTutorialStatus(request.tutorialType);
        return new S2C_BeginTutorial();
    }
}
