using System.Numerics;
using Engine.Canvas;
using Engine.Input;
using Engine.Objects;
using Engine.Rendering;
using Engine.Rendering.Painting;

namespace Engine.Hosting;

/// <summary>
/// Runs a world without a window, sound or real time: as fast as the machine can, the same every time. It plays as a
/// player does: what lies under something else can't be clicked.
/// </summary>
public class HeadlessHost : IDisposable
{
    public const float FrameSeconds = 1f / 60f;

    public HeadlessHost(int width = 1280, int height = 720)
    {
        Screen.Resize(width, height);
        FontFiles.Use();
        InputState.Current = new InputState();
        // Else a busy machine would need more frames for a scene, and chance would fall otherwise in it.
        World.Scenes.FrameBudget = TimeSpan.MaxValue;
    }

    public World World { get; } = new();

    private static InputState Input => InputState.Current;

    private TouchFinder Finder => new(World);

    public void Frame()
    {
        InputState.Current.BeginFrame();
        World.Step(FrameSeconds);
        ScreenCapture.Deliver(withoutInterface: true, ClearPicture);
        ScreenCapture.Deliver(withoutInterface: false, ClearPicture);
    }

    private static Texture ClearPicture() => new(Screen.Width, Screen.Height);

    public void Run(float seconds)
    {
        for (int frames = (int)MathF.Ceiling(seconds / FrameSeconds); frames > 0; frames--)
            Frame();
    }

    /// <summary>Steps until the condition holds; false when it did not within the time.</summary>
    public bool RunUntil(Func<bool> condition, float atMostSeconds = 30f)
    {
        for (int frames = (int)(atMostSeconds / FrameSeconds); frames > 0 && !condition(); frames--)
            Frame();
        return condition();
    }

    /// <summary>
    /// Presses and releases the pointer on the first interface object of that name, or path such as "Shop/BuyButton", that
    /// can be touched. Throws with the reason if there is none.
    /// </summary>
    public void Click(string name) => Click(Finder.Find(name));

    public void Click(SceneObject target) => ClickAt(TouchFinder.PointOn(target));

    /// <summary>At a place in pixels from the lower left.</summary>
    public void ClickAt(Vector2 screen)
    {
        Input.Click(screen);
        Settle();
    }

    /// <summary>Drags from the middle of an object by canvas units, y up, within some frames.</summary>
    public void Drag(string name, float x, float y, int frames = 10)
    {
        var from = TouchFinder.PointOn(Finder.Find(name));
        var way = new Vector2(x, y) * Screen.Width / CanvasRoot.SizeFor(Screen.Size).X;
        Input.MoveTo(from);
        Input.Press();
        Frame();
        for (int i = 1; i <= frames; i++)
        {
            Input.MoveTo(from + (way * i / frames));
            Frame();
        }
        Input.Release();
        Frame();
    }

    /// <summary>Turns the wheel over an object; down is negative.</summary>
    public void Scroll(string name, float notches)
    {
        Input.MoveTo(TouchFinder.PointOn(Finder.Find(name)));
        Input.Scroll(new(0f, notches));
        Run(0.5f);
    }

    /// <summary>Types into what has the keyboard.</summary>
    public void Type(string text)
    {
        Input.Type(text);
        Frame();
    }

    public void Key(Key key)
    {
        Input.Press(key);
        Input.Release(key);
        Settle();
    }

    /// <summary>Whether a press in the middle of such an object would reach it.</summary>
    public bool CanTouch(string name) => Finder.TryFind(name) is not null;

    public virtual void Dispose()
    {
        World.Dispose();
        GC.SuppressFinalize(this);
    }

    /// <summary>Steps until everything that was fed has taken effect.</summary>
    private void Settle()
    {
        do
            Frame();
        while (!Input.IsSettled);
    }
}
