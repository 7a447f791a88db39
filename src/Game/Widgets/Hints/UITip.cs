namespace Fernhoof.Widgets;

/// <summary>Says what its object is, or does, once the pointer rests on it.</summary>
public class UITip : Component
{
    /// <summary>Looked up when it is shown: the language may have changed since.</summary>
    public string m_textCode = "";

    /// <summary>For a text that depends on what the object shows.</summary>
    public Func<string>? m_text;

    public string text => m_text?.Invoke() ?? (m_textCode.Length > 0 ? StringHelper.get(m_textCode) : "");
}
