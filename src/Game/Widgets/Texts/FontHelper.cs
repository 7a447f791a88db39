namespace Fernhoof.Widgets;

/// <summary>Fonts for languages that want one of their own.</summary>
public class FontHelper : MonoSingleton<FontHelper>
{
    /// <summary>For Japanese; null: the usual ones have its characters.</summary>
    public FontWeight? m_jp;

    public FontWeight? jp => m_jp;
}
