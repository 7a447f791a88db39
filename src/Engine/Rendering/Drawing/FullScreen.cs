using Raylib_cs;

namespace Engine.Rendering.Drawing;

/// <summary>One triangle over the whole target; the shader finds its corners by itself.</summary>
internal sealed class FullScreen
{
    private readonly uint m_array = Rlgl.LoadVertexArray();

    public void Draw()
    {
        Rlgl.EnableVertexArray(m_array);
        Rlgl.DrawVertexArray(0, 3);
    }
}
