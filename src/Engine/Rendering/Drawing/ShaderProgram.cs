using System.Numerics;
using System.Runtime.InteropServices;
using System.Text;
using Raylib_cs;

namespace Engine.Rendering.Drawing;

/// <summary>A program of the graphics card, put together from the files in Shaders.</summary>
internal sealed unsafe class ShaderProgram
{
    private readonly uint _id;
    private readonly Dictionary<string, int> _places = new(StringComparer.Ordinal);

    /// <param name="vertex">File that places the vertices.</param>
    /// <param name="fragment">Files that colour the pixels, joined in this order.</param>
    /// <param name="defines">Names that switch parts of the files on.</param>
    /// <param name="inserted">Code that a model brings along, put between the last two files.</param>
    public ShaderProgram(string vertex, string[] fragment, string[]? defines = null, string inserted = "")
    {
        string head = "#version 330\n" + string.Concat((defines ?? []).Select(static name => $"#define {name}\n"));
        string body = string.Concat(fragment.SkipLast(1).Select(Read)) + inserted + Read(fragment[^1]);
        byte[] vertexCode = Encoding.ASCII.GetBytes(head + Read(vertex) + "\0");
        byte[] fragmentCode = Encoding.ASCII.GetBytes(head + body + "\0");
        fixed (byte* v = vertexCode, f = fragmentCode)
            _id = Rlgl.LoadShaderCode((sbyte*)v, (sbyte*)f);
        if (_id == 0 || _id == Rlgl.GetShaderIdDefault())
            throw new InvalidOperationException($"The shader {vertex} + {string.Join(" + ", fragment)} does not compile; the log tells why.");
    }

    public void Use() => Rlgl.EnableShader(_id);

    // Each of these sets a value of the program in use.
    public void Set(string name, float value) => Send(name, &value, ShaderUniformDataType.Float);
    public void Set(string name, Vector2 value) => Send(name, &value, ShaderUniformDataType.Vec2);
    public void Set(string name, Vector3 value) => Send(name, &value, ShaderUniformDataType.Vec3);
    public void Set(string name, Vector4 value) => Send(name, &value, ShaderUniformDataType.Vec4);

    public void Set(string name, ReadOnlySpan<Vector4> values)
    {
        fixed (Vector4* data = values)
            Send(name, data, ShaderUniformDataType.Vec4, values.Length);
    }

    public void Set(string name, in Matrix4x4 value)
    {
        int place = PlaceOf(name);
        if (place >= 0)
            Rlgl.SetUniformMatrix(place, Matrix4x4.Transpose(value));
    }

    /// <param name="name">Of the sampler.</param>
    /// <param name="slot">Each picture of a program needs its own, from 0.</param>
    /// <param name="texture">Its number on the card.</param>
    public void Set(string name, int slot, uint texture)
    {
        int place = PlaceOf(name);
        if (place < 0)
            return;
        Rlgl.ActiveTextureSlot(slot);
        Rlgl.EnableTexture(texture);
        Rlgl.SetUniform(place, &slot, (int)ShaderUniformDataType.Int, 1);
    }

    private void Send(string name, void* value, ShaderUniformDataType type, int count = 1)
    {
        int place = PlaceOf(name);
        if (place >= 0)
            Rlgl.SetUniform(place, value, (int)type, count);
    }

    private int PlaceOf(string name)
    {
        ref int place = ref CollectionsMarshal.GetValueRefOrAddDefault(_places, name, out bool known);
        if (!known)
        {
            fixed (byte* text = Encoding.ASCII.GetBytes(name + "\0"))
                place = Rlgl.GetLocationUniform(_id, (sbyte*)text);
        }
        return place;
    }

    private static string Read(string file)
    {
        using var stream = typeof(ShaderProgram).Assembly.GetManifestResourceStream("Shaders." + file)
            ?? throw new ArgumentException($"There is no shader file '{file}'.", nameof(file));
        using var reader = new StreamReader(stream);
        return reader.ReadToEnd() + "\n";
    }
}
