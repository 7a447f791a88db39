namespace Fernhoof;

/// <summary>The pictures that a player can go by.</summary>
public partial class UIUserProfileWindow : UIGameWindow
{
    private static readonly string[] s_pictures =
        ["avatar_01", "npc_tilly", "npc_juniper", "npc_bram", "npc_mabel", "npc_postman", "npc_mayor", "npc_rival"];

    private readonly List<(string name, SceneObject frame)> m_items = [];
    private string m_profileName = s_pictures[0];

    public override void initialize(UIWidgetData data)
    {
        base.initialize(data);
        select(s_pictures.Contains(PlayFabHelper.Instance.myAvatarUrl) ? PlayFabHelper.Instance.myAvatarUrl : s_pictures[0]);
    }

    public void onSelect()
    {
        if (GameServer.getInstance().request<S2C_ChangeProfile>(new C2S_ChangeProfile { profileName = m_profileName }) is not { isSuccess: true })
            return;

        GameMsgHelper.post(new RefreshUserNameMsg());
        onClose();
    }

    private void select(string name)
    {
        m_profileName = name;
        foreach ((string picture, SceneObject frame) in m_items)
            frame.SetActive(picture == name);
    }

    [Template("UI/Prefab/UIUserProfileWindow")]
    private static SceneObject build()
    {
        const int InRow = 4;
        const float Step = 142f;
        var window = new UIUserProfileWindow();
        List<SceneObject> children = [Ui.byEnter(Ui.button("Ok", RectTransform.At(Anchor.Bottom, 0f, 30f, 240f, 74f), StringHelper.get("label_select"), window.onSelect))];
        for (int i = 0; i < s_pictures.Length; i++)
        {
            string name = s_pictures[i];
            Box frame = Ui.box("Chosen", RectTransform.Fill(-5f, -5f, -5f, -5f), Theme.CardChosen with { Top = Color.Clear, Bottom = Color.Clear, Shadow = Color.Clear, Border = Theme.Go, BorderWidth = 7f });
            frame.IsTarget = false;
            window.m_items.Add((name, frame));
            Box slot = Ui.slot(name, RectTransform.At(Anchor.TopLeft, 50f + (i % InRow * Step), -64f - (i / InRow * Step), 126f, 126f), name, Theme.Calm, out _);
            frame.Owner.SetParent(slot.Owner, keepWorld: false);
            Ui.pressable(slot, () => window.select(name));
            children.Add(slot);
        }

        return Ui.asWindow(window, Ui.window("UIUserProfileWindow", 652f, 480f, StringHelper.get("player_picture"), window.onClose, children));
    }
}
