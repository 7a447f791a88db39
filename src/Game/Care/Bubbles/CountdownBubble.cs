using Fernhoof.Widgets;

namespace Fernhoof.Care;

/// <summary>The look of a bubble that counts down over a thing of the farm.</summary>
public static class CountdownBubble
{
    internal const float Wide = 168f;

    /// <summary>How far it reaches above its place.</summary>
    internal const float Top = Rise + (High * 0.5f);

    private const float High = 52f;
    private const float Rise = 30f;

    /// <summary>It is no window on the stack: whoever opens it takes it away.</summary>
    public static T? open<T>(UIHudData data)
        where T : UIHud
    {
        if (GameResourceHelper.isNullInstance() || UIHelper.instance.mainSafeArea is not { } layer
            || GameResourceHelper.getInstance().instantateNotPool<T>((int)data.resourceId) is not { } bubble)
            return null;

        UIHelper.setParent(layer, bubble.Owner, SetParentOption.notFullAndReset());
        bubble.initialize(data);
        return bubble;
    }

    public static SceneObject build(string name, UIHud window, string icon, Action? clicked, out UICoolTime coolTime)
    {
        Label time = Ui.label("Left", RectTransform.Fill(50f, 0f, 14f, 2f), "", 22f, Theme.Ink, Anchor.Center, FontWeight.Black);
        coolTime = time.Owner.Add(new UICoolTime { m_coolTimeText = time });
        Box bubble = Ui.box("Bubble", new RectTransform { SizeDelta = new(Wide, High), AnchoredPosition = new(0f, Rise) }, Theme.Bubble with { Radius = 100f },
            Ui.icon("Icon", RectTransform.At(Anchor.Left, 8f, 0f, 38f, 38f), icon), time);
        if (clicked is not null)
            Ui.pressable(bubble, clicked);
        return new SceneObject(name, new RectTransform { SizeDelta = new(Wide, High) }) { Components = [window], Children = [bubble] };
    }
}
