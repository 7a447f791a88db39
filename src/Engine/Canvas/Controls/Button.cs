using Engine.Canvas.Events;
using Engine.Input;
using Engine.Objects;

namespace Engine.Canvas.Controls;

/// <summary>Answers a click of the primary button. How it looks is up to other components of its object.</summary>
public class Button : Component, IPointerClick
{
    private double _answersFrom;

    /// <summary>What a click does. Further listeners may join.</summary>
    public Action? Clicked { get; set; }

    /// <summary>Off: it still stops the pointer, but does nothing.</summary>
    public bool Interactable { get; set; } = true;

    /// <summary>
    /// Seconds without an answer, after each click and after the button has come. Else the second click of a double click
    /// would count once more, or for a button that has just taken the place of another.
    /// </summary>
    public float Rest { get; set; }

    /// <summary>Whether a click would do something now, with the groups above it.</summary>
    public bool Answers
    {
        get
        {
            if (!Interactable || !IsActiveAndEnabled || Time.UnscaledElapsed < _answersFrom)
                return false;
            for (var each = Owner; each is not null; each = each.Parent)
            {
                if (each.GetComponent<CanvasGroup>() is { Enabled: true, Interactable: false })
                    return false;
            }
            return true;
        }
    }

    /// <summary>As if the player had clicked it.</summary>
    public void Click()
    {
        if (!Answers)
            return;
        BeginRest();
        Clicked?.Invoke();
    }

    protected internal override void OnEnabled() => BeginRest();

    void IPointerClick.OnPointerClick(PointerEvent pointer)
    {
        if (pointer.Button == PointerButton.Primary)
            Click();
    }

    private void BeginRest() => _answersFrom = Time.UnscaledElapsed + Rest;
}
