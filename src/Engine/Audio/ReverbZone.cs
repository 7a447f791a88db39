using Engine.Objects;

namespace Engine.Audio;

/// <summary>While it is enabled, speech sounds as in a large place whose walls throw it back.</summary>
public sealed class ReverbZone : Component
{
    protected internal override void OnEnabled() => SetEcho(true);

    protected internal override void OnDisabled() => SetEcho(false);

    private static void SetEcho(bool hasEcho)
    {
        if (AudioOutput.Current is { } output)
            output.HasEcho = hasEcho;
    }
}
