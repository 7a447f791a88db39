/*
 * Builds the plate as one box with avatar, flag, name and medal, and adds the component to that
 * box, so moving the component's Transform moves the whole plate.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Races;

public partial class UILeagueProfileHorse
{
    [Template("UI/Prefab/UILeagueProfileHorse")]
    private static SceneObject build()
    {
        // The medal has to start as s_medals[0]: m_rank starts at 0, and the sprite is changed
        // only when the place differs from it.
        var plate = new UILeagueProfileHorse
        {
            m_horseName = Ui.bold("Name", RectTransform.Fill(76f, 0f, 10f, 2f), "", 17f, align: Anchor.Left),
            m_avatar = Ui.icon("Avatar", RectTransform.At(Anchor.Left, 24f, 0f, 28f, 28f), null),
            m_country = Ui.icon("Country", RectTransform.At(Anchor.Left, 54f, 0f, 20f, 20f), null),
            m_imgRank = Ui.icon("Medal", RectTransform.At(Anchor.Left, -10f, 0f, 38f, 38f), s_medals[0]),
        };
        plate.m_horseName.HasMarkup = false;
        plate.m_horseName.SmallestSize = 8f;
        Box back = Ui.box("UILeagueProfileHorse", new RectTransform { SizeDelta = new(190f, 34f) }, Theme.Toast with { Radius = 17f, BorderWidth = 1.5f },
            plate.m_avatar, plate.m_country, plate.m_horseName, plate.m_imgRank);
        back.IsTarget = false;
        // Kept because isShown reads from it whether the plate is seen.
        plate.m_back = back;
        back.Owner.Add(plate);
        return back;
    }
}
