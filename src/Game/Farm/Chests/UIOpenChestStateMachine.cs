/*
 * Turns a change of state into a call on the window: setState hands the window over as the first
 * argument, and the case that begins calls loadChestModel, tapCard or result on it.
 */
namespace Fernhoof.Farm;

/// <summary>The steps of opening a chest; each begins a step of the window.</summary>
public class UIOpenChestStateMachine : StateMachine
{
    public enum eState
    {
        /// <summary>
        /// The keys count from 0, because the window's state property reads a key below 0 as no
        /// state yet.
        /// </summary>
        OpenChest,
        TapCard,
        Result,
    }

    public override void initialize()
    {
        base.initialize();
        addCase<UIOpenChestStateOpenChestCase>((int)eState.OpenChest);
        addCase<UIOpenChestStateTapCardCase>((int)eState.TapCard);
        addCase<UIOpenChestStateResultCase>((int)eState.Result);
    }

    private sealed class UIOpenChestStateOpenChestCase : StateMachineCase
    {
        public override void begin(object?[]? args) => (args?[0] as UIOpenChestWindow)?.loadChestModel();
    }

    private sealed class UIOpenChestStateTapCardCase : StateMachineCase
    {
        public override void begin(object?[]? args) => (args?[0] as UIOpenChestWindow)?.tapCard();
    }

    private sealed class UIOpenChestStateResultCase : StateMachineCase
    {
        public override void begin(object?[]? args) => (args?[0] as UIOpenChestWindow)?.result();
    }
}
