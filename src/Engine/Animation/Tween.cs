using System.Numerics;
using Engine.Canvas;
using Engine.Canvas.Graphics;
using Engine.Maths;
using Engine.Objects;
using Engine.Routines;

namespace Engine.Animation;

/// <summary>
/// Animates an object, written as a sentence: <c>card.Animate().FadeTo(1f, 0.15f).MoveTo(slot, 0.3f, Ease.BackOut)
/// .Then().ScaleTo(1f, 0.1f).Finally(unlockInput)</c>. Steps run together until <see cref="Then"/>. Each starts from what
/// it finds. If the object is switched off on the way, everything jumps to its end. A routine can wait for it.
/// </summary>
public sealed class Tween : IWaitable
{
    private readonly List<List<Step>> _groups = [[]];
    private readonly SceneObject _target;
    private int _current;
    private float _time;
    private bool _began;
    private Action? _finally;

    internal Tween(SceneObject target)
    {
        _target = target;
        IsUnscaled = target.Transform is RectTransform;
    }

    public bool IsDone { get; private set; }

    /// <summary>Interface objects go by real time, others by game time, unless told otherwise.</summary>
    internal bool IsUnscaled { get; private set; }

    public Tween Unscaled()
    {
        IsUnscaled = true;
        return this;
    }

    /// <summary>What follows waits for what was said before.</summary>
    public Tween Then()
    {
        _groups.Add([]);
        return this;
    }

    public Tween Wait(float seconds) => Add("", seconds, Ease.Linear, static () => static _ => { });

    /// <summary>Calls each frame with the part of the way that is done, 0 to 1.</summary>
    public Tween Run(Action<float> set, float seconds, Ease ease = Ease.Linear) => Add("", seconds, ease, () => set);

    /// <summary>To a local position; for interface objects the position at their anchors.</summary>
    public Tween MoveTo(Vector2 place, float seconds, Ease ease = Ease.Out)
    {
        if (_target.Transform is not RectTransform rect)
            return MoveTo(new Vector3(place, _target.Transform.LocalPosition.Z), seconds, ease);
        return Add("place", seconds, ease, () =>
        {
            var from = rect.AnchoredPosition;
            return t => rect.AnchoredPosition = from + ((place - from) * t);
        });
    }

    public Tween MoveTo(Vector3 localPosition, float seconds, Ease ease = Ease.Out) => Add("place", seconds, ease, () =>
    {
        var from = _target.Transform.LocalPosition;
        return t => _target.Transform.LocalPosition = from + ((localPosition - from) * t);
    });

    public Tween ScaleTo(float scale, float seconds, Ease ease = Ease.Out) => Add("scale", seconds, ease, () =>
    {
        var from = _target.Transform.LocalScale;
        return t => _target.Transform.LocalScale = from + ((new Vector3(scale) - from) * t);
    });

    /// <summary>Fades the object with all below it.</summary>
    public Tween FadeTo(float alpha, float seconds, Ease ease = Ease.Linear) => Add("alpha", seconds, ease, () =>
    {
        var group = _target.GetComponent<CanvasGroup>() ?? _target.AddComponent<CanvasGroup>();
        float from = group.Alpha;
        return t => group.Alpha = from + ((alpha - from) * t);
    });

    public Tween ColorTo(Color color, float seconds, Ease ease = Ease.Linear) => Add("color", seconds, ease, () =>
    {
        var graphic = _target.GetComponent<Graphic>() ?? throw new InvalidOperationException($"'{_target.Path}' has nothing to colour.");
        var from = graphic.Color;
        return t => graphic.Color = Color.Lerp(from, color, t);
    });

    /// <summary>Runs once at the end, also when the animation is stopped or its object goes away.</summary>
    public Tween Finally(Action action)
    {
        if (IsDone)
            action();
        else
            _finally += action;
        return this;
    }

    /// <summary>Leaves everything as it is now.</summary>
    public void Stop()
    {
        if (IsDone)
            return;
        IsDone = true;
        var end = _finally;
        _finally = null;
        end?.Invoke();
    }

    /// <summary>Jumps to the end.</summary>
    public void Complete()
    {
        while (!IsDone)
            Advance(float.MaxValue);
    }

    internal void Advance(float delta)
    {
        if (IsDone)
            return;
        if (!_target.IsAlive())
        {
            Stop();
            return;
        }
        if (delta < float.MaxValue && !_target.ActiveInHierarchy)
        {
            Complete();
            return;
        }

        _time += delta;
        while (!IsDone)
        {
            var group = _groups[_current];
            if (!_began)
            {
                _began = true;
                foreach (var step in group)
                    step.Begin(this, _target);
            }
            float length = 0f;
            foreach (var step in group)
            {
                step.Apply(_time);
                length = MathF.Max(length, step.Seconds);
            }
            if (_time < length)
                return;

            _time -= length;
            _began = false;
            _current++;
            if (_current == _groups.Count)
                Stop();
        }
    }

    internal void Yield(SceneObject target, string what)
    {
        if (!ReferenceEquals(target, _target) || !_began)
            return;
        foreach (var step in _groups[Math.Min(_current, _groups.Count - 1)])
        {
            if (step.What == what)
                step.Set = null;
        }
    }

    private Tween Add(string what, float seconds, Ease ease, Func<Action<float>> begin)
    {
        _groups[^1].Add(new Step(what, MathF.Max(0f, seconds), ease, begin));
        return this;
    }

    private sealed class Step(string what, float seconds, Ease ease, Func<Action<float>> begin)
    {
        public string What { get; } = what;
        public float Seconds { get; } = seconds;
        public Action<float>? Set { get; set; }

        public void Begin(Tween tween, SceneObject target)
        {
            if (What.Length > 0 && target.World is { } world)
                TweenRunner.Of(world).Claim(tween, target, What);
            Set = begin();
        }

        public void Apply(float time) => Set?.Invoke(Seconds <= 0f || time >= Seconds ? 1f : ease.Apply(time / Seconds));
    }
}
