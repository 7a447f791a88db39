namespace Engine.Canvas.Text;

/// <summary>What players typed, made fit to stand inside any other text.</summary>
public static class PlainText
{
    /// <summary>Angle brackets, which begin markup, become brackets that look like them.</summary>
    public static string Make(string text) => text.Replace('<', '‹').Replace('>', '›');
}
