using Fernhoof.Widgets;

namespace Fernhoof.Player;

/// <summary>Advises the player to keep a copy of the farm, and points at the way there.</summary>
public class UIOptionWindowNpc : UIWindowNpc
{
    public SceneObject m_socialDummy = null!;
    public SceneObject m_titleDummy = null!;
    public Label m_balloonText = null!;

    /// <summary>The player has read it.</summary>
    public Action? closed { get; set; }

    public void addSocialObj(SceneObject part) => addObject(part, m_socialDummy);

    public void addTitleObj(SceneObject part) => addObject(part, m_titleDummy);

    protected override void OnStart()
    {
        base.OnStart();
        m_balloonText.Text = StringHelper.get("system_data_guide1");
    }

    [Template("UI/Prefab/UIOptionWindowNpc")]
    private static SceneObject build()
    {
        var guide = new UIOptionWindowNpc
        {
            // As large as the window that the parts come from: they stretch with it.
            m_socialDummy = Ui.group("Social", new RectTransform { SizeDelta = UIOptionWindow.s_size }),
            m_titleDummy = Ui.group("Title", new RectTransform { SizeDelta = UIOptionWindow.s_size }),
            m_balloonText = Ui.paragraph("Text", RectTransform.Fill(28f, 10f, 20f, 14f), "", 23f, align: Anchor.Left),
        };
        SceneObject tree = Ui.group("UIOptionWindowNpc", RectTransform.Fill(),
            Ui.box("Veil", RectTransform.Fill(), Theme.Veil), Ui.tapArea("Read", RectTransform.Fill(), () => guide.closed?.Invoke()),
            Ui.icon("Person", new RectTransform { SizeDelta = new(200f), AnchoredPosition = new(-270f, 52f) }, "npc_mabel"),
            Ui.box("Balloon", new RectTransform { SizeDelta = new(520f, 120f), AnchoredPosition = new(100f, 62f) }, Theme.Bubble, guide.m_balloonText),
            guide.m_titleDummy, guide.m_socialDummy);
        tree.Add(guide);
        return tree;
    }
}
