/*
 * Builds the object tree of the foal window and ties it to the UIFoalCreateWindow made at the
 * start. The window's fields are filled while the tree is put together, and the buttons and the
 * tutorial call back into the same instance.
 */
using Fernhoof.Horses;
using Fernhoof.Missions;
using Fernhoof.Widgets;

namespace Fernhoof.Jobs;

public partial class UIFoalCreateWindow
{
    [Template("UI/Prefab/UIFoalCreateWindow")]
    [Layer(eUIPos.MiddleTop)]
    private static SceneObject build()
    {
        var window = new UIFoalCreateWindow();
        // Care and Ok are 250 wide with centres at -134 and 134, so they reach from -259 to -9 and
        // from 9 to 259. When Care is hidden, initialize moves Ok to the middle.
        SceneObject tree = Ui.window("UIFoalCreateWindow", 620f, 560f, StringHelper.get("label_foal"), null,
            Ui.box("Stage", RectTransform.Fill(40f, 60f, 40f, 122f), Theme.well(Color.Hex(0x7FCB7A)),
                window.m_portrait = Ui.portrait("Foal", RectTransform.Fill(8f, 56f, 8f, 8f)),
                window.m_gender = Ui.gender(RectTransform.At(Anchor.TopLeft, 16f, -14f, 42f, 42f)),
                window.m_horseName = Ui.bold("Name", RectTransform.TopBar(48f, 68f, 20f, 10f), "", 34f, Color.Hex(0x1D6A2B), Anchor.Left),
                window.m_mother = Ui.label("Mother", RectTransform.TopBar(26f, 22f, 250f, 62f), "", 19f, Color.Hex(0x1D6A2B), Anchor.Left),
                window.m_father = Ui.label("Father", RectTransform.TopBar(26f, 22f, 250f, 88f), "", 19f, Color.Hex(0x1D6A2B), Anchor.Left)),
            window.m_care = Ui.button("Care", RectTransform.At(Anchor.Bottom, -134f, 32f, 250f, 72f), StringHelper.get("foal_first_milk"), window.onCare, eButtonLook.Warm, "icon_milk_1").Owner,
            window.m_ok = Ui.byEnter(Ui.button("Ok", RectTransform.At(Anchor.Bottom, 134f, 32f, 250f, 72f), StringHelper.get("common_ok"), window.onClose)));
        // Horse names can be typed by the player, so these labels show them as plain text and do
        // not read them as markup.
        window.m_horseName.HasMarkup = false;
        window.m_mother.HasMarkup = false;
        window.m_father.HasMarkup = false;
        // Not before the window has opened: only then does it ask whether somebody explains the foal.
        tree.FindDescendant("Stage")!.Add(new UITutorial
        {
            tutorialType = eTutorialType.BornFoal,
            id = 600,
            isRestoreSiblingIndex = true,
            contentAnchor = UITutorialManager.eAnchor.LB,
            activeDelay = 0.6f,
            m_onCloseEvent = window.onBornFoalTutorialCloseEvent,
        });
        return Ui.asWindow(window, tree);
    }
}
