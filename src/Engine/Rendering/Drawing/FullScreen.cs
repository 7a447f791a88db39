using Raylib_cs;

namespace Engine.Rendering.Drawing;

/// <summary>One triangle over the whole target; the shader finds its corners by itself.</summary>
internal sealed class FullScreen
{
    private readonly uint _array = Rlgl.LoadVertexArray();

    public void Draw()
    {
        Rlgl.EnableVertexArray(_array);
        Rlgl.DrawVertexArray(0, 3);
    }
}
