/*
 * Shows a new foal with its parents and lets the player name it or go to the stall with it.
 * initialize fills the window from the foal's uuid; the naming window opens after the opening
 * animation, or after the BornFoal tutorial if that is running. m_isGoingToStall, set by onCare,
 * decides whether the cut scene is removed when the window is destroyed.
 */
using Fernhoof.Client;
using Fernhoof.Farm;
using Fernhoof.Horses;
using Fernhoof.Missions;
using Fernhoof.Scenery;
using Fernhoof.Scenes;
using Fernhoof.Widgets;

namespace Fernhoof.Jobs;

/// <summary>Introduces a new foal, and asks for its name.</summary>
public partial class UIFoalCreateWindow : UIGameWindow
{
    private Label m_horseName = null!;
    private Label m_mother = null!;
    private Label m_father = null!;
    private Image m_gender = null!;
    private UIHorsePortrait m_portrait = null!;
    private SceneObject m_care = null!;
    private Button m_ok = null!;
    private string m_horseUuid = "";
    private string m_mareUuid = "";
    private bool m_isGoingToStall;
    private eProfileMode m_profileMode;

    public override void initialize(UIWidgetData data)
    {
        base.initialize(data);
        // With other data, or a foal that is not found, the window keeps its empty texts and
        // uuids.
        if (data is not UIFoalCreateWindowData created || ItemHelper.instance.findSelectHorseByUuid(created.horseUuid) is not { } foal)
            return;

        (m_horseUuid, m_mareUuid) = (foal.uuid, foal.parentId);
        // Care needs a mare, since the stall finds the foal through her. Without one the button is
        // hidden and Ok moves to the centre.
        m_care.SetActive(m_mareUuid.Length > 0);
        if (m_mareUuid.Length == 0)
            m_ok.Rect().AnchoredPosition = m_ok.Rect().AnchoredPosition with { X = 0f };
        m_profileMode = created.profileMode;
        m_portrait.show(foal.uuid, m_profileMode);
        m_horseName.Text = foal.name;
        m_mother.Text = describe("foal_mother", foal.parentId);
        m_father.Text = describe("foal_father", foal.fatherId);
        m_gender.Sprite = GameResourceHelper.getInstance().getSprite(foal.gender);
    }

    public override void onAnimationOpenEndEvent()
    {
        base.onAnimationOpenEndEvent();
        // While the BornFoal tutorial is current, the naming window is left to
        // onBornFoalTutorialCloseEvent, so that the two do not lie over each other.
        if (UITutorialManager.orNull is not { } tutorial || !tutorial.isCurTutorialStatus(eTutorialType.BornFoal))
            openHorseNamingWindow();
    }

    /// <summary>To the stall, where it stands on its legs for the first time.</summary>
    public void onCare()
    {
        if (isClosing || m_isGoingToStall)
            return;

        // Set before loading: it stops a second press and tells OnDestroyed to leave the cut scene
        // alone.
        m_isGoingToStall = true;
        GameSceneHelper.getInstance().loadStallScene(m_mareUuid, eStallCase.FoalNaming);
    }

    /// <summary>The player has been told about the foal.</summary>
    public void onBornFoalTutorialCloseEvent() => openHorseNamingWindow();

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        if (!m_isGoingToStall && !GameCutSceneHelper.isNullInstance())
            GameCutSceneHelper.getInstance().deleteCutSceneManually(m_profileMode);
    }

    /// <summary>Nothing of a hired stud, or of a horse that has left.</summary>
    private static string describe(string code, string parentUuid) =>
        ItemHelper.instance.findSelectHorseByUuid(parentUuid) is { } parent ? StringHelper.get(code, parent.name) : "";

    /// <summary>
    /// The answer comes later, when this window may already be destroyed, so the label is only
    /// touched while it is alive.
    /// </summary>
    private void openHorseNamingWindow() => GameUIHelper.getInstance().openHorseNamingWindow(m_horseUuid, m_horseName.Text ?? "", name =>
    {
        if (this.IsAlive())
            m_horseName.Text = name;
    });
}
