/*
 * Turns the particles of all given systems into cards of four corners each and sends them to the
 * graphics card in one draw call. The constructor lays down the vertex format and an index list
 * that never changes. Draw then gathers places and depths in _order, sorts them, fills _corners
 * through AddCorners and uploads the part in use. Both collections are reused from call to call.
 * Blend mode and depth writing are the caller's to set: the colours are already multiplied by
 * alpha, so premultiplied blending must be on.
 */
using System.Numerics;
using System.Runtime.InteropServices;
using Engine.Maths;
using Raylib_cs;

namespace Engine.Rendering.Drawing;

/// <summary>Draws all particles of a picture in one go.</summary>
internal sealed unsafe class ParticlePainter
{
    /// <summary>
    /// Four corners each make 16000, so the highest index is 15999 and fits a ushort. Above 16384
    /// particles the indices would overflow.
    /// </summary>
    private const int Most = 4000;

    private readonly ShaderProgram _program = new("particle.vert", ["particle.frag"]);
    private readonly Texture _pictures = ParticlePictures.Make();
    private readonly Corner[] _corners = new Corner[Most * 4];
    private readonly List<(ParticleSystem System, int Index, float Depth)> _order = [];
    private readonly uint _array;
    private readonly uint _buffer;

    public ParticlePainter()
    {
        // The vertex array records the attributes and the index buffer set while it is bound, so
        // it stays bound until all of them are in place.
        _array = Rlgl.LoadVertexArray();
        Rlgl.EnableVertexArray(_array);
        _buffer = Rlgl.LoadVertexBuffer(null, _corners.Length * sizeof(Corner), true);
        // Offsets 0, 12 and 20 follow the fields of Corner: three floats, two floats, four floats.
        // Change them together.
        Rlgl.SetVertexAttribute(0, 3, Gl.Floats, false, sizeof(Corner), 0);
        Rlgl.SetVertexAttribute(1, 2, Gl.Floats, false, sizeof(Corner), 12);
        Rlgl.SetVertexAttribute(3, 4, Gl.Floats, false, sizeof(Corner), 20);
        foreach (uint place in (ReadOnlySpan<uint>)[0, 1, 3])
            Rlgl.EnableVertexAttribute(place);
        ushort[] indices = new ushort[Most * 6];
        ReadOnlySpan<int> order = [0, 1, 2, 0, 2, 3];
        // Two triangles share four corners: for i = 7 this gives 7 / 6 * 4 + order[1] = 5, the
        // second corner of the second particle.
        for (int i = 0; i < indices.Length; i++)
            indices[i] = (ushort)((i / 6 * 4) + order[i % 6]);
        fixed (ushort* data = indices)
            _ = Rlgl.LoadVertexBufferElement(data, indices.Length * sizeof(ushort), false);
        Rlgl.DisableVertexArray();
    }

    public void Draw(List<ParticleSystem> systems, Camera camera, SceneLight light, Viewpoint view)
    {
        _order.Clear();
        foreach (var system in systems)
        {
            if (!camera.DrawsLayer(system.Owner.Layer) || !camera.Shows(system.Owner))
                continue;
            var particles = system.Particles;
            // The limit applies before sorting, so when there are too many, the systems late in
            // the list lose theirs, however near they are.
            for (int i = 0; i < particles.Length && _order.Count < Most; i++)
                _order.Add((system, i, Vector3.Dot(PlaceOf(system, particles[i]) - view.Eye, view.Ahead)));
        }
        if (_order.Count == 0)
            return;
        // Farthest first, since blending lays each card over what is already there.
        _order.Sort(static (a, b) => b.Depth.CompareTo(a.Depth));
        for (int i = 0; i < _order.Count; i++)
            AddCorners(i, _order[i].System, _order[i].System.Particles[_order[i].Index], light, view);

        fixed (Corner* data = _corners)
            Rlgl.UpdateVertexBuffer(_buffer, data, _order.Count * 4 * sizeof(Corner), 0);
        _program.Use();
        _program.Set("viewProjection", view.Projection);
        _program.Set("picture", 0, CardTexture.Of(_pictures).Id);
        // Flat cards can be seen from below and streaks can turn their winding round, so both
        // sides must be drawn.
        Rlgl.DisableBackfaceCulling();
        Rlgl.EnableVertexArray(_array);
        Rlgl.DrawVertexArrayElements(0, _order.Count * 6, null);
        Rlgl.EnableBackfaceCulling();
    }

    /// <summary>
    /// Particles of an attached effect are held in the system's own space and move with it; others
    /// are in world space already.
    /// </summary>
    private static Vector3 PlaceOf(ParticleSystem system, in Particle particle) =>
        system.Effect.Attached ? system.Transform.TransformPoint(particle.Place) : particle.Place;

    private void AddCorners(int index, ParticleSystem system, in Particle particle, SceneLight light, Viewpoint view)
    {
        var effect = system.Effect;
        float share = particle.Age / particle.Life;
        // With FadeIn 0.2 and a share of 0.1, the first factor is 0.5. The tiny lower limit avoids
        // dividing by zero when there is no fade.
        float alpha = particle.Color.A
            * Math.Clamp(share / MathF.Max(effect.FadeIn, 1e-4f), 0f, 1f)
            * Math.Clamp((1f - share) / MathF.Max(effect.FadeOut, 1e-4f), 0f, 1f);
        float half = particle.Size * float.Lerp(1f, effect.Growth, share) * 0.5f * system.Transform.WorldScale.X;
        // Under premultiplied blending an alpha of 0 adds the colour to what lies behind, which is
        // how glowing particles brighten it.
        var color = particle.Color.ToRgb() * (effect.Glows ? Vector3.One : light.Brightness) * alpha;
        var tint = new Vector4(color, effect.Glows ? 0f : alpha);

        var (sin, cos) = MathF.SinCos(particle.Angle);
        var (x, y) = effect.Flat ? (Vector3.UnitX, Vector3.UnitZ) : (view.Across, view.Up);
        var right = ((x * cos) + (y * sin)) * half;
        var up = ((y * cos) - (x * sin)) * half;
        var place = PlaceOf(system, particle);
        if (effect.Picture == ParticlePicture.Puff)
            (place, right, up) = Approach(place, right, up, half, view.Eye);
        if (effect.Streak > 0f)
            (right, up) = DrawOut(effect.Attached ? system.Transform.TransformDirection(particle.Speed) : particle.Speed, effect.Streak, half, place - view.Eye);
        var cell = ParticlePictures.PlaceOf(effect.Picture);
        // Corners go round from lower left, in the order the index list expects. Pictures have y
        // down, so the lower corners take the larger v.
        _corners[index * 4] = new Corner(place - right - up, new Vector2(cell.X, cell.Y + cell.W), tint);
        _corners[(index * 4) + 1] = new Corner(place + right - up, new Vector2(cell.X + cell.Z, cell.Y + cell.W), tint);
        _corners[(index * 4) + 2] = new Corner(place + right + up, new Vector2(cell.X + cell.Z, cell.Y), tint);
        _corners[(index * 4) + 3] = new Corner(place - right + up, new Vector2(cell.X, cell.Y), tint);
    }

    /// <summary>As long as its way in that time, and as wide as it is.</summary>
    private static (Vector3 Right, Vector3 Up) DrawOut(Vector3 speed, float seconds, float half, Vector3 sight)
    {
        // Square to both the motion and the line of sight, so the streak turns its broad side to
        // the eye. At no speed both results are zero and the card vanishes.
        var across = Vector3.Cross(speed, sight);
        return (across / MathF.Max(across.Length(), 1e-4f) * half, speed * (seconds * 0.5f));
    }

    /// <summary>Brings a cloud nearer to the eye, and makes it smaller so that it looks the same: the ground must not cut it off in a line.</summary>
    private static (Vector3 Place, Vector3 Right, Vector3 Up) Approach(Vector3 place, Vector3 right, Vector3 up, float half, Vector3 eye)
    {
        var way = place - eye;
        // Place and size shrink about the eye by the same share, which keeps the look. With half 1
        // at distance 6 it is 1 - 1.5 / 6 = 0.75; the floor of 0.2 keeps near clouds from reaching
        // or passing the eye.
        float share = MathF.Max(1f - (half * 1.5f / MathF.Max(way.Length(), 0.01f)), 0.2f);
        return (eye + (way * share), right * share, up * share);
    }

    [StructLayout(LayoutKind.Sequential)]
    private readonly record struct Corner(Vector3 Place, Vector2 Uv, Vector4 Color);
}
