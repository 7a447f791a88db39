namespace Engine.Behaviour;

/// <summary>A named value of a tree that its tasks share and that others may write. A task without a binding owns a private one.</summary>
public sealed class SharedValue<T>(T value = default!)
{
    public T Value { get; set; } = value;
}
