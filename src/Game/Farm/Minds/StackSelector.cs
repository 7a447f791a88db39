/*
 * On each start the stack is emptied and choose pushes the indexes of children, the last one
 * pushed being the first to run. A finished child is popped and its status kept, which ends the
 * run on a Success or an empty stack.
 */
using Engine.Behaviour;

namespace Fernhoof.Farm;

/// <summary>Runs the children on a stack, the top one first, until one succeeds.</summary>
public abstract class StackSelector : CompositeTask
{
    protected readonly Stack<int> m_childrenExecutionOrder = new();

    private BehaviourStatus m_executionStatus;

    /// <summary>
    /// Peek throws on an empty stack, so this may be read only while CanRun holds.
    /// </summary>
    protected override int CurrentChild => m_childrenExecutionOrder.Peek();

    protected override bool CanRun => m_childrenExecutionOrder.Count > 0 && m_executionStatus != BehaviourStatus.Success;

    protected override BehaviourStatus Result => BehaviourStatus.Success;

    protected sealed override void OnStart()
    {
        m_childrenExecutionOrder.Clear();
        m_executionStatus = BehaviourStatus.Inactive;
        choose();
    }

    protected override void OnChildDone(BehaviourStatus status)
    {
        m_childrenExecutionOrder.TryPop(out _);
        m_executionStatus = status;
    }

    /// <summary>Fills the stack.</summary>
    protected abstract void choose();
}
