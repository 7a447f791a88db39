using System.Numerics;
using Engine.Input;

namespace Fernhoof.Widgets;

/// <summary>Shows the <see cref="UITip"/> of whatever the pointer rests on, beside the pointer. One serves a whole scene.</summary>
public class UITips : Component
{
    /// <summary>Seconds that the pointer rests first: who only passes by is not bothered.</summary>
    private const float RestTime = 0.35f;

    /// <summary>Pixels that a hand on a mouse doesn't count.</summary>
    private const float Moved = 8f;

    private const float MaxWidth = 360f;
    private const float Distance = 30f;
    private const float EdgeMargin = 10f;

    private static readonly Vector2 s_padding = new(32f, 18f);

    /// <summary>Where it is looked what a balloon would cover, in shares of its size.</summary>
    private static readonly Vector2[] s_corners = [Vector2.Zero, new(-0.5f, -0.5f), new(0.5f, -0.5f), new(-0.5f, 0.5f), new(0.5f, 0.5f)];

    private Box m_balloon = null!;
    private Label m_label = null!;
    private UITip? m_tip;
    private float m_rested;

    /// <summary>Where the pointer pressed last: nothing is said there until it has been elsewhere.</summary>
    private Vector2? m_pressed;

    public bool isShown => m_balloon.Owner.ActiveSelf;

    public string text => isShown ? m_label.Text ?? "" : "";

    internal static SceneObject build()
    {
        var tips = new UITips { m_label = Ui.label("Text", new RectTransform { SizeDelta = new(MaxWidth, 160f) }, "", 19f, Color.White) };
        tips.m_label.Wraps = true;
        tips.m_balloon = Ui.box("Tip", new RectTransform(), Theme.Toast with { Radius = 16f }, tips.m_label);
        tips.m_balloon.IsTarget = false;
        tips.m_balloon.Owner.SetActive(false);
        return new SceneObject("Tips", RectTransform.Fill()) { Components = [tips], Children = [tips.m_balloon] };
    }

    // A click may have led here: what lies under the pointer now is what was just chosen, and needs no explaining.
    protected override void OnWake() => m_pressed = InputState.Current.Pointer;

    protected override void OnUpdate()
    {
        UITip? tip = World.Canvases.Pointer.Hovered.OrNull()?.GetComponentInParent<UITip>();
        if (!ReferenceEquals(tip, m_tip))
        {
            (m_tip, m_rested) = (tip, 0f);
            hide();
        }

        Vector2 pointer = InputState.Current.Pointer;
        if (InputState.Current.IsDown())
        {
            m_pressed = pointer;
            hide();
        }
        else if (m_pressed is { } place && Vector2.Distance(place, pointer) > Moved)
        {
            m_pressed = null;
        }

        if (tip is null)
            return;

        m_rested += Time.UnscaledDelta;
        if (m_pressed is null && !isShown && m_rested >= RestTime)
            show(tip.text);
    }

    private void hide() => m_balloon.Owner.SetActive(false);

    private void show(string text)
    {
        if (text.Length == 0)
            return;

        m_label.Text = text;
        // Lines break at the full width, not at that of the last text.
        m_label.Rect().SizeDelta = new(MaxWidth, 160f);
        Vector2 room = Vector2.Min(m_label.PreferredSize, new(MaxWidth, 160f));
        m_label.Rect().SizeDelta = room with { X = MathF.Min(room.X + 2f, MaxWidth) };
        m_balloon.Rect().SizeDelta = room + s_padding;
        m_balloon.Rect().AnchoredPosition = findPlace(room + s_padding);
        m_balloon.Owner.SetActive(true);
    }

    /// <summary>Below the pointer, or where else it covers no other button. It is always whole on the screen.</summary>
    private Vector2 findPlace(Vector2 size)
    {
        Vector2 screen = CanvasRoot.SizeFor(Screen.Size);
        Vector2 pointer = ((InputState.Current.Pointer / Screen.Size) - new Vector2(0.5f)) * screen;
        Vector2 away = new Vector2(Distance) + (size * 0.5f);
        Vector2 most = Vector2.Max(Vector2.Zero, ((screen - size) * 0.5f) - new Vector2(EdgeMargin));
        float inwards = pointer.X > 0f ? -1f : 1f;
        Vector2 above = place(0f, away.Y - 8f), below = place(0f, -away.Y);
        if (pointer.Y - away.Y < -most.Y)
            below = above;
        Vector2[] places = [below, place(inwards * away.X, 0f), above];
        int free = Array.FindIndex(places, middle => !coversButton(middle, size, screen));
        return places[Math.Max(0, free)];

        Vector2 place(float x, float y) => Vector2.Clamp(pointer + new Vector2(x, y), -most, most);
    }

    private bool coversButton(Vector2 middle, Vector2 size, Vector2 screen)
    {
        foreach (Vector2 corner in s_corners)
        {
            Vector2 point = (((middle + (size * corner)) / screen) + new Vector2(0.5f)) * Screen.Size;
            if (World.Canvases.Pointer.FindTarget(point)?.GetComponentInParent<Button>() is { } button && !m_tip!.Owner.IsPartOf(button.Owner))
                return true;
        }

        return false;
    }
}
