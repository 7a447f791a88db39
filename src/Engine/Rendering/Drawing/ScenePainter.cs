/*
 * Runs the drawing of a world, camera by camera, into targets off the window. DrawPictures renews
 * the textures of cameras with a Target, Draw makes the main view and grades it onto the window,
 * and DrawOverInterface lays its cameras on top of what is there. All three go through DrawCamera,
 * which sets the order of shadows, solid things, sky, clear things, particles and weather.
 * Raylib's batch is flushed before and its state restored after, since its own drawing shares the
 * same graphics state. Targets and the shadow map are kept between frames and rebuilt when their
 * size or samples no longer fit.
 */
using Engine.Canvas;
using Engine.Objects;
using Raylib_cs;

namespace Engine.Rendering.Drawing;

/// <summary>Draws a world through its cameras. Needs an open window.</summary>
public sealed class ScenePainter : IDisposable
{
    private static readonly SceneLook s_studio = new()
    {
        FogOn = false,
        AmbientSky = Maths.Color.Hex(0x8E94A2),
        AmbientEquator = Maths.Color.Hex(0x85858A),
        AmbientGround = Maths.Color.Hex(0x74706A),
        Wind = 0.15f,
    };

    private readonly ModelPainter _models = new();
    private readonly SkyPainter _sky = new();
    private readonly GradePainter _grade = new();
    private readonly ParticlePainter _particles = new();
    private readonly WeatherPainter _weather = new();
    private readonly FullScreen _fullScreen = new();
    private readonly HashSet<Texture> _shown = [];
    private ShadowMap? _shadows;
    private SceneTarget? _screen;
    private SceneTarget? _over;

    /// <summary>Whether the player sees the world, and not only interface.</summary>
    public static bool ShowsWorld(World world) =>
        RenderScene.Of(world).All<Camera>().Exists(static camera => camera is { Target: null, OverInterface: true })
        || (RenderScene.Of(world).All<Camera>().Exists(static camera => camera.Target is null) && !world.Canvases.HidesWorld);

    /// <summary>Draws the portraits and other pictures that are due.</summary>
    /// <param name="world">That the cameras see.</param>
    /// <param name="all">Also those that would do as they are.</param>
    public void DrawPictures(World world, bool all)
    {
        CardMemory.Empty();
        var scene = RenderScene.Of(world);
        var cameras = scene.All<Camera>();
        if (!cameras.Exists(static camera => camera.Target is not null))
            return;
        // Raylib holds back its drawing in a batch. It has to go out before target and state
        // change, or it would land in the wrong place.
        Rlgl.DrawRenderBatchActive();
        // Sorts the scene's own list in place, so later readers meet the same order until another
        // camera enters.
        cameras.Sort(static (a, b) => a.Order.CompareTo(b.Order));
        world.Canvases.FindShown(_shown);
        foreach (var camera in cameras)
        {
            if (camera.Target is not { IsDisposed: false } target)
                continue;
            // A picture nobody sees is left out even when all are asked for. Otherwise cameras
            // without a Subject draw each time, and those with one ask the watch, which runs
            // before all is looked at and so stays up to date.
            if (camera.OnlyWhenShown && !_shown.Contains(target))
                target.Watch.Rest();
            else if (camera.Subject is null || target.Watch.IsDue(camera, scene, world.Time.UnscaledElapsed) || all)
                DrawPicture(world, scene, camera, target);
        }
        BackToRaylib();
    }

    /// <summary>Draws what the player sees of the world, except by cameras over the interface.</summary>
    public void Draw(World world)
    {
        // A wanted screen capture needs the world even behind an interface that covers it.
        if (world.Canvases.HidesWorld && !ScreenCapture.IsWanted)
            return;
        Rlgl.DrawRenderBatchActive();
        var scene = RenderScene.Of(world);
        var cameras = scene.All<Camera>();
        cameras.Sort(static (a, b) => a.Order.CompareTo(b.Order));
        var screen = ScreenTarget();
        bool any = false;
        foreach (var camera in cameras)
        {
            if (camera.Target is not null || camera.OverInterface)
                continue;
            // The first camera clears the whole target; later ones keep to their own part of it.
            DrawCamera(world, scene, camera, screen, clear: !any);
            any = true;
        }
        if (any)
        {
            screen.Finish();
            // BindWindow is handed over as a callback so that the grading can switch to the window
            // itself.
            _grade.Draw(_fullScreen, screen, scene.First<PostVolume>()?.Profile ?? PostProfile.Plain, BindWindow);
        }
        BackToRaylib();
    }

    /// <summary>Draws the cameras that lie over the interface, straight to the window.</summary>
    public void DrawOverInterface(World world)
    {
        var scene = RenderScene.Of(world);
        if (!scene.All<Camera>().Exists(static camera => camera is { OverInterface: true, Target: null }))
            return;
        Rlgl.DrawRenderBatchActive();
        // Full window size with four samples, whatever the quality and resolution scale are.
        _over ??= new SceneTarget(Screen.Width, Screen.Height, 4);
        if (_over.Width != Screen.Width || _over.Height != Screen.Height)
        {
            _over.Dispose();
            _over = new SceneTarget(Screen.Width, Screen.Height, 4);
        }
        bool any = false;
        foreach (var camera in scene.All<Camera>())
        {
            if (camera is not { OverInterface: true, Target: null })
                continue;
            DrawCamera(world, scene, camera, _over, clear: !any);
            any = true;
        }
        _over.Finish();
        // The window must be bound again before Raylib draws the picture onto it.
        BackToRaylib();
        // The target's colours are already multiplied by alpha; ordinary blending would do so
        // again and darken soft edges.
        Raylib.BeginBlendMode(BlendMode.AlphaPremultiply);
        // Raylib's own drawing counts as the window does.
        var window = new Rectangle(0f, 0f, Raylib.GetScreenWidth(), Raylib.GetScreenHeight());
        // The negative height turns the picture over, as the rows of a render target start at the
        // bottom.
        Raylib.DrawTexturePro(_over.Picture, new Rectangle(0f, 0f, _over.Width, -_over.Height), window, default, 0f, Color.White);
        Raylib.EndBlendMode();
    }

    public void Dispose()
    {
        _screen?.Dispose();
        _over?.Dispose();
        _grade.Dispose();
        _shadows?.Unload();
    }

    private void DrawPicture(World world, RenderScene scene, Camera camera, RenderTexture target)
    {
        // The target is made at the first drawing and kept in the RenderTexture, which is why
        // Dispose does not free it here.
        if (target.Uploaded is not SceneTarget card)
        {
            target.Uploaded = card = new SceneTarget(target.Width, target.Height, 4);
            target.ReadBack = card.Read;
        }
        DrawCamera(world, scene, camera, card, clear: true);
        card.Finish();
        CardMemory.MarkChanged();
    }

    private void DrawCamera(World world, RenderScene scene, Camera camera, SceneTarget target, bool clear)
    {
        var view = Viewpoint.Of(camera);
        // Studio light wins over the camera's own look, and that over the current one.
        var look = camera.HasStudioLight ? s_studio : camera.Look ?? SceneLook.Current;
        // Starting again each hour keeps the number small enough for fine steps in a float: 3725 s
        // becomes 125 s.
        float seconds = (float)(world.Time.Elapsed % 3600.0);
        // Cameras with a Target get shadows even if the settings turn them off for the screen.
        // Null leads to a map size of 0 below.
        var shadows = camera.DrawsShadows && (RenderSettings.DrawsShadows || camera.Target is not null) ? Shadows() : null;
        var sun = camera.HasStudioLight ? SunLight.Studio(view, shadows?.Size ?? 0) : SunLight.Of(scene.First<Light>(), view, shadows?.Size ?? 0);
        // The map is passed on only if the sun casts shadows, because otherwise it is not drawn
        // this time and would hold old content. Studio light goes without mist.
        var light = new SceneLight(look, sun, camera.HasStudioLight ? null : scene.First<GroundFog>(), view, sun.ShadowStrength > 0f ? shadows : null, seconds);
        var renderers = scene.All<Renderer>();

        Rlgl.EnableDepthTest();
        Rlgl.EnableDepthMask();
        if (sun.ShadowStrength > 0f)
        {
            // Comes before target.Begin, since the map is drawn into as a target of its own.
            // SunLight must give no strength for a map size of 0, or shadows would be null here.
            shadows!.Begin();
            _models.DrawShadows(renderers, camera, sun, light.Wind);
        }

        target.Begin();
        var part = camera.Viewport;
        // Viewport holds shares of the target: (0.5, 0, 0.5, 1) on 800 by 600 is the right half, x
        // 400 and width 400.
        int x = (int)(part.X * target.Width), y = (int)(part.Y * target.Height);
        int width = (int)(part.Z * target.Width), height = (int)(part.W * target.Height);
        Rlgl.Viewport(x, y, width, height);
        if (!clear)
        {
            // Clearing heeds the scissor but not the viewport; without it this camera would wipe
            // out the ones before.
            Rlgl.EnableScissorTest();
            Rlgl.Scissor(x, y, width, height);
        }
        Clear(camera, clear);
        _models.Collect(renderers, camera, view, sun, height);
        _models.DrawSolid(light, view);
        // After the ground, so that only what is left of the sky has to be painted.
        if (camera.Background == CameraBackground.Sky)
            _sky.Draw(_fullScreen, look, sun, view, seconds);
        // Clear things are still hidden by solid ones, but leave no depth that would cut off
        // others drawn after them.
        Rlgl.DisableDepthMask();
        _models.DrawClear(light, view);
        Rlgl.SetBlendMode(BlendMode.AlphaPremultiply);
        _particles.Draw(scene.All<ParticleSystem>(), camera, light, view);
        // Rain and the like are left out for a camera that has a Subject.
        if (camera.Subject is null)
        {
            Rlgl.DisableBackfaceCulling();
            foreach (var weather in scene.All<Precipitation>())
                _weather.Draw(weather, light, view);
            Rlgl.EnableBackfaceCulling();
        }
        // Clearing depth obeys this mask, so leaving it off would make a later clear do nothing to
        // the depth.
        Rlgl.EnableDepthMask();
        Rlgl.DisableScissorTest();
    }

    private static void Clear(Camera camera, bool first)
    {
        // The first camera has nothing to keep, so it goes on to a full clear.
        if (camera.Background == CameraBackground.Keep && !first)
        {
            // Only the depth: what is drawn now lies in front of everything before it.
            Rlgl.ColorMask(false, false, false, false);
            Rlgl.ClearScreenBuffers();
            Rlgl.ColorMask(true, true, true, true);
            return;
        }
        // Multiplied by alpha like everything in the target: red 1 at alpha 0.5 is stored as 127.
        var color = camera.BackgroundColor;
        static byte Part(float value) => (byte)Math.Clamp(value * 255f, 0f, 255f);
        Rlgl.ClearColor(Part(color.R * color.A), Part(color.G * color.A), Part(color.B * color.A), Part(color.A));
        Rlgl.ClearScreenBuffers();
    }

    private ShadowMap Shadows()
    {
        int size = RenderSettings.Quality switch { RenderQuality.Low => 1024, _ => 2048 };
        // A change of quality between Low and the others swaps the map; the old one is unloaded
        // first.
        if (_shadows is null || _shadows.Size != size)
        {
            _shadows?.Unload();
            _shadows = new ShadowMap(size);
        }
        return _shadows;
    }

    private SceneTarget ScreenTarget()
    {
        float scale = RenderSettings.ResolutionScale;
        // Never below one pixel, however small the window or scale.
        int width = Math.Max((int)(Screen.Width * scale), 1), height = Math.Max((int)(Screen.Height * scale), 1);
        int samples = RenderSettings.Quality == RenderQuality.High ? 4 : 1;
        if (_screen is null || _screen.Width != width || _screen.Height != height || _screen.Samples != samples)
        {
            _screen?.Dispose();
            _screen = new SceneTarget(width, height, samples);
        }
        return _screen;
    }

    private static void BindWindow()
    {
        Rlgl.DisableFramebuffer();
        // Counts real pixels, which can be more than the screen size on dense displays.
        Rlgl.Viewport(0, 0, Raylib.GetRenderWidth(), Raylib.GetRenderHeight());
    }

    /// <summary>Leaves the card as Raylib's own drawing expects it.</summary>
    private static void BackToRaylib()
    {
        BindWindow();
        Rlgl.DisableShader();
        Rlgl.DisableVertexArray();
        Rlgl.DisableDepthTest();
        Rlgl.EnableBackfaceCulling();
        Rlgl.EnableColorBlend();
        Rlgl.SetBlendMode(BlendMode.Alpha);
        // DisableTexture works on the active slot, so slot 0 has to be chosen first.
        Rlgl.ActiveTextureSlot(0);
        Rlgl.DisableTexture();
    }
}
