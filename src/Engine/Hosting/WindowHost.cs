using System.Numerics;
using System.Runtime.InteropServices;
using Engine.Canvas;
using Engine.Input;
using Engine.Objects;
using Engine.Rendering;
using Engine.Rendering.Drawing;
using Raylib_cs;

namespace Engine.Hosting;

/// <summary>Shows a world in a window: reads the player's input, steps the world and draws it, until one of them quits.</summary>
public sealed class WindowHost : IDisposable
{
    private const int FramesPerSecond = 60;

    private readonly WindowOptions m_options;
    private readonly ScenePainter m_painter;
    private readonly ICanvasPainter? m_interface;
    private readonly WindowInput m_input = new();
    private readonly FrameGovernor m_governor = new();
    private readonly PosixSignalRegistration[] m_signals;
    private readonly AwakeScreen m_awakeScreen = new();
    private volatile bool m_isAskedToEnd;
    private bool m_isPaused;
    private bool m_hasFocus;
    private bool m_isNewSize;

    /// <exception cref="NoDisplayException">There is no display, or it can't draw.</exception>
    public WindowHost(WindowOptions options)
    {
        m_options = options;
        if (!DisplayServer.CanDraw())
            throw new NoDisplayException();
        LargeBlocks.Keep();
        Raylib.SetTraceLogLevel(TraceLogLevel.Warning);
        Raylib.SetConfigFlags(ConfigFlags.ResizableWindow);
        Raylib.InitWindow(options.Width, options.Height, options.Title);
        if (!Raylib.IsWindowReady())
            throw new NoDisplayException();
        DisplayServer.WatchLoss(World.Quit);
        // Escape is the game's own "back".
        Raylib.SetExitKey(KeyboardKey.Null);
        Raylib.SetWindowMinSize(640, 400);
        if (options.Script is null)
            Raylib.SetTargetFPS(FramesPerSecond);
        Screen.Resize(Raylib.GetScreenWidth(), Raylib.GetScreenHeight());
        Screen.Display = DisplaySize();
        if (options.Script is null)
        {
            Screen.Asked += ResizeWindow;
            Screen.FullAsked += FillDisplay;
            // On a small display a part of it would lie outside.
            if (Screen.Display.X <= options.Width || Screen.Display.Y <= options.Height)
                ResizeWindow(options.Width, options.Height);
        }
        m_painter = new ScenePainter { DrawsUnseenPictures = options.Script is not null && !options.DrawEveryFrame };
        m_interface = options.Interface?.Invoke();
        // Ctrl+C and the end of the session are ways to close the game too: it must get to save.
        m_signals = [.. new[] { PosixSignal.SIGINT, PosixSignal.SIGTERM, PosixSignal.SIGHUP }.Select(signal => PosixSignalRegistration.Create(signal, EndSoon))];
        World.Scenes.SceneLoaded += _ => m_governor.Reset();
    }

    public World World { get; } = new();

    /// <summary>Milliseconds that the last frame took to step and to draw, without waiting for the next one.</summary>
    public double FrameMilliseconds { get; private set; }

    /// <summary>Returns when the player closed the window, the game quit or the script ended.</summary>
    public void Run()
    {
        try
        {
            while (!World.HasQuit)
                Frame();
        }
        catch
        {
            // Errors of the game itself end with their hook. This one is of drawing: nothing can be shown any more, but saved.
            World.Quit();
            throw;
        }
    }

    public void Frame()
    {
        double start = Raylib.GetTime();
        if (Raylib.WindowShouldClose() || m_isAskedToEnd)
        {
            World.Quit();
            return;
        }
        WatchFocus();
        SetPaused(Raylib.IsWindowMinimized() || m_options.Script is { IsMinimised: true });
        if (m_isPaused && m_options.Script is null)
        {
            // Nothing to see: leave the machine to others until the window is back.
            Raylib.WaitTime(0.05);
            Poll();
            return;
        }

        if (Raylib.GetScreenWidth() != Screen.Width || Raylib.GetScreenHeight() != Screen.Height)
            Screen.Resize(Raylib.GetScreenWidth(), Raylib.GetScreenHeight());
        if (m_options.Script is { } script)
            Play(script);
        else
            m_input.Read(InputState.Current);
        if (!m_isPaused)
        {
            InputState.Current.BeginFrame();
            World.Step(m_options.Script is null ? Raylib.GetFrameTime() : 1f / FramesPerSecond);
            if (m_options.Script is null)
                m_governor.Watch(Raylib.GetFrameTime());
            ListenAgain();
        }
        if (m_options.Script is { WantsPicture: false } && !m_options.DrawEveryFrame && !ScreenCapture.IsWanted && !m_isNewSize)
        {
            // Nobody sees this frame, and drawing is most of the work.
            Poll();
            return;
        }
        if (m_options.DrawEveryFrame || m_options.Script is null)
            Draw();
        else
            DrawFinely();
        m_isNewSize = false;
        FrameMilliseconds = (Raylib.GetTime() - start) * 1000.0;
        Raylib.EndDrawing();
    }

    public void Dispose()
    {
        Screen.Asked -= ResizeWindow;
        Screen.FullAsked -= FillDisplay;
        DisplayServer.WatchLoss(null);
        foreach (var signal in m_signals)
            signal.Dispose();
        m_awakeScreen.Dispose();
        World.Dispose();
        m_interface?.Dispose();
        m_painter.Dispose();
        CardMemory.Empty();
        Raylib.CloseWindow();
    }

    private static Vector2 DisplaySize()
    {
        int monitor = Raylib.GetCurrentMonitor();
        var size = new Vector2(Raylib.GetMonitorWidth(monitor), Raylib.GetMonitorHeight(monitor));
        return size is { X: > 0f, Y: > 0f } ? size : Screen.Size;
    }

    private static void ResizeWindow(int width, int height)
    {
        // Bars of the desktop and the window's own frame need room too.
        const float Share = 0.9f;
        if (Screen.IsFull)
            return;
        var most = DisplaySize() * Share;
        var size = new Vector2(width, height) * MathF.Min(1f, MathF.Min(most.X / width, most.Y / height));
        if ((int)size.X == Screen.Width && (int)size.Y == Screen.Height)
            return;
        var corner = Raylib.GetMonitorPosition(Raylib.GetCurrentMonitor()) + ((DisplaySize() - size) / 2f);
        Raylib.SetWindowSize((int)size.X, (int)size.Y);
        Raylib.SetWindowPosition((int)corner.X, (int)corner.Y);
    }

    private static void FillDisplay(bool isFull)
    {
        if (isFull != Screen.IsFull)
            Raylib.ToggleBorderlessWindowed();
        Screen.IsFull = isFull;
    }

    private void EndSoon(PosixSignalContext context)
    {
        context.Cancel = true;
        m_isAskedToEnd = true;
    }

    // The window's library forgets a press of the close button at the next poll.
    private void Poll()
    {
        Raylib.PollInputEvents();
        m_isAskedToEnd |= Raylib.WindowShouldClose();
    }

    private void Draw()
    {
        Raylib.BeginDrawing();
        Raylib.ClearBackground(Color.Black);
        m_painter.Draw(World);
        ListenAgain();
        ScreenCapture.Deliver(withoutInterface: true, ReadScreen);
        m_interface?.Draw(World);
        m_painter.DrawOverInterface(World);
        ScreenCapture.Deliver(withoutInterface: false, ReadScreen);
        if (m_options.Script?.TakeShot() is { } file)
        {
            ReadScreen().SavePng(file);
            Console.WriteLine($"Saved {file}");
        }
    }

    // The window only knows what is pressed when it is asked. On a slow machine a quick click would begin and end within one
    // frame and never be seen, so it is asked more often.
    private void ListenAgain()
    {
        if (m_options.Script is not null)
            return;
        Poll();
        m_input.Read(InputState.Current);
    }

    // A single picture may take its time.
    private void DrawFinely()
    {
        var chosen = RenderSettings.Quality;
        RenderSettings.Quality = RenderQuality.High;
        Draw();
        RenderSettings.Quality = chosen;
    }

    private void Play(ScriptPlayer script)
    {
        script.BeforeFrame(World, InputState.Current);
        if (script.TakeResize() is var (width, height))
        {
            Raylib.SetWindowSize(width, height);
            Screen.Resize(width, height);
            // The first picture in a new size is still as large as the old one.
            m_isNewSize = true;
        }
        if (script.IsDone)
            World.Quit();
    }

    private void WatchFocus()
    {
        bool hasFocus = Raylib.IsWindowFocused();
        if (m_hasFocus && !hasFocus)
            World.Leave();
        m_hasFocus = hasFocus;
    }

    private void SetPaused(bool paused)
    {
        if (m_isPaused == paused)
            return;
        m_isPaused = paused;
        InputState.Current.ReleaseAll();
        World.Pause(paused);
    }

    private static unsafe Texture ReadScreen()
    {
        Rlgl.DrawRenderBatchActive();
        int width = Raylib.GetRenderWidth(), height = Raylib.GetRenderHeight();
        byte* data = Rlgl.ReadScreenPixels(width, height);
        byte[] pixels = new ReadOnlySpan<byte>(data, width * height * 4).ToArray();
        Raylib.MemFree(data);
        return new Texture(width, height, pixels) { Name = "screen" };
    }
}
