/*
 * Turns the renderers of a scene into draw calls. Collect must run first for a view: it fills the
 * lists that DrawSolid and then DrawClear go through, while DrawShadows walks the renderers by
 * itself and needs no lists. Each draw works out a variant from the model, material and light,
 * takes the shader program for it from a cache or builds it, sets the values and draws the
 * CardMesh. The set of prepared programs is shared by the passes, so their order matters.
 */
using System.Numerics;
using System.Runtime.CompilerServices;
using Engine.Maths;
using Engine.Objects;
using Engine.Resources;
using Raylib_cs;

namespace Engine.Rendering.Drawing;

/// <summary>Draws models, to the picture and to the shadow map.</summary>
internal sealed class ModelPainter
{
    /// <summary>
    /// Painted models bring shader code of their own, so their programs are kept per model, and the
    /// weak key lets the entry go with the model. The number in the inner key is the mesh's bits of
    /// used paints.
    /// </summary>
    private readonly ConditionalWeakTable<ModelFile, Dictionary<(ModelVariant, ulong), ShaderProgram>> _painted = [];
    private readonly Dictionary<(ModelVariant, ulong), ShaderProgram> _plain = [];
    private readonly Dictionary<ModelVariant, ShaderProgram> _shadows = [];
    /// <summary>
    /// Programs that already have the values which stay the same for a whole pass, such as the view
    /// and the light. It must be emptied whenever those may have changed.
    /// </summary>
    private readonly HashSet<ShaderProgram> _prepared = [];
    /// <summary>
    /// Shared scratch space with three vectors for each bone, overwritten by every skinned draw.
    /// </summary>
    private readonly Vector4[] _bones = new Vector4[3 * Animation.Skeletal.Skeleton.MaxBones];
    private const int CullFront = 0;
    private const int CullBack = 1;

    private readonly List<ModelDraw> _solid = [];
    private readonly List<ModelDraw> _clear = [];

    /// <summary>Chooses what the camera sees, at which level of detail.</summary>
    public void Collect(List<Renderer> renderers, Camera camera, Viewpoint view, SunLight sun, float pixelsHigh)
    {
        _solid.Clear();
        _clear.Clear();
        foreach (var each in renderers)
        {
            if (each is not ModelRenderer renderer || !camera.DrawsLayer(renderer.Owner.Layer) || !camera.Shows(renderer.Owner))
                continue;
            var world = renderer.Transform.WorldMatrix;
            var bounds = ModelBounds.Of(renderer.Model);
            // The sphere grows by the largest scale, so that it still covers a model stretched
            // along one axis. A model scaled to nothing is skipped below.
            float size = LargestScale(world);
            var centre = Vector3.Transform(bounds.Centre, world);
            if (size <= 0f || !view.Sees(centre, bounds.Radius * size))
                continue;

            float depth = Vector3.Dot(centre - view.Eye, view.Ahead);
            // The level may be judged from another object's place, in a straight line. Without a
            // living one the depth along the view counts.
            float away = renderer.LevelEye is { } eye && eye.IsAlive() ? Vector3.Distance(centre, eye.Transform.Position) : depth;
            // The share of the picture's height times its pixels: a model that fills a tenth of
            // 1080 pixels counts as 108.
            int level = LevelOf(renderer, away, view.ShareOfHeight(centre, bounds.Height * size) * pixelsHigh);
            bool isBeyondShadows = !sun.Reaches(centre, bounds.Radius * size);
            for (int part = 0; part < renderer.Parts.Length; part++)
            {
                if (renderer.IsHidden(part))
                    continue;
                var material = renderer.Materials[part];
                // Either the material or the renderer's tint can make a part clear: a solid
                // material with a tint of 0.5 gives 0.5 and goes to the clear list.
                var list = material.Alpha * renderer.Tint.A < 0.999f ? _clear : _solid;
                // By the far end, so that a wide ground comes after what stands on it and hides it.
                list.Add(new ModelDraw(renderer, part, renderer.Parts[part].Level(level), material, world, depth + (bounds.Radius * size), isBeyondShadows));
            }
        }
        // Near ones first, so that the depth test can drop hidden pixels before they are shaded.
        _solid.Sort(static (a, b) => a.Depth.CompareTo(b.Depth));
        // Far ones first, because blending needs what lies behind to be there already.
        _clear.Sort(static (a, b) => b.Depth.CompareTo(a.Depth));
    }

    public void DrawSolid(SceneLight light, Viewpoint view)
    {
        // DrawClear does not empty this set, so it must be given the same light and view as the
        // DrawSolid before it.
        _prepared.Clear();
        Rlgl.DisableColorBlend();
        foreach (var draw in _solid)
            Draw(draw, light, view);
        Rlgl.EnableColorBlend();
    }

    public void DrawClear(SceneLight light, Viewpoint view)
    {
        if (_clear.Count == 0)
            return;
        // Fits the card's pictures, whose colours are already multiplied by alpha. The mode stays
        // set after the method returns.
        Rlgl.SetBlendMode(BlendMode.AlphaPremultiply);
        ModelRenderer? outlined = null;
        foreach (var draw in _clear)
        {
            // The outline is laid down once, just before the first fading part of a renderer; its
            // other fading parts then find it remembered.
            if (IsFading(draw) && draw.Renderer != outlined)
                Outline(outlined = draw.Renderer, light, view);
            Draw(draw, light, view);
        }
    }

    /// <summary>Solid by itself, but its whole model is faded.</summary>
    private static bool IsFading(in ModelDraw draw) => draw.Material.Alpha >= 0.999f;

    /// <summary>Only what is nearest of a fading model may be seen: the many layers of a mane would add up to a solid one.</summary>
    private void Outline(ModelRenderer renderer, SceneLight light, Viewpoint view)
    {
        // Writes depth alone, for all fading parts of this renderer. The colour draws that follow
        // are then tested against the nearest surface, and the layers behind it drop out.
        Rlgl.ColorMask(false, false, false, false);
        Rlgl.EnableDepthMask();
        foreach (var draw in _clear)
        {
            if (draw.Renderer == renderer && IsFading(draw))
                Draw(draw, light, view);
        }
        // Depth writing stays off from here on, so the clear parts drawn next do not hide one
        // another.
        Rlgl.DisableDepthMask();
        Rlgl.ColorMask(true, true, true, true);
    }

    /// <summary>Draws the simplest mesh of everything that casts a shadow into the map's part of the ground.</summary>
    public void DrawShadows(List<Renderer> renderers, Camera camera, SunLight sun, Vector4 wind)
    {
        _prepared.Clear();
        // Only the sides away from the sun: the simple meshes stick out of the fine ones here and there, and would shade them.
        Rlgl.SetCullFace(CullFront);
        Rlgl.DisableColorBlend();
        foreach (var each in renderers)
        {
            // Tint and material are tested apart and not multiplied: 0.6 for both still casts a
            // shadow, though together they make 0.36.
            if (each is not ModelRenderer { CastsShadow: true } renderer || !camera.DrawsLayer(renderer.Owner.Layer)
                || !camera.Shows(renderer.Owner) || renderer.Tint.A < 0.5f)
                continue;
            var world = renderer.Transform.WorldMatrix;
            var bounds = ModelBounds.Of(renderer.Model);
            if (!sun.Reaches(Vector3.Transform(bounds.Centre, world), bounds.Radius * LargestScale(world)))
                continue;
            for (int part = 0; part < renderer.Parts.Length; part++)
            {
                if (!renderer.IsHidden(part) && renderer.Materials[part].Alpha > 0.5f)
                    DrawShadow(renderer, part, world, sun, wind);
            }
        }
        // Later draws count on back faces being culled and on blending, so both are put back.
        Rlgl.SetCullFace(CullBack);
        Rlgl.EnableColorBlend();
    }

    private void DrawShadow(ModelRenderer renderer, int part, Matrix4x4 world, SunLight sun, Vector4 wind)
    {
        var mesh = CardMesh.Of(renderer.Parts[part].Levels[^1]);
        var material = renderer.Materials[part];
        // Only what changes the shape counts here, so materials that differ in colour, grain or
        // shine share one shadow program.
        var variant = OutlineOf(renderer, material, mesh);
        if (!_shadows.TryGetValue(variant, out var program))
            _shadows[variant] = program = new ShaderProgram("model.vert", ["shadow.frag"], Defines(variant));
        program.Use();
        if (_prepared.Add(program))
        {
            program.Set("viewProjection", sun.Space);
            program.Set("wind", wind);
        }
        program.Set("world", world);
        SetPose(program, renderer, variant);
        // A two-sided material switches culling off, so here both of its sides go into the map.
        SetCulling(material);
        mesh.Draw();
    }

    private void Draw(in ModelDraw draw, SceneLight light, Viewpoint view)
    {
        var renderer = draw.Renderer;
        var mesh = CardMesh.Of(draw.Mesh);
        // The shape, the colours and the light each add their own flags; together they choose the
        // program.
        var variant = OutlineOf(renderer, draw.Material, mesh) | ColoursOf(renderer, draw.Material) | light.Variant;
        // Not for painted models: they have many long programs, which would all be needed twice.
        if (draw.IsBeyondShadows && renderer.Model.Surface.Length == 0)
            variant &= ~(ModelVariant.Shadows | ModelVariant.Soft);
        // Plain models pass 0 for the paints, so that all of them with the same variant share one
        // program.
        var program = ProgramFor(renderer.Model, variant, renderer.Model.Surface.Length == 0 ? 0 : mesh.Paints);
        program.Use();
        if (_prepared.Add(program))
        {
            program.Set("viewProjection", view.Projection);
            light.ApplyTo(program);
        }
        // A program keeps its values from one draw to the next and is shared by many parts, so
        // what belongs to a renderer or material is set again each time.
        program.Set("world", draw.World);
        program.Set("tint", (draw.Material.Color * renderer.Tint).ToVector());
        program.Set("finish", new Vector2(draw.Material.Shine, draw.Material.Glow));
        program.Set("grain", draw.Material.Grain);
        if (draw.Material.Grain > 0f)
            program.Set("noise", 2, CardTexture.Of(NoisePicture.Shared).Id);
        if (draw.Material.Texture is { } picture)
            program.Set("picture", 1, CardTexture.Of(picture).Id);
        if (renderer.Model.Surface.Length > 0)
            program.Set("paint", renderer.Paint);
        SetPose(program, renderer, variant);
        SetCulling(draw.Material);
        mesh.Draw();
    }

    /// <summary>
    /// Looks in the shared cache for plain models and in the model's own for painted ones. A
    /// program is built at the first draw that needs it, and that draw has to wait for it.
    /// </summary>
    private ShaderProgram ProgramFor(ModelFile model, ModelVariant variant, ulong paints)
    {
        var programs = model.Surface.Length == 0 ? _plain : _painted.GetValue(model, static _ => []);
        if (programs.TryGetValue((variant, paints), out var program))
            return program;
        string[] fragment = ["light.glsl", "model.frag"];
        // Only paints found in the mesh become defines: bits 0 and 2 give HAS_ with the first and
        // the third paint name.
        var used = model.PaintNames.Where((_, slot) => (paints & (1ul << slot)) != 0).Select(static name => "HAS_" + name);
        program = model.Surface.Length == 0
            ? new ShaderProgram("model.vert", fragment, Defines(variant))
            : new ShaderProgram("model.vert", fragment, [.. Defines(variant), "PAINTED", .. used],
                $"uniform vec4 paint[{ModelFile.MaxPaints}];\n{model.Surface}\n");
        programs[(variant, paints)] = program;
        return program;
    }

    /// <summary>
    /// Skinned and Hair together give SKINNED and HAIR, so renaming a flag also changes what the
    /// shaders must test for. None has to be left out by name, because HasFlag is true for zero.
    /// </summary>
    private static string[] Defines(ModelVariant variant) =>
        [.. Enum.GetValues<ModelVariant>().Where(each => each is not (ModelVariant.None or ModelVariant.Outline) && variant.HasFlag(each))
            .Select(static each => each.ToString().ToUpperInvariant())];

    /// <summary>
    /// The flags that change where the points end up, used for both the picture and the shadow map
    /// so that the two agree.
    /// </summary>
    private static ModelVariant OutlineOf(ModelRenderer renderer, Material material, CardMesh mesh) =>
        (renderer.Model.Skeleton is null ? 0 : ModelVariant.Skinned) | (mesh.HasHair ? ModelVariant.Hair : 0) | (material.Sways ? ModelVariant.Sways : 0);

    private static ModelVariant ColoursOf(ModelRenderer renderer, Material material) =>
        (material.Texture is null ? 0 : ModelVariant.Picture) | (material.Grain > 0f ? ModelVariant.Grain : 0)
        | (material.Shine > 0f || renderer.Model.Surface.Length > 0 ? ModelVariant.Shine : 0);

    /// <summary>
    /// The skeleton must have no more than MaxBones bones, or the scratch array overflows. Variants
    /// without Skinned return before the skeleton is touched.
    /// </summary>
    private void SetPose(ShaderProgram program, ModelRenderer renderer, ModelVariant variant)
    {
        if (!variant.HasFlag(ModelVariant.Skinned))
            return;
        int count = renderer.Model.Skeleton!.Count;
        if (renderer.GetComponent<ModelAnimator>() is { } animator)
        {
            var bones = animator.Pose.Bones;
            for (int i = 0; i < count; i++)
            {
                var bone = bones[i];
                // Each vector is one column of the matrix, with the move in its last place. The
                // fourth column is always 0, 0, 0, 1 for such a matrix and is not sent.
                _bones[i * 3] = new Vector4(bone.M11, bone.M21, bone.M31, bone.M41);
                _bones[(i * 3) + 1] = new Vector4(bone.M12, bone.M22, bone.M32, bone.M42);
                _bones[(i * 3) + 2] = new Vector4(bone.M13, bone.M23, bone.M33, bone.M43);
            }
            program.Set("hair", new Vector2(animator.Pose.HairHang, animator.Pose.Shape.HairLength));
        }
        else
        {
            // Without an animator each bone gets the identity, so the model stands in its resting
            // shape.
            for (int i = 0; i < count; i++)
                (_bones[i * 3], _bones[(i * 3) + 1], _bones[(i * 3) + 2]) = (Vector4.UnitX, Vector4.UnitY, Vector4.UnitZ);
            program.Set("hair", Vector2.UnitY);
        }
        // Only the bones in use are sent; what an earlier, larger skeleton left behind them stays
        // out.
        program.Set("bones", _bones.AsSpan(0, count * 3));
    }

    private static void SetCulling(Material material)
    {
        if (material.TwoSided)
            Rlgl.DisableBackfaceCulling();
        else
            Rlgl.EnableBackfaceCulling();
    }

    /// <summary>
    /// Gives 0 for the finest level and higher numbers for simpler ones. AlwaysFinest wins over
    /// distances, and distances win over the size in pixels.
    /// </summary>
    private static int LevelOf(ModelRenderer renderer, float depth, float pixels)
    {
        if (renderer.AlwaysFinest)
            return 0;
        if (renderer.LevelDistances is { } distances)
        {
            float reach = RenderSettings.Quality switch { RenderQuality.High => 2f, RenderQuality.Medium => 1f, _ => 0.6f };
            int level = 0;
            // With distances 10 and 30, a depth of 12 gives level 0 in high quality, where the
            // first limit is 20, and level 1 in medium. Beyond the last limit the level equals the
            // number of distances. They must rise, as the loop stops at the first one not reached.
            while (level < distances.Length && depth >= distances[level] * reach)
                level++;
            return level;
        }
        float fine = RenderSettings.Quality == RenderQuality.High ? 170f : RenderSettings.Quality == RenderQuality.Medium ? 260f : 420f;
        // At 100 pixels, high quality gives level 1, since its limits are 170 and 51; the lowest
        // gives level 2, since its limits are 420 and 126.
        return pixels > fine ? 0 : pixels > fine * 0.3f ? 1 : 2;
    }

    /// <summary>
    /// The first three rows are where the model's axes end up, so their lengths are its scales: 1,
    /// 3 and 2 give 3. The root is taken once, after the largest square is found.
    /// </summary>
    private static float LargestScale(in Matrix4x4 m) => MathF.Sqrt(MathF.Max(
        (m.M11 * m.M11) + (m.M12 * m.M12) + (m.M13 * m.M13),
        MathF.Max((m.M21 * m.M21) + (m.M22 * m.M22) + (m.M23 * m.M23), (m.M31 * m.M31) + (m.M32 * m.M32) + (m.M33 * m.M33))));
}
