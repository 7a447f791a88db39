/*
 * Names where a task stands, starting at Inactive, the default value.
 */
namespace Engine.Behaviour;

public enum BehaviourStatus
{
    Inactive,
    Failure,
    Success,
    Running,
}
