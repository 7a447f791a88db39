/*
 * Turns a camera into the axes, matrix and frustum planes that drawing and culling ask for. Of
 * picks a parallel or a perspective projection, and the constructor joins it with the view matrix
 * and derives the planes from the product. Matrices are for row vectors, so a point is multiplied
 * from the left and the view comes before the projection.
 */
using System.Numerics;

namespace Engine.Rendering.Drawing;

/// <summary>
/// A camera as numbers for one picture. The game's axes are left-handed; the projection alone takes that into account, so
/// nothing else has to be mirrored.
/// </summary>
internal sealed class Viewpoint
{
    private readonly Vector4[] _planes = new Vector4[6];

    public Viewpoint(Vector3 eye, Quaternion rotation, Matrix4x4 projection, float halfHeight, float aspect, bool perspective)
    {
        Eye = eye;
        Ahead = Vector3.Transform(Vector3.UnitZ, rotation);
        Across = Vector3.Transform(Vector3.UnitX, rotation);
        Up = Vector3.Transform(Vector3.UnitY, rotation);
        HalfHeight = halfHeight;
        Aspect = aspect;
        IsPerspective = perspective;
        Projection = ViewOf(eye, Across, Up, Ahead) * projection;
        // Reads Projection, so it has to come after it is set.
        FindPlanes();
    }

    public Vector3 Eye { get; }
    public Vector3 Ahead { get; }
    public Vector3 Across { get; }
    public Vector3 Up { get; }

    /// <summary>Half the height of what is seen: at a distance of one metre with perspective, anywhere without.</summary>
    public float HalfHeight { get; }

    public float Aspect { get; }
    public bool IsPerspective { get; }

    /// <summary>World to picture, for row vectors.</summary>
    public Matrix4x4 Projection { get; }

    public static Viewpoint Of(Camera camera)
    {
        float aspect = camera.Aspect;
        var transform = camera.Transform;
        if (camera.OrthographicSize > 0f)
        {
            float size = camera.OrthographicSize;
            return new Viewpoint(transform.Position, transform.Rotation, Parallel(size * aspect, size, camera.Near, camera.Far), size, aspect, false);
        }
        // The field of view is the full vertical angle in degrees; dividing by 360 halves it as
        // well. 60 degrees give tan(30°), about 0.577.
        float half = MathF.Tan(camera.FieldOfView * MathF.PI / 360f);
        return new Viewpoint(transform.Position, transform.Rotation, Perspective(half * aspect, half, camera.Near, camera.Far), half, aspect, true);
    }

    /// <summary>
    /// The axes stand in the columns and the last row moves the eye to the origin: a point 5 ahead
    /// of the eye becomes (0, 0, 5). The axes must be unit length and at right angles.
    /// </summary>
    public static Matrix4x4 ViewOf(Vector3 eye, Vector3 across, Vector3 up, Vector3 ahead) => new(
        across.X, up.X, ahead.X, 0f,
        across.Y, up.Y, ahead.Y, 0f,
        across.Z, up.Z, ahead.Z, 0f,
        -Vector3.Dot(across, eye), -Vector3.Dot(up, eye), -Vector3.Dot(ahead, eye), 1f);

    /// <summary>
    /// Maps near to -1 and far to 1, so the two must differ.
    /// </summary>
    public static Matrix4x4 Parallel(float halfWidth, float halfHeight, float near, float far) => new(
        1f / halfWidth, 0f, 0f, 0f,
        0f, 1f / halfHeight, 0f, 0f,
        0f, 0f, 2f / (far - near), 0f,
        0f, 0f, -(far + near) / (far - near), 1f);

    /// <summary>Share of the picture's height that something of this size fills.</summary>
    public float ShareOfHeight(Vector3 place, float size)
    {
        // The lower limit keeps things beside or behind the eye from giving a zero or negative
        // share. Size 2 at depth 10 with half height 0.5 fills 2 / 10 = 0.2.
        float depth = IsPerspective ? MathF.Max(Vector3.Dot(place - Eye, Ahead), 0.01f) : 1f;
        return size / (2f * depth * HalfHeight);
    }

    /// <summary>
    /// Errs towards true: a sphere near a corner can pass all six tests and still be outside.
    /// </summary>
    public bool Sees(Vector3 centre, float radius)
    {
        foreach (var plane in _planes)
        {
            if (Vector3.Dot(plane.AsVector3(), centre) + plane.W < -radius)
                return false;
        }
        return true;
    }

    /// <summary>
    /// The 1 in the third row makes w the depth, and dividing by it shrinks distant things. With
    /// near 1 and far 3, depth 3 gives 3 / 3 = 1.
    /// </summary>
    private static Matrix4x4 Perspective(float halfWidth, float halfHeight, float near, float far) => new(
        1f / halfWidth, 0f, 0f, 0f,
        0f, 1f / halfHeight, 0f, 0f,
        0f, 0f, (far + near) / (far - near), 1f,
        0f, 0f, -2f * far * near / (far - near), 0f);

    private void FindPlanes()
    {
        // A point is inside while x, y and z lie between -w and w, so each plane is w plus or
        // minus one column. Dividing by the normal's length makes the results distances that Sees
        // can compare with a radius.
        var m = Projection;
        var x = new Vector4(m.M11, m.M21, m.M31, m.M41);
        var y = new Vector4(m.M12, m.M22, m.M32, m.M42);
        var z = new Vector4(m.M13, m.M23, m.M33, m.M43);
        var w = new Vector4(m.M14, m.M24, m.M34, m.M44);
        Vector4[] planes = [w + x, w - x, w + y, w - y, w + z, w - z];
        for (int i = 0; i < planes.Length; i++)
            _planes[i] = planes[i] / planes[i].AsVector3().Length();
    }
}
