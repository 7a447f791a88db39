using System.Numerics;
using Engine.Canvas;
using Engine.Canvas.Graphics;
using Engine.Maths;
using Engine.Objects;

namespace Engine.Animation;

/// <summary>
/// A short animation of known parts, for a <see cref="StateAnimator"/>: <c>new Clip(0.3f).Scale(panel, 0.8f, 1f, Ease.BackOut)
/// .At(0.3f, onOpened)</c>. Everything in it is set at every moment, so a clip looks the same from whatever state it starts.
/// </summary>
public sealed class Clip(float length)
{
    private readonly List<Action<float>> _tracks = [];
    private readonly List<(float Time, Action Call)> _events = [];

    public float Length { get; } = MathF.Max(0f, length);

    /// <summary>Begins anew at its end, its events too.</summary>
    public bool Loops { get; init; }

    /// <summary>Sets something by the seconds since the start.</summary>
    public Clip Track(Action<float> set)
    {
        _tracks.Add(set);
        return this;
    }

    /// <summary>Goes from one value to another between two times; the whole clip if no end is given.</summary>
    public Clip Track(Action<float> set, float from, float to, Ease ease = Ease.Out, float start = 0f, float? end = null)
    {
        float seconds = MathF.Max((end ?? Length) - start, 1e-5f);
        return Track(time => set(from + ((to - from) * ease.Apply((time - start) / seconds))));
    }

    public Clip Scale(SceneObject part, float from, float to, Ease ease = Ease.Out, float start = 0f, float? end = null) =>
        Track(value => part.Transform.LocalScale = new(value), from, to, ease, start, end);

    /// <summary>Degrees about z, against the clock.</summary>
    public Clip Turn(SceneObject part, float from, float to, Ease ease = Ease.Out, float start = 0f, float? end = null) =>
        Track(value => part.Transform.LocalEuler = new(0f, 0f, value), from, to, ease, start, end);

    public Clip Move(SceneObject part, Vector2 from, Vector2 to, Ease ease = Ease.Out, float start = 0f, float? end = null) =>
        Track(value => part.Rect().AnchoredPosition = from + ((to - from) * value), 0f, 1f, ease, start, end);

    public Clip Fade(CanvasGroup part, float from, float to, Ease ease = Ease.Linear, float start = 0f, float? end = null) =>
        Track(value => part.Alpha = value, from, to, ease, start, end);

    public Clip Tint(Graphic part, Color from, Color to, Ease ease = Ease.Linear, float start = 0f, float? end = null) =>
        Track(value => part.Color = Color.Lerp(from, to, value), 0f, 1f, ease, start, end);

    /// <summary>Shows or hides a part for a while.</summary>
    public Clip Active(SceneObject part, bool active, float start = 0f, float? end = null) =>
        Track(time => part.SetActive(time >= start && time <= (end ?? float.MaxValue) ? active : !active));

    /// <summary>Calls an operation at a time. It is called even if a slow frame jumps over it.</summary>
    public Clip At(float time, Action call)
    {
        _events.Add((Math.Clamp(time, 0f, Length), call));
        return this;
    }

    /// <summary>Calls an operation at the end.</summary>
    public Clip AtEnd(Action call) => At(Length, call);

    internal void Pose(float time)
    {
        foreach (var track in _tracks)
            track(time);
    }

    /// <summary>Events after one time and up to another; those at 0 belong to the very start.</summary>
    internal Action[] EventsBetween(float after, float until) =>
        [.. _events.Where(e => e.Time > after && e.Time <= until).OrderBy(static e => e.Time).Select(static e => e.Call)];
}
