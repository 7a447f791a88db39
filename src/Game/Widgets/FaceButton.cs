namespace Fernhoof.Widgets;

/// <summary>A button with a face of <see cref="Ui"/>, and the parts of it that windows change.</summary>
public class FaceButton : Button
{
    private Label? m_caption;
    private Image? m_picture;

    public Label text
    {
        get => m_caption ?? throw new InvalidOperationException($"The button '{Owner.Name}' has no text.");
        set => m_caption = value;
    }

    public Image icon
    {
        get => m_picture ?? throw new InvalidOperationException($"The button '{Owner.Name}' has no icon.");
        set => m_picture = value;
    }
}
