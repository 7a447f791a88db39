namespace MurvexHelper;

/// <summary>How the outline of a collider is to be drawn while a scene is being put together.</summary>
public class DrawCollider : Component
{
    public bool isShow = true;
    public Color normalColor = new(160 / 255f, 227 / 255f, 126 / 255f);
    public Color selectColor = new(1f, 0f, 0f);

    public void initialize(Color normalColor, Color selectColor)
    {
        this.normalColor = normalColor;
        this.selectColor = selectColor;
    }
}
