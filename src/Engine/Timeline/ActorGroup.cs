using Engine.Objects;

namespace Engine.Timeline;

/// <summary>An actor and the tracks that move it. The actor may be replaced before or while the scene plays.</summary>
public sealed class ActorGroup(string name, SceneObject? actor = null)
{
    public string Name { get; } = name;
    public SceneObject? Actor { get; set; } = actor;
    public IReadOnlyList<TimelineTrack> Tracks { get; init; } = [];
}

public sealed class TimelineTrack(params TimelineClip[] clips)
{
    public IReadOnlyList<TimelineClip> Clips { get; } = clips;
}
