namespace Fernhoof.Look.Scenes;

/// <summary>
/// The states of a scene that <c>./test</c> writes down beside its usual one. A state that changes nothing but a number may
/// be left out.
/// </summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class StatesAttribute(params string[] states) : Attribute
{
    public IReadOnlyList<string> States { get; } = states;
}
