using System.Runtime.InteropServices;
using Raylib_cs;

namespace Engine.Rendering.Drawing;

/// <summary>The few calls to the graphics card that Raylib-cs leaves out.</summary>
internal static unsafe partial class Gl
{
    public const int ColorBuffer = 0x4000;
    public const int Floats = 0x1406;
    public const int Bytes = 0x1401;

    private const uint RenderBuffer = 0x8D41;
    private const uint Rgba8 = 0x8058;
    private const uint Depth24 = 0x81A6;
    private const uint Name = 0x1F01;

    private static readonly string[] s_softwareNames = ["llvmpipe", "softpipe", "swrast", "software", "GDI Generic", "Basic Render"];

    private static readonly delegate* unmanaged<int, uint*, void> s_generate = (delegate* unmanaged<int, uint*, void>)Find("glGenRenderbuffers");
    private static readonly delegate* unmanaged<int, uint*, void> s_delete = (delegate* unmanaged<int, uint*, void>)Find("glDeleteRenderbuffers");
    private static readonly delegate* unmanaged<uint, uint, void> s_bind = (delegate* unmanaged<uint, uint, void>)Find("glBindRenderbuffer");
    private static readonly delegate* unmanaged<uint, int, uint, int, int, void> s_store =
        (delegate* unmanaged<uint, int, uint, int, int, void>)Find("glRenderbufferStorageMultisample");

    /// <summary>False where the library does not hand out the calls; edges are then drawn without smoothing.</summary>
    public static bool HasMultisampling => s_generate != null && s_delete != null && s_bind != null && s_store != null;

    /// <summary>Whether the processor draws, because there is no graphics card or no driver for it. Needs a window.</summary>
    public static bool IsSoftware()
    {
        var ask = (delegate* unmanaged<uint, byte*>)Find("glGetString");
        string name = ask == null ? "" : Marshal.PtrToStringUTF8((nint)ask(Name)) ?? "";
        return s_softwareNames.Any(each => name.Contains(each, StringComparison.OrdinalIgnoreCase));
    }

    [LibraryImport("raylib", EntryPoint = "rlBlitFramebuffer")]
    public static partial void Copy(int fromX, int fromY, int fromRight, int fromTop, int toX, int toY, int toRight, int toTop, int buffers);

    /// <summary>A buffer that holds several samples for each pixel. Needs a window.</summary>
    public static uint CreateSamples(int width, int height, int samples, bool depth)
    {
        uint id;
        s_generate(1, &id);
        s_bind(RenderBuffer, id);
        s_store(RenderBuffer, samples, depth ? Depth24 : Rgba8, width, height);
        s_bind(RenderBuffer, 0);
        return id;
    }

    public static void DeleteSamples(uint id) => s_delete(1, &id);

    /// <summary>Makes reads of a depth texture answer which share of the four nearest pixels lies no nearer than a given depth.</summary>
    public static void CompareDepth(uint texture)
    {
        const uint Flat = 0x0DE1;
        var set = (delegate* unmanaged<uint, uint, int, void>)Find("glTexParameteri");
        Rlgl.EnableTexture(texture);
        set(Flat, 0x884C, 0x884E); // compare mode: with the reference
        set(Flat, 0x884D, 0x0203); // less or equal
        set(Flat, 0x2800, 0x2601); // linear, large
        set(Flat, 0x2801, 0x2601); // and small
        Rlgl.DisableTexture();
    }

    /// <summary>The frame buffer in use has no colours: older cards refuse it unless they are told.</summary>
    public static void DrawNoColor()
    {
        ((delegate* unmanaged<int, void>)Find("glDrawBuffer"))(0);
        ((delegate* unmanaged<int, void>)Find("glReadBuffer"))(0);
    }

    // raylib keeps the addresses that its loader found in exported variables.
    private static void* Find(string name)
    {
        nint library = NativeLibrary.Load("raylib", typeof(Raylib).Assembly, null);
        return NativeLibrary.TryGetExport(library, "glad_" + name, out nint variable) ? *(void**)variable : null;
    }
}
