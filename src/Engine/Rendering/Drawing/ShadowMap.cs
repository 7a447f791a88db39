/*
 * Holds a square depth texture and the frame buffer that fills it: Begin binds and clears it for
 * the casters to be drawn, and Texture is then read by number.
 */
using Raylib_cs;

namespace Engine.Rendering.Drawing;

/// <summary>Distance from the sun to the first thing that it meets.</summary>
internal sealed class ShadowMap
{
    private readonly uint _target = Rlgl.LoadFramebuffer();

    public ShadowMap(int size)
    {
        Size = size;
        Texture = Rlgl.LoadTextureDepth(size, size, false);
        Gl.CompareDepth(Texture);
        Rlgl.FramebufferAttach(_target, Texture, FramebufferAttachType.Depth, FramebufferAttachTextureType.Texture2D, 0);
        Rlgl.EnableFramebuffer(_target);
        // Which colours are drawn is state of the bound frame buffer, so this must stand between
        // enabling and disabling.
        Gl.DrawNoColor();
        Rlgl.DisableFramebuffer();
    }

    public int Size { get; }
    public uint Texture { get; }

    public void Begin()
    {
        Rlgl.EnableFramebuffer(_target);
        Rlgl.Viewport(0, 0, Size, Size);
        Rlgl.ClearScreenBuffers();
    }

    /// <summary>Takes the texture along.</summary>
    public void Unload() => Rlgl.UnloadFramebuffer(_target);
}
