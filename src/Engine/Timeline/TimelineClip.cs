using Engine.Objects;

namespace Engine.Timeline;

/// <summary>Something an actor does from <see cref="Start"/> for <see cref="Length"/> seconds; a length of 0 is one moment.</summary>
public abstract class TimelineClip
{
    private enum State
    {
        Waiting,
        Running,
        Done,
    }

    private State _state;

    public float Start { get; init; }
    public virtual float Length { get; init; }

    /// <summary>
    /// What the clip did to its actor still shows after its end, such as the place that he walked to. When a scene goes on
    /// behind such a clip that was never played to its end, the actor is brought there first.
    /// </summary>
    public virtual bool Lasts => Length > 0f;

    /// <summary>The scene that it is part of; null until it is in one.</summary>
    protected TimelinePlayer? Player { get; private set; }

    /// <summary>Whom it moves.</summary>
    protected ActorGroup? Group { get; private set; }

    protected virtual void OnEnter(SceneObject actor) { }

    /// <summary>Called each frame with the seconds since <see cref="Start"/>, the last time with the full length.</summary>
    protected virtual void OnUpdate(SceneObject actor, float time) { }

    /// <summary>Also called when the scene is stopped in the middle.</summary>
    protected virtual void OnExit(SceneObject actor) { }

    /// <summary>A loop begins again before this clip: undo it where that matters.</summary>
    protected virtual void OnReverse(SceneObject actor) { }

    internal void Join(TimelinePlayer player, ActorGroup group) => (Player, Group) = (player, group);

    internal void Evaluate(SceneObject actor, float from, float to)
    {
        float end = Start + Length;
        if (_state == State.Done || to < Start || (_state == State.Waiting && from > end))
            return;
        if (_state == State.Waiting)
        {
            _state = State.Running;
            OnEnter(actor);
        }
        OnUpdate(actor, MathF.Min(to - Start, Length));
        if (to >= end && _state == State.Running)
        {
            _state = State.Done;
            OnExit(actor);
        }
    }

    /// <summary>Leaves the actor as if he had just done all of it.</summary>
    internal void PassOver(SceneObject actor)
    {
        OnEnter(actor);
        OnUpdate(actor, Length);
        OnExit(actor);
    }

    /// <summary>Ready to be played again; a clip in progress ends.</summary>
    internal void Reset(SceneObject? actor)
    {
        bool running = _state == State.Running;
        _state = State.Waiting;
        if (running && actor.IsAlive())
            OnExit(actor);
    }

    internal void Reverse(SceneObject? actor)
    {
        bool hasBegun = _state != State.Waiting;
        Reset(actor);
        if (hasBegun && actor.IsAlive())
            OnReverse(actor);
    }
}
