using Engine.Input;

namespace Fernhoof.Widgets;

/// <summary>A button with two states and a look for each.</summary>
public class UIToggleButton : Component, IPointerClick
{
    public Status m_on = new();
    public Status m_off = new();

    private bool m_isOn;

    /// <summary>The player changed it to this state.</summary>
    public Action<bool>? m_onClick1 { get; set; }

    /// <summary>The player changed it.</summary>
    public Action? m_onClick2 { get; set; }

    public bool isOn => m_isOn;

    public virtual void initialize(bool defaultOn) => setToggle(defaultOn);

    public virtual void toggle() => setToggle(!m_isOn);

    /// <summary>Shows a state. Only the player's clicks are told.</summary>
    public virtual void setToggle(bool on) => show(on);

    /// <summary>The same, also where a button does more when it is toggled.</summary>
    public virtual void setToggleManually(bool toggle) => show(toggle);

    public virtual void OnPointerClick(PointerEvent pointer)
    {
        if (pointer.Button != PointerButton.Primary)
            return;

        toggle();
        m_onClick1?.Invoke(m_isOn);
        m_onClick2?.Invoke();
    }

    private void show(bool on)
    {
        m_isOn = on;
        foreach (Status.StatusGraphic shown in m_on.graphics.Concat(m_off.graphics))
            shown.graphic.Owner.SetActive(false);
        foreach (Status.StatusGraphic shown in (on ? m_on : m_off).graphics)
        {
            shown.graphic.Owner.SetActive(true);
            shown.graphic.Color = shown.color;
        }
    }

    /// <summary>What is shown in one state. A graphic may belong to both.</summary>
    public sealed class Status
    {
        public List<StatusGraphic> graphics = [];

        public void add(Graphic graphic, Color? color = null) => graphics.Add(new StatusGraphic(graphic, color ?? Color.White));

        public sealed record StatusGraphic(Graphic graphic, Color color);
    }
}
