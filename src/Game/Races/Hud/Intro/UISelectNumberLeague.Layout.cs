using Fernhoof.Widgets;

namespace Fernhoof.Races;

public partial class UISelectNumberLeague
{
    internal const int Rows = 6;
    internal const float Width = 350f;
    private const float Height = 56f;

    /// <summary>Entries stand in two columns, the numbers running down.</summary>
    internal static UISelectNumberLeague build(int index)
    {
        var entry = new UISelectNumberLeague
        {
            m_cap = Ui.icon("Cap", RectTransform.At(Anchor.Left, 8f, 0f, 44f, 44f), null),
            m_horseNumber = Ui.bold("Number", RectTransform.At(Anchor.Left, 42f, -8f, 32f, 26f), "", 20f),
            m_avatar = Ui.icon("Avatar", RectTransform.At(Anchor.Left, 76f, 0f, 44f, 44f), null),
            m_country = Ui.icon("Country", RectTransform.At(Anchor.Right, -10f, 0f, 34f, 34f), null),
            m_horseName = Ui.bold("Name", RectTransform.Fill(126f, 0f, 48f, 2f), "", 21f, align: Anchor.Left),
        };
        entry.m_horseName.HasMarkup = false;
        entry.m_objUser = Ui.group("User", RectTransform.Fill(), entry.m_avatar, entry.m_horseName, entry.m_country);
        Box bar = Ui.box("Bar", RectTransform.LeftBar(0f, 0f, 0f), Theme.bar(Theme.Calm));
        entry.m_rtSearch = bar.Rect();
        SceneObject track = Ui.box("Track", RectTransform.At(Anchor.Left, 80f, 0f, SearchWidth, 28f), new BoxStyle { Radius = 14f, Top = Color.White.WithAlpha(0.15f) }, bar);
        track.Transform.LocalScale = new(0.48f);
        entry.m_objSearch = Ui.group("Search", RectTransform.Fill(), track);
        entry.m_objMine = Ui.box("Mine", RectTransform.Fill(-2f, -2f, -2f, -2f), new BoxStyle { Radius = 20f, Top = Color.Clear, Border = Theme.Star, BorderWidth = 4f });
        entry.m_objMine.SetActive(false);
        Box face = Ui.box($"Runner{index + 1}", RectTransform.At(Anchor.TopLeft, 20f + ((Width + 20f) * (index / Rows)), -64f - ((Height + 6f) * (index % Rows)), Width, Height),
            new BoxStyle { Radius = 18f, Top = Color.White.WithAlpha(0.1f) }, entry.m_cap, entry.m_horseNumber, entry.m_objSearch, entry.m_objUser, entry.m_objMine);
        return face.Owner.Add(entry);
    }
}
