/*
 * Builds the widgets of the ribbon window: a card for the horse, two lines with figures and the
 * button that uses a ribbon. The window object comes first, since the widgets are stored in its
 * fields while the tree is put together. Name and figures start empty, and initialize fills them
 * later.
 */
using Fernhoof.Horses;
using Fernhoof.Widgets;

namespace Fernhoof.Breeding;

public partial class UIMateChanceInitWindow
{
    [Template("UI/Prefab/UIMateChanceInitWindow")]
    [Layer(eUIPos.MiddleTop)]
    private static SceneObject build()
    {
        // The profile must exist before the card below, whose widgets are written into its fields.
        var window = new UIMateChanceInitWindow { m_horseProfile = new UIHorseProfile() };
        UIHorseProfile profile = window.m_horseProfile;
        Box card = Ui.box("Horse", RectTransform.TopBar(96f, 32f, 32f, 62f), Theme.Row,
            profile.m_imgHorse = Ui.icon("Icon", RectTransform.At(Anchor.Left, 14f, 0f, 76f, 76f), null),
            profile.m_txtName = Ui.label("Name", RectTransform.Fill(106f, 12f, 80f, 46f), "", 26f, Theme.Ink, Anchor.Left, FontWeight.Black),
            profile.m_grade = Ui.horseGrade("Grade", RectTransform.At(Anchor.BottomLeft, 106f, 18f, 200f, 26f)),
            profile.m_horseQuality = Ui.quality("Quality", RectTransform.At(Anchor.Right, -16f, 0f, 58f, 58f)));
        // A horse's name is free text, so it is shown as it stands and not read as markup.
        profile.m_txtName.HasMarkup = false;
        card.Owner.Add(profile);
        return Ui.asWindow(window, Ui.window("UIMateChanceInitWindow", 600f, 450f, StringHelper.get("label_breeding_chances"), window.onClose,
            card,
            line("New", 176f, "icon_event_heart", "mating_new_chances", window.m_newMateChance = value()),
            line("Tickets", 244f, "icon_ribbon", "ticket_mate", window.m_curMateChanceItemCount = value()),
            Ui.button("Use", RectTransform.At(Anchor.Bottom, 0f, 28f, 280f, 78f), StringHelper.get("common_use"), window.onUse)));
    }

    private static Label value() => Ui.label("Value", RectTransform.RightBar(150f, right: 24f), "", 26f, Theme.Ink, Anchor.Right, FontWeight.Black);

    /// <summary>
    /// The caller makes the value label, so that it can also keep it in a field; here it is just
    /// given its place in the line.
    /// </summary>
    private static SceneObject line(string name, float top, string icon, string titleCode, Label value) =>
        Ui.box(name, RectTransform.TopBar(60f, 32f, 32f, top), Theme.Hollow,
            Ui.icon("Icon", RectTransform.At(Anchor.Left, 14f, 0f, 44f, 44f), icon),
            Ui.label("Title", RectTransform.Fill(70f, 0f, 170f), StringHelper.get(titleCode), 22f, Theme.Ink, Anchor.Left),
            value).Owner;
}
