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

    private readonly WindowOptions _options;
    private readonly ScenePainter _painter;
    private readonly ICanvasPainter? _interface;
    private readonly WindowInput _input = new();
    private readonly FrameGovernor _governor = new();
    private readonly FrameSaver _saver = new();
    private readonly FrameClock _clock = new(FramesPerSecond);
    private readonly bool _isSoftware;
    private readonly PosixSignalRegistration[] _signals;
    private readonly AwakeScreen _awakeScreen = new();
    private volatile bool _isAskedToEnd;
    private bool _isClosed;
    private bool _isPaused;
    private bool _hasFocus;
    private bool _mustDraw;
    private bool _isSceneNew;
    private int _displayRate = FramesPerSecond;

    /// <exception cref="NoDisplayException">There is no display, or it can't draw.</exception>
    public WindowHost(WindowOptions options)
    {
        _options = options;
        if (!DisplayServer.CanDraw())
            throw new NoDisplayException();
        LargeBlocks.Keep();
        Raylib.SetTraceLogLevel(TraceLogLevel.Warning);
        // Minimised, the library would otherwise wait for the player, deaf to the close button and to the end of the session.
        Raylib.SetConfigFlags(ConfigFlags.ResizableWindow | ConfigFlags.AlwaysRunWindow);
        Raylib.InitWindow(options.Width, options.Height, options.Title);
        if (!Raylib.IsWindowReady())
            throw new NoDisplayException();
        DisplayServer.WatchLoss(World.Quit);
        // Escape is the game's own "back".
        Raylib.SetExitKey(KeyboardKey.Null);
        Raylib.SetWindowMinSize(640, 400);
        InputState.Current.Layout = KeyboardLayout.FindLetter;
        _isSoftware = Gl.IsSoftware();
        // Where the processor draws there is no display to wait for, only a copy to make.
        if (options.Script is null && !_isSoftware)
            Raylib.SetWindowState(ConfigFlags.VSyncHint);
        FollowWindow();
        Screen.Display = DisplaySize();
        if (options.Script is null)
        {
            Screen.Asked += ResizeWindow;
            Screen.FullAsked += FillDisplay;
            ResizeWindow(options.Width, options.Height);
            // There is none when nothing was copied yet, or a picture.
            InputState.Current.CopiedText = static () => Raylib.GetClipboardText_() ?? "";
        }
        _painter = new ScenePainter();
        _interface = options.Interface?.Invoke();
        // Ctrl+C and the end of the session are ways to close the game too: it must get to save.
        _signals = [.. new[] { PosixSignal.SIGINT, PosixSignal.SIGTERM, PosixSignal.SIGHUP }.Select(signal => PosixSignalRegistration.Create(signal, EndSoon))];
        World.Scenes.SceneLoaded += _ =>
        {
            _isSceneNew = true;
            if (options.Script is null)
                _governor.Reset();
        };
    }

    public World World { get; } = new();

    /// <summary>Frames that were drawn. Those that would have looked like the one before are left out.</summary>
    public int DrawnFrames { get; private set; }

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
        if (_isAskedToEnd)
        {
            World.Quit();
            _isAskedToEnd = false;
        }
        else if (_isClosed)
            Close();
        if (World.HasQuit)
            return;
        WatchFocus();
        SetPaused(Raylib.IsWindowMinimized() || _options.Script is { IsMinimised: true });
        if (_isPaused && _options.Script is null)
        {
            // Nothing to see: leave the machine to others until the window is back.
            FrameClock.Sleep(0.05);
            Poll();
            return;
        }

        _mustDraw |= FollowWindow();
        if (_options.Script is { } script)
            Play(script);
        _clock.Begin();
        if (!_isPaused)
        {
            InputState.Current.BeginFrame();
            World.Step(_options.Script is null ? _clock.Delta : 1f / FramesPerSecond);
            ListenAgain();
        }
        bool isDrawn = Show();
        if (_options.Script is not null)
        {
            if (!isDrawn)
                Poll();
            return;
        }
        _clock.Rest(isDrawn && !_isSoftware ? _displayRate : 0);
        ListenAgain();
    }

    public void Dispose()
    {
        if (!Raylib.IsWindowReady())
            return;
        Screen.Asked -= ResizeWindow;
        Screen.FullAsked -= FillDisplay;
        DisplayServer.WatchLoss(null);
        foreach (var signal in _signals)
            signal.Dispose();
        _awakeScreen.Dispose();
        if (_options.StopsKeyAids)
            KeyAids.GiveBack();
        World.Dispose();
        _interface?.Dispose();
        _painter.Dispose();
        CardMemory.Empty();
        Raylib.CloseWindow();
    }

    private static Vector2 DisplaySize()
    {
        int monitor = Raylib.GetCurrentMonitor();
        var size = new Vector2(Raylib.GetMonitorWidth(monitor), Raylib.GetMonitorHeight(monitor));
        return size is { X: > 0f, Y: > 0f } ? size : Screen.Size;
    }

    /// <summary>A Mac counts windows and the pointer's place in points, and each may have several pixels. Other systems count pixels.</summary>
    internal static Vector2 PixelsPerPoint() => OperatingSystem.IsMacOS() ? Raylib.GetWindowScaleDPI() : Vector2.One;

    /// <summary>True when the picture got another size.</summary>
    private static bool FollowWindow()
    {
        var before = Screen.Size;
        var size = new Vector2(Raylib.GetScreenWidth(), Raylib.GetScreenHeight()) * PixelsPerPoint();
        Screen.Resize((int)size.X, (int)size.Y);
        return Screen.Size != before;
    }

    private static void ResizeWindow(int width, int height)
    {
        // Bars of the desktop and the window's own frame need room too.
        const float Share = 0.9f;
        if (Screen.IsFull)
            return;
        // As large as other programs where the player has everything enlarged.
        var wanted = new Vector2(width, height) * Vector2.Max(Raylib.GetWindowScaleDPI(), Vector2.One) / PixelsPerPoint();
        var most = DisplaySize() * Share;
        var size = wanted * MathF.Min(1f, MathF.Min(most.X / wanted.X, most.Y / wanted.Y));
        if ((int)size.X == Raylib.GetScreenWidth() && (int)size.Y == Raylib.GetScreenHeight())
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

    private void Close()
    {
        _isClosed = false;
        World.Close();
        // There is a question, and nobody sees it there.
        if (!World.HasQuit && Raylib.IsWindowMinimized())
            Raylib.RestoreWindow();
    }

    private void EndSoon(PosixSignalContext context)
    {
        context.Cancel = true;
        _isAskedToEnd = true;
        // Windows ends the process of a closed console when this returns, and after five seconds anyway.
        if (OperatingSystem.IsWindows())
            SpinWait.SpinUntil(() => !_isAskedToEnd, TimeSpan.FromSeconds(5));
    }

    private void Poll()
    {
        WaitingClicks.Find();
        Raylib.PollInputEvents();
        Hear();
    }

    // Once after each poll: the window's library forgets at the next one what was pressed, the close button too.
    private void Hear()
    {
        _isClosed |= Raylib.WindowShouldClose();
        if (_options.Script is null && !_isPaused)
            _input.Read(InputState.Current);
    }

    /// <summary>Draws the frame, if there is something new to see; true when it did.</summary>
    private bool Show()
    {
        bool isAsked = _options.Script is { WantsPicture: true } || ScreenCapture.IsWanted || _mustDraw;
        // Nobody sees the frames of a script, and drawing is most of the work.
        bool isPlayed = _options.Script is null || _options.DrawsAsPlayed;
        if (!isAsked && !(isPlayed && IsNew()))
            return false;

        bool showsWorld = ScenePainter.ShowsWorld(World);
        if (isPlayed)
            Draw(isAsked);
        else
            DrawFinely();
        // Not by EndDrawing, which also looks at the input: every look must go through Poll.
        Rlgl.DrawRenderBatchActive();
        Raylib.SwapScreenBuffer();
        Poll();
        _mustDraw = false;
        DrawnFrames++;
        // Now the card has let go of the scene before, and the new one has taken what it needs.
        if (_isSceneNew && !World.Scenes.IsLoading)
        {
            _isSceneNew = false;
            LargeBlocks.GiveBack();
        }
        _saver.Drew(World.Time.UnscaledElapsed);
        if (showsWorld && _options.Script is null)
            _governor.Watch(_clock.Passed, _isSoftware ? 0 : _displayRate);
        return true;
    }

    private bool IsNew()
    {
        double now = World.Time.UnscaledElapsed;
        bool showsWorld = ScenePainter.ShowsWorld(World);
        float calmRate = showsWorld && _isSoftware && Camera.Main is { } camera ? camera.CalmRate : 0f;
        if (!_options.DrawsAll && !_saver.HasTime(now, calmRate, World.IsAway, InputState.Current.WasTouched))
            return false;
        _painter.DrawPictures(World, all: false);
        return (_interface?.Prepare(World) ?? false) | showsWorld || _options.DrawsAll || _saver.IsStale(now);
    }

    private void Draw(bool isAsked)
    {
        if (isAsked)
        {
            _painter.DrawPictures(World, all: true);
            _interface?.Prepare(World);
        }
        Raylib.BeginDrawing();
        Raylib.ClearBackground(Color.Black);
        _painter.Draw(World);
        ListenAgain();
        ScreenCapture.Deliver(withoutInterface: true, ReadScreen);
        _interface?.Draw();
        _painter.DrawOverInterface(World);
        ScreenCapture.Deliver(withoutInterface: false, ReadScreen);
        if (_options.Script?.TakeShot() is { } file)
        {
            ReadScreen().SavePng(file);
            Console.WriteLine($"Saved {file}");
        }
    }

    // The window only knows what is pressed when it looks. On a slow machine a quick click would begin and end within one frame,
    // so it looks more often.
    private void ListenAgain()
    {
        if (_options.Script is null)
            Poll();
    }

    // A single picture may take its time.
    private void DrawFinely()
    {
        var chosen = RenderSettings.Quality;
        RenderSettings.Quality = RenderQuality.High;
        Draw(isAsked: true);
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
            _mustDraw = true;
        }
        if (script.IsDone)
            World.Quit();
    }

    private void WatchFocus()
    {
        bool hasFocus = Raylib.IsWindowFocused();
        if (hasFocus == _hasFocus)
            return;
        _hasFocus = hasFocus;
        // It may be back on another display. Asking takes too long for every frame.
        if (hasFocus)
            _displayRate = Raylib.GetMonitorRefreshRate(Raylib.GetCurrentMonitor()) is > 0 and var rate ? rate : FramesPerSecond;
        // A script needs no keyboard.
        if (_options.Script is not null)
            return;
        // Whatever came between may have taken the picture along.
        _mustDraw = true;
        if (hasFocus)
            World.Return();
        else
            World.Leave();
        if (!_options.StopsKeyAids)
            return;
        if (hasFocus)
            KeyAids.Take();
        else
            KeyAids.GiveBack();
    }

    private void SetPaused(bool paused)
    {
        if (_isPaused == paused)
            return;
        _isPaused = paused;
        _mustDraw |= _options.Script is null;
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
