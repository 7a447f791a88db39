namespace Fernhoof.Widgets;

// Small signs that explain something when they are touched.
public static partial class Ui
{
    /// <summary>Says what a part is, or does, when the pointer rests on it. What it said before is replaced.</summary>
    public static T tip<T>(T part, string textCode)
        where T : Component
    {
        if (part.GetComponent<UITip>() is { } known)
            known.m_textCode = textCode;
        else
            part.Owner.Add(new UITip { m_textCode = textCode });
        // The pointer only finds what stops it.
        if (part.GetComponent<Graphic>() is { } graphic)
            graphic.IsTarget = true;
        return part;
    }
}
