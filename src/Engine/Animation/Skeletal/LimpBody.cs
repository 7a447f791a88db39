using System.Numerics;

namespace Engine.Animation.Skeletal;

/// <summary>
/// Lets the bones of a model fall. Joints are points that keep their distances and lie down on level ground; each bone
/// turns with the joints below it.
/// </summary>
public sealed class LimpBody
{
    private const float Step = 1f / 90f;
    private const float LongestFrame = 0.1f;
    private const float Gravity = 9.81f;
    private const float Drag = 0.012f;
    private const float Friction = 0.35f;
    private const int Passes = 8;

    // Joints give way a little: a horse falls on its side and not into its legs.
    private const float ClosestFold = 0.86f;

    private readonly PoseAnimator _pose;
    private readonly Vector3[] _places;
    private readonly Vector3[] _before;
    private readonly Vector3[] _start;
    private readonly Quaternion[] _turns;
    private readonly float[] _thickness;
    private readonly (int A, int B, float Length, bool IsLeast)[] _ties;
    private float _left;

    /// <summary>Takes over from the pose as it is.</summary>
    /// <param name="pose">Must not play while this body falls.</param>
    /// <param name="push">Metres a second, in the model's space; the upper parts take more of it, so that it topples.</param>
    public LimpBody(PoseAnimator pose, Vector3 push = default)
    {
        _pose = pose;
        int count = pose.Skeleton.Count;
        _places = new Vector3[count];
        _turns = new Quaternion[count];
        _thickness = new float[count];
        for (int i = 0; i < count; i++)
        {
            Matrix4x4 placed = pose.PlacementOf(i);
            _places[i] = placed.Translation;
            _turns[i] = Quaternion.Normalize(Quaternion.CreateFromRotationMatrix(placed));
            // What stands high is thick: trunk and neck over legs.
            _thickness[i] = Math.Clamp(pose.Shape.Joints[i].Y * 0.17f, 0.03f, 0.24f);
        }

        _start = [.. _places];
        float top = _places.Max(place => place.Y);
        _before = [.. _places.Select(place => place - (push * Step * MathF.Max(place.Y / MathF.Max(top, 0.01f), 0f)))];
        _ties = [.. FindTies(pose.Skeleton.Parents)];
    }

    /// <summary>Metres that the quickest joint went in the last step; 0 once all lie still.</summary>
    public float Motion { get; private set; }

    public Vector3 JointAt(int bone) => _places[bone];

    public void Update(float seconds)
    {
        _left += MathF.Min(seconds, LongestFrame);
        for (; _left >= Step; _left -= Step)
            Fall();
        PlaceBones();
    }

    private IEnumerable<(int, int, float, bool)> FindTies(int[] parents)
    {
        for (int i = 0; i < parents.Length; i++)
        {
            if (parents[i] is not (>= 0 and var parent))
                continue;

            yield return (parent, i, Vector3.Distance(_places[parent], _places[i]), false);
            if (parents[parent] is >= 0 and var grand)
                yield return (grand, i, Vector3.Distance(_places[grand], _places[i]) * ClosestFold, true);

            // Brothers hold the width of the trunk.
            for (int other = i + 1; other < parents.Length; other++)
            {
                if (parents[other] == parent)
                    yield return (i, other, Vector3.Distance(_places[i], _places[other]), false);
            }
        }
    }

    private void Fall()
    {
        Motion = 0f;
        for (int i = 0; i < _places.Length; i++)
        {
            Vector3 place = _places[i], way = (place - _before[i]) * (1f - Drag);
            _before[i] = place;
            _places[i] = place + way - new Vector3(0f, Gravity * Step * Step, 0f);
        }

        for (int pass = 0; pass < Passes; pass++)
        {
            foreach (var (a, b, length, isLeast) in _ties)
                Tie(a, b, length, isLeast);
            for (int i = 0; i < _places.Length; i++)
                Land(i);
        }

        for (int i = 0; i < _places.Length; i++)
            Motion = MathF.Max(Motion, Vector3.Distance(_places[i], _before[i]));
    }

    private void Tie(int a, int b, float length, bool isLeast)
    {
        Vector3 way = _places[b] - _places[a];
        float now = way.Length();
        if (now < 1e-5f || (isLeast && now >= length))
            return;

        Vector3 correction = way * ((now - length) / now * 0.5f);
        _places[a] += correction;
        _places[b] -= correction;
    }

    private void Land(int i)
    {
        if (_places[i].Y >= _thickness[i])
            return;

        _places[i].Y = _thickness[i];
        _before[i] = Vector3.Lerp(_before[i], _places[i], Friction);
    }

    /// <summary>Each bone turns as little as its joints ask for.</summary>
    private void PlaceBones()
    {
        int[] parents = _pose.Skeleton.Parents;
        Span<Quaternion> added = stackalloc Quaternion[Skeleton.MaxBones];
        for (int i = 0; i < _places.Length; i++)
        {
            added[i] = FindTurn(i, parents[i] < 0 ? Quaternion.Identity : added[parents[i]]);
            var turn = Matrix4x4.CreateFromQuaternion(added[i] * _turns[i]);
            turn.Translation = _places[i];
            _pose.Bones[i] = Matrix4x4.CreateTranslation(-_pose.Skeleton.Joints[i]) * Matrix4x4.CreateScale(_pose.Shape.Scales[i]) * turn;
        }
    }

    /// <summary>How far the bone has turned since the fall began. Two joints below it tell all of it, one leaves its roll to the bone above.</summary>
    private Quaternion FindTurn(int bone, Quaternion inherited)
    {
        int[] parents = _pose.Skeleton.Parents;
        Vector3 from = Vector3.Zero, to = Vector3.Zero;
        int last = -1;
        for (int child = bone + 1; child < parents.Length; child++)
        {
            if (parents[child] != bone)
                continue;
            from += _start[child] - _start[bone];
            to += _places[child] - _places[bone];
            last = child;
        }

        if (from.LengthSquared() < 1e-6f || to.LengthSquared() < 1e-6f)
            return inherited;

        Quaternion turn = Quaternion.Normalize(Between(Vector3.Transform(from, inherited), to) * inherited);
        to = Vector3.Normalize(to);
        Vector3 side = Vector3.Transform(_start[last] - _start[bone], turn), sideNow = _places[last] - _places[bone];
        side -= to * Vector3.Dot(side, to);
        sideNow -= to * Vector3.Dot(sideNow, to);
        return side.LengthSquared() < 1e-4f || sideNow.LengthSquared() < 1e-4f ? turn : Quaternion.Normalize(Between(side, sideNow) * turn);
    }

    private static Quaternion Between(Vector3 from, Vector3 to)
    {
        from = Vector3.Normalize(from);
        to = Vector3.Normalize(to);
        float cosine = Vector3.Dot(from, to);
        if (cosine < -0.9999f)
            return Quaternion.CreateFromAxisAngle(MathF.Abs(from.Y) < 0.9f ? Vector3.Normalize(Vector3.Cross(from, Vector3.UnitY)) : Vector3.UnitX, MathF.PI);

        Vector3 axis = Vector3.Cross(from, to);
        return Quaternion.Normalize(new Quaternion(axis, 1f + cosine));
    }
}
