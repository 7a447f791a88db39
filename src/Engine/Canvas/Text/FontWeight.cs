namespace Engine.Canvas.Text;

public enum FontWeight
{
    /// <summary>Running text.</summary>
    Medium,

    /// <summary>Names, buttons, numbers.</summary>
    Bold,

    /// <summary>Headings and big numbers, mostly outlined.</summary>
    Black,
}
