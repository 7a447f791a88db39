/*
 * Shows a short notice with a coloured title, an icon and an explanation of why a horse is limited
 * or penalised in a race. build creates the panel and its widgets together, and setType then fills
 * them for one reason; it needs those widgets, so build comes first.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Races;

/// <summary>Tells why a horse does not fit a race, or runs there with a handicap.</summary>
public class UINotSatisfiedConditionHorse : Component
{
    private Label m_title = null!;
    private Label m_body = null!;
    private Image m_icon = null!;
    private Box m_titleBg = null!;

    public enum eType
    {
        None,
        Grade,
        MaxStat,
        Ranking,
    }

    /// <summary>
    /// Grade has a title and a lock of its own. MaxStat and Ranking share title and icon and differ
    /// in explanation and colour. None, or a value not listed, falls to the last case with a white
    /// ground. The panel is not hidden here; that is left to the caller.
    /// </summary>
    public void setType(eType type)
    {
        (string title, string body, Color color, eResource icon) = type switch
        {
            eType.Grade => ("common_limited", "system_penalty_guide03", Theme.Bad, eResource.icon_lock),
            eType.MaxStat => ("common_penalty", "system_penalty_guide01", Theme.Warm, eResource.icon_YouNot),
            eType.Ranking => ("common_penalty", "system_penalty_guide02", Theme.Calm, eResource.icon_YouNot),
            _ => ("", "", Color.White, default),
        };
        m_title.Text = StringHelper.get(title);
        m_body.Text = StringHelper.get(body);
        m_titleBg.Color = color;
        // The None resource clears the icon instead of being looked up as a sprite.
        m_icon.Sprite = icon == eResource.None ? null : GameResourceHelper.getInstance().getSprite(icon);
    }

    /// <summary>
    /// Returns the scene object for the layout and gives out the component for setType.
    /// </summary>
    internal static SceneObject build(RectTransform rect, out UINotSatisfiedConditionHorse panel)
    {
        panel = new UINotSatisfiedConditionHorse();
        return Ui.box("Handicap", rect, Theme.Bubble,
            panel.m_titleBg = Ui.box("TitleGround", RectTransform.LeftBar(100f, 6f, 6f, 6f), Theme.Plain with { Radius = 16f },
                panel.m_icon = Ui.icon("Icon", RectTransform.At(Anchor.Top, 0f, -3f, 30f, 30f), null),
                panel.m_title = Ui.label("Title", RectTransform.BottomBar(20f, 6f, 6f, 3f), "", 16f, Color.White, Anchor.Center, FontWeight.Black)),
            panel.m_body = Ui.paragraph("Body", RectTransform.Fill(116f, 4f, 12f, 5f), "", 16f, Theme.Ink, Anchor.Left)).Owner.Add(panel).Owner;
    }
}
