namespace Fernhoof.Online;

/// <summary>What the league service answers: a value, or the error in its place.</summary>
public readonly record struct Reply<T>(T? value, PlayFabError? error)
    where T : class
{
    public static implicit operator Reply<T>(T value) => new(value, null);

    public static implicit operator Reply<T>(PlayFabError error) => new(null, error);
}
