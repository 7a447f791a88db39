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
        m_icon.Sprite = icon == eResource.None ? null : GameResourceHelper.getInstance().getSprite(icon);
    }

    internal static SceneObject build(RectTransform rect, out UINotSatisfiedConditionHorse panel)
    {
        panel = new UINotSatisfiedConditionHorse();
        return Ui.box("Handicap", rect, Theme.Bubble,
            panel.m_titleBg = Ui.box("TitleGround", RectTransform.TopBar(30f, 62f, 12f, 10f), Theme.Plain with { Radius = 10f },
                panel.m_title = Ui.label("Title", RectTransform.Fill(8f, 0f, 8f, 1f), "", 18f, Color.White, Anchor.Left, FontWeight.Black)),
            panel.m_icon = Ui.icon("Icon", RectTransform.At(Anchor.Left, 12f, 0f, 42f, 42f), null),
            panel.m_body = Ui.paragraph("Body", RectTransform.Fill(64f, 42f, 12f, 6f), "", 16f, Theme.Ink, Anchor.Left)).Owner.Add(panel).Owner;
    }
}
