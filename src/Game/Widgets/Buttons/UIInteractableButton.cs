namespace Fernhoof.Widgets;

/// <summary>Switches the button of its object off and on, and greys out what it is told to.</summary>
public class UIInteractableButton : Component
{
    private const float Dark = 0.4f;
    private const float Faded = 0.3f;

    public List<Graphic> m_images = [];
    public List<Label> m_texts = [];

    /// <summary>Shown only while the button is on.</summary>
    public List<SceneObject> m_objects = [];

    /// <summary>Shown only while the button is off.</summary>
    public SceneObject? m_objDisableTouch;

    public Color m_notInteractableColor = new(0.5f, 0.5f, 0.5f, 1f);

    private readonly List<Color> m_oriImageColors = [];
    private readonly List<Color> m_oriTextColors = [];
    private Button? m_button;

    public Button? button => m_button;

    /// <summary>Finds the button and remembers the colours, once.</summary>
    public void initialize()
    {
        if (m_button is not null)
            return;

        m_button = GetComponent<Button>();
        if (Logx.isActive)
            Logx.assert(m_button is not null, "Failed UIInteractableButton, not find {0} button", Owner.Name);
        setOriColors();
    }

    public void setInteractable(bool isInteractable)
    {
        initialize();
        if (m_button is null)
            return;

        m_button.Interactable = isInteractable;
        setColors(m_images, m_oriImageColors, isInteractable);
        setColors(m_texts, m_oriTextColors, isInteractable);
        m_objDisableTouch?.SetActive(!isInteractable);
        foreach (SceneObject shown in m_objects)
            shown.SetActive(isInteractable);
    }

    public bool isInteractable() => m_button is { Interactable: true };

    protected override void OnWake() => initialize();

    private void setOriColors()
    {
        m_oriImageColors.AddRange(m_images.Select(static image => image.Color));
        m_oriTextColors.AddRange(m_texts.Select(static text => text.Color));
    }

    private void setColors(IReadOnlyList<Graphic> graphics, List<Color> colors, bool isInteractable)
    {
        for (int i = 0; i < graphics.Count; i++)
        {
            graphics[i].Color = isInteractable ? colors[i] : getOffColor(colors[i]);
            graphics[i].GrayScale = isInteractable ? 0f : 1f;
        }
    }

    /// <summary>Dark letters stand on a light face, and must go on standing out from it.</summary>
    private Color getOffColor(Color color) => color.ToGray().R < Dark ? Color.Lerp(color, m_notInteractableColor, Faded) : m_notInteractableColor;
}
