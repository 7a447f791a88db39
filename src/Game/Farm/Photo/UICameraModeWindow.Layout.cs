/*
 * Builds the widget tree of the photo screen in code and fills the fields that the other half of
 * the class works with. The window object is made first, because the buttons bind to its methods,
 * and it joins the tree last, when its fields are set. The controls sit in two groups, top and
 * bottom, so that both can be hidden for the picture while the logo is shown.
 */
using Engine.Hosting;
using Fernhoof.Horses;
using Fernhoof.Widgets;

namespace Fernhoof.Farm;

public partial class UICameraModeWindow
{
    [Template("UI/Prefab/UICameraModeWindow")]
    private static SceneObject build()
    {
        // The flash covers the whole screen, so it starts clear and is no target for the pointer.
        var window = new UICameraModeWindow { m_flash = new Image { Color = Color.White.WithAlpha(0f), IsTarget = false }, m_block = Ui.block() };
        window.m_objClose = Ui.group("Top", RectTransform.Fill(), buildHorse(window),
            Ui.iconButton("Close", RectTransform.At(Anchor.TopRight, -24f, -24f, 66f, 66f), "mark_close", window.onClose, eButtonLook.Bad));
        // Two buttons of 218 with 12 at either end leave a gap of 12 between them in the box of
        // 472.
        FaceButton otherView = Ui.button("View", RectTransform.At(Anchor.Left, 12f, 0f, 218f, 60f), StringHelper.get("photo_view"), window.onChangeView, eButtonLook.Calm, "mark_refresh");
        window.m_otherView = Ui.interactable(otherView);
        // The boxes for poses and views lie 312 to either side of the shutter, in mirror image.
        window.m_objBottom = Ui.group("Bottom", RectTransform.BottomBar(132f),
            Ui.box("Poses", RectTransform.At(Anchor.Bottom, -312f, 24f, 472f, 84f), Theme.Toast,
                pose(0, "photo_pose_1", window.onIdle1), pose(1, "photo_pose_2", window.onIdle2), pose(2, "photo_pose_3", window.onHappy)),
            Ui.iconButton("Shutter", RectTransform.At(Anchor.Bottom, 0f, 18f, 104f, 104f), "mark_camera", window.onTakePicture, eButtonLook.Go, tip: "hint_photo"),
            Ui.box("Views", RectTransform.At(Anchor.Bottom, 312f, 24f, 472f, 84f), Theme.Toast,
                otherView,
                window.m_frontView = buildFrontView(window)));
        Label logo = Ui.bold("Logo", RectTransform.At(Anchor.BottomRight, -36f, 26f, 420f, 60f), AppInfo.Name, 40f, Color.Hex(0x1D6A2B), Anchor.Right);
        logo.BottomColor = Color.Hex(0xB8F59A);
        window.m_objLogo = logo;
        // Kept outside the top and bottom groups, as the flash is switched on and off apart from
        // them.
        var flash = new SceneObject("Flash", RectTransform.Fill()) { Components = [window.m_flash] };
        SceneObject tree = Ui.group("UICameraModeWindow", RectTransform.Fill(), window.m_objClose, window.m_objBottom, window.m_objLogo, flash, window.m_block);
        tree.Add(window);
        return tree;
    }

    /// <summary>
    /// The card of the horse. It stays empty here; initialize fills it in once the horse is known.
    /// </summary>
    private static Box buildHorse(UICameraModeWindow window)
    {
        Label name = Ui.bold("Name", RectTransform.TopBar(34f, 100f, 48f, 8f), "", 26f, align: Anchor.Left);
        // The name of a horse is data, so signs in it that look like markup are to be shown as
        // they are.
        name.HasMarkup = false;
        window.m_txtName = name;
        window.m_grade = Ui.horseGrade("Grade", RectTransform.At(Anchor.TopLeft, 100f, -44f, 150f, 22f));
        window.m_potential = Ui.potential("Potential", RectTransform.At(Anchor.TopLeft, 100f, -68f, 120f, 24f));
        window.m_quality = Ui.quality("Quality", RectTransform.At(Anchor.Right, -10f, -16f, 52f, 52f));
        // The picture reaches from 10 to 92, which is why the grade and the potential begin at
        // 100.
        return Ui.box("Horse", RectTransform.At(Anchor.TopLeft, 24f, -24f, 330f, 102f), Theme.Toast,
            window.m_imgHorse = Ui.icon("Picture", RectTransform.At(Anchor.Left, 10f, 0f, 82f, 82f), null),
            name, window.m_grade, window.m_potential, window.m_quality,
            window.m_gender = Ui.gender(RectTransform.At(Anchor.TopRight, -14f, -8f, 30f, 30f)));
    }

    /// <summary>
    /// Poses are counted from 0 and lie 150 apart, so they begin at 12, 162 and 312; with a width
    /// of 144 that leaves 6 between them.
    /// </summary>
    private static FaceButton pose(int number, string textCode, Action clicked) => Ui.button(
        FormattableString.Invariant($"Pose{number + 1}"), RectTransform.At(Anchor.Left, 12f + (number * 150f), 0f, 144f, 60f), StringHelper.get(textCode), clicked, eButtonLook.Quiet);

    /// <summary>
    /// A toggle made by hand: a quiet face with a warm box over all of it, which belongs to the on
    /// state.
    /// </summary>
    private static UIToggleButton buildFrontView(UICameraModeWindow window)
    {
        Box lit = Ui.box("Lit", RectTransform.Fill(), Theme.button(eButtonLook.Warm));
        // The box fills the button, so it must not take the pointer from the face below.
        lit.IsTarget = false;
        Image icon = Ui.icon("Icon", RectTransform.At(Anchor.Left, 14f, 3f, 37f, 37f), "mark_search");
        icon.Color = Theme.Ink;
        Box face = Ui.box("Front", RectTransform.At(Anchor.Right, -12f, 0f, 218f, 60f), Theme.button(eButtonLook.Quiet), lit, icon,
            Ui.label("Text", RectTransform.Fill(56f, 4f, 14f, 10f), StringHelper.get("photo_front"), 26f, weight: FontWeight.Black));
        var toggle = face.Owner.Add(new UIToggleButton { m_onClick1 = window.onFrontHorseView });
        // Handing the box to m_on lets the toggle show it; the window only hears of the change
        // through onFrontHorseView.
        toggle.m_on.add(lit);
        return toggle;
    }
}
