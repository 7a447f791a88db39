using System.Numerics;

namespace Engine.Objects;

/// <summary>
/// Place of an object relative to its parent. Left-handed: x right, y up, z forward; a positive turn about y takes
/// forward towards right. World values are computed when asked for and kept until something above changes.
/// </summary>
public class Transform
{
    private Vector3 _position;
    private Quaternion _rotation = Quaternion.Identity;
    private Vector3 _scale = Vector3.One;
    private Matrix4x4 _world = Matrix4x4.Identity;
    private bool _stale = true;

    /// <summary>The object that this places; set once by that object.</summary>
    public SceneObject Owner { get; internal set; } = null!;

    /// <summary>Rises whenever something moves whose place had been asked for.</summary>
    internal static int Moves { get; private set; }

    public Transform? Parent => Owner.Parent?.Transform;

    public virtual Vector3 LocalPosition
    {
        get => _position;
        set
        {
            _position = value;
            MarkMoved();
        }
    }

    public Quaternion LocalRotation
    {
        get => _rotation;
        set
        {
            _rotation = value;
            MarkMoved();
        }
    }

    public Vector3 LocalScale
    {
        get => _scale;
        set
        {
            _scale = value;
            MarkMoved();
        }
    }

    /// <summary>Degrees about x, y and z, applied in the order z, x, y.</summary>
    public Vector3 LocalEuler
    {
        get => Rotations.ToEuler(LocalRotation);
        set => LocalRotation = Rotations.FromEuler(value);
    }

    public Vector3 Euler
    {
        get => Rotations.ToEuler(Rotation);
        set => Rotation = Rotations.FromEuler(value);
    }

    public Vector3 Position
    {
        get => WorldMatrix.Translation;
        set => LocalPosition = Parent is { } parent ? parent.InverseTransformPoint(value) : value;
    }

    public Quaternion Rotation
    {
        get => Parent is { } parent ? Quaternion.Normalize(parent.Rotation * LocalRotation) : LocalRotation;
        set => LocalRotation = Parent is { } parent ? Quaternion.Normalize(Quaternion.Inverse(parent.Rotation) * value) : value;
    }

    /// <summary>Product of all scales up to the root; exact while no turned object is scaled unevenly.</summary>
    public Vector3 WorldScale => Parent is { } parent ? parent.WorldScale * LocalScale : LocalScale;

    public Vector3 Forward => Vector3.Transform(Vector3.UnitZ, Rotation);
    public Vector3 Right => Vector3.Transform(Vector3.UnitX, Rotation);
    public Vector3 Up => Vector3.Transform(Vector3.UnitY, Rotation);

    /// <summary>Local to world, for row vectors.</summary>
    public Matrix4x4 WorldMatrix
    {
        get
        {
            if (_stale)
            {
                _world = Matrix4x4.CreateScale(LocalScale) * Matrix4x4.CreateFromQuaternion(LocalRotation);
                _world.Translation = LocalPosition;
                if (Parent is { } parent)
                    _world *= parent.WorldMatrix;
                _stale = false;
            }
            return _world;
        }
    }

    public Vector3 TransformPoint(Vector3 local) => Vector3.Transform(local, WorldMatrix);

    /// <summary>World to local; a parent scaled to 0 gives the parent's own origin.</summary>
    public Vector3 InverseTransformPoint(Vector3 world) =>
        Matrix4x4.Invert(WorldMatrix, out var inverse) ? Vector3.Transform(world, inverse) : Vector3.Zero;

    public Vector3 TransformDirection(Vector3 local) => Vector3.Transform(local, Rotation);

    /// <summary>Turns forward towards a world position; no change when it is this very place.</summary>
    public void LookAt(Vector3 target)
    {
        var direction = target - Position;
        if (direction.LengthSquared() > 1e-10f)
            Rotation = Rotations.Look(direction);
    }

    public void ResetLocal()
    {
        LocalPosition = Vector3.Zero;
        LocalRotation = Quaternion.Identity;
        LocalScale = Vector3.One;
    }

    /// <summary>Called when this place or one above it changed; children follow.</summary>
    protected internal virtual void MarkMoved()
    {
        if (_stale)
            return;
        _stale = true;
        Moves++;
        foreach (var child in Owner.Children)
            child.Transform.MarkMoved();
    }

    /// <summary>For a changed parent: what was computed below is stale even if nothing had been asked of this place yet.</summary>
    internal void MarkTreeMoved()
    {
        _stale = false;
        MarkMoved();
    }

    /// <summary>Called when a child was added, removed, reordered or switched; layouts arrange anew.</summary>
    protected internal virtual void OnChildrenChanged()
    {
    }

    /// <summary>Called after the parent changed; world values were kept or not, as the caller of SetParent chose.</summary>
    protected internal virtual void OnParentChanged()
    {
    }
}
