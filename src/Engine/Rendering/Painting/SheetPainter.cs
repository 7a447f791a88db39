/*
 * Copies a sheet's corners into one vertex buffer and draws its runs from there, with one of two
 * shader programs. Draw takes the runs from the sheet but the corners from the buffer, so a
 * changed sheet must go through Load first; an unchanged one can be drawn again without it. The
 * buffer is made by the first Load that has corners and replaced only when it is too small.
 */
using System.Numerics;
using Engine.Canvas;
using Engine.Maths;
using Engine.Rendering.Drawing;
using Raylib_cs;

namespace Engine.Rendering.Painting;

/// <summary>Brings a <see cref="QuadSheet"/> to the screen. Needs an open window.</summary>
internal sealed unsafe class SheetPainter : IDisposable
{
    private readonly ShaderProgram _exact = new("canvas.vert", ["canvas.frag"], ["EXACT"]);
    private readonly ShaderProgram _smooth = new("canvas.vert", ["canvas.frag"]);
    private readonly uint _array = Rlgl.LoadVertexArray();
    private uint _buffer;
    /// <summary>
    /// Counted in corners, not bytes.
    /// </summary>
    private int _room;

    /// <summary>Copies the corners to the card, once for all frames that show them.</summary>
    public void Load(QuadSheet sheet)
    {
        var corners = sheet.Corners;
        if (corners.IsEmpty)
            return;
        fixed (CanvasCorner* data = corners)
        {
            // Half as much again, so a slowly growing sheet does not need a new buffer each time:
            // 1000 corners make room for 1500. The old content may go, as all corners are written
            // next.
            if (corners.Length > _room)
                MakeRoom(corners.Length * 3 / 2);
            Rlgl.UpdateVertexBuffer(_buffer, data, corners.Length * sizeof(CanvasCorner), 0);
        }
    }

    /// <summary>Draws the sheet that was loaded last.</summary>
    public void Draw(QuadSheet sheet)
    {
        // Draws what Raylib has gathered so far, before the state it relies on changes.
        Rlgl.DrawRenderBatchActive();
        Rlgl.SetBlendMode(BlendMode.AlphaPremultiply);
        Rlgl.EnableVertexArray(_array);
        var screen = Matrix4x4.CreateOrthographicOffCenter(0f, Screen.Width, Screen.Height, 0f, 0f, 1f);
        ShaderProgram? used = null;
        uint texture = 0;
        var runs = sheet.Runs;
        for (int i = 0; i < runs.Length; i++)
        {
            var run = runs[i];
            // A run knows only its start; it ends where the next begins, the last one at the end
            // of the corners.
            int end = i + 1 < runs.Length ? runs[i + 1].First : sheet.Corners.Length;
            var program = run.IsExact ? _exact : _smooth;
            if (program != used)
            {
                program.Use();
                program.Set("viewProjection", screen);
            }
            // Here used is still the program of the run before, so a change of program sets the
            // picture again even if the texture stays.
            if (program != used || texture != run.Texture)
                program.Set("picture", 0, run.Texture);
            (used, texture) = (program, run.Texture);
            if (run.Cut is { } cut)
                Cut(cut);
            Rlgl.DrawVertexArray(run.First, end - run.First);
            if (run.Cut is not null)
                Rlgl.DisableScissorTest();
        }
        Rlgl.DisableVertexArray();
        Rlgl.DisableTexture();
        Rlgl.DisableShader();
        Rlgl.SetBlendMode(BlendMode.Alpha);
    }

    public void Dispose()
    {
        Rlgl.UnloadVertexArray(_array);
        if (_buffer != 0)
            Rlgl.UnloadVertexBuffer(_buffer);
    }

    // Not with Raylib's own call, which lets go of the program in use. The card counts from below.
    private static void Cut(Rect area)
    {
        int height = (int)MathF.Ceiling(area.Height);
        Rlgl.EnableScissorTest();
        Rlgl.Scissor((int)area.X, Screen.Height - (int)area.Y - height, (int)MathF.Ceiling(area.Width), height);
    }

    private void MakeRoom(int corners)
    {
        if (_buffer != 0)
            Rlgl.UnloadVertexBuffer(_buffer);
        _room = corners;
        int size = sizeof(CanvasCorner);
        // The vertex array remembers the buffer along with the layout, so each new buffer needs
        // its attributes set again.
        Rlgl.EnableVertexArray(_array);
        _buffer = Rlgl.LoadVertexBuffer(null, corners * size, true);
        // Must match the fields of CanvasCorner: Place at byte 0, Source at 8, Color at 16, whose
        // four bytes reach the shader as 0 to 1.
        Rlgl.SetVertexAttribute(0, 2, Gl.Floats, false, size, 0);
        Rlgl.SetVertexAttribute(1, 2, Gl.Floats, false, size, sizeof(Vector2));
        Rlgl.SetVertexAttribute(3, 4, Gl.Bytes, true, size, 2 * sizeof(Vector2));
        Rlgl.EnableVertexAttribute(0);
        Rlgl.EnableVertexAttribute(1);
        Rlgl.EnableVertexAttribute(3);
        Rlgl.DisableVertexArray();
    }
}
