/*
 * Draws rain or snow as one mesh of small quads around the camera, with the vertex shader given
 * the box, fall and shape to work from. Four meshes are built once, and the weather's amount picks
 * among them, so no vertices are rebuilt per picture.
 */
using System.Numerics;
using Engine.Maths;
using Engine.Resources;

namespace Engine.Rendering.Drawing;

internal sealed class WeatherPainter
{
    /// <summary>
    /// Four corners each make 10400 vertices, which the 16-bit indices can still number; they end
    /// at 65535.
    /// </summary>
    private const int Most = 2600;

    private readonly ShaderProgram _program = new("weather.vert", ["weather.frag"]);
    private readonly ModelMesh[] _meshes = [.. Enumerable.Range(1, 4).Select(static quarter => MakeMesh(Most * quarter / 4))];

    public void Draw(Precipitation weather, SceneLight light, Viewpoint view)
    {
        bool snow = weather.Kind == PrecipitationKind.Snow;
        _program.Use();
        _program.Set("viewProjection", view.Projection);
        _program.Set("eyePlace", view.Eye);
        _program.Set("across", view.Across);
        _program.Set("up", view.Up);
        _program.Set("box", snow ? new Vector3(18f, 11f, 18f) : new Vector3(16f, 12f, 16f));
        _program.Set("fall", snow ? new Vector3(0.5f, -1.3f, 0.3f) : new Vector3(0.9f, -13f, 0.5f));
        _program.Set("shape", snow ? new Vector4(0.03f, 0.03f, 0.25f, light.Wind.W) : new Vector4(0.006f, 0.32f, 0f, light.Wind.W));
        _program.Set("round", snow ? 1f : 0f);
        var color = light.Brightness * (snow ? new Vector3(1.05f) : new Vector3(0.85f, 0.93f, 1f));
        _program.Set("tint", new Vector4(Vector3.Min(color, Vector3.One), snow ? 0.9f : 0.6f));
        // Amount 0.5 picks index 2 with 1950 quads; 1 would give 4 and is held at 3. Amount 0
        // still draws 650.
        CardMesh.Of(_meshes[Math.Clamp((int)(weather.Amount * 4f), 0, 3)]).Draw();
    }

    private static ModelMesh MakeMesh(int count)
    {
        var dice = new RandomSource(7);
        var places = new Vector3[count * 4];
        var corners = new Vector2[count * 4];
        ushort[] indices = new ushort[count * 6];
        for (int i = 0; i < count; i++)
        {
            var place = new Vector3(dice.Value, dice.Value, dice.Value);
            for (int corner = 0; corner < 4; corner++)
            {
                // All four corners share one place, so the quad has no area until the shader
                // spreads it by the texture coordinates.
                places[(i * 4) + corner] = place;
                corners[(i * 4) + corner] = new Vector2(corner is 1 or 2 ? 1f : 0f, corner >= 2 ? 1f : 0f);
            }
            int first = i * 4;
            // Two triangles share the diagonal from 0 to 2; quad 1 gets 4, 5, 6, 4, 6, 7.
            ReadOnlySpan<int> order = [0, 1, 2, 0, 2, 3];
            for (int k = 0; k < 6; k++)
                indices[(i * 6) + k] = (ushort)(first + order[k]);
        }
        return new ModelMesh { Positions = places, TexCoords = corners, Normals = [], Colours = [], Indices = indices };
    }
}
