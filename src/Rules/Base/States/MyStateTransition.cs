namespace MurvexHelper;

/// <summary>The key of a callback in a <see cref="MyFiniteStateMachine{S}"/>: the value that the callback belongs to.</summary>
public readonly record struct MyStateTransition<S>(S mInitState)
    where S : struct, Enum
{
    public S GetInitState() => mInitState;

    public override int GetHashCode() => 391 + EqualityComparer<S>.Default.GetHashCode(mInitState);
}
