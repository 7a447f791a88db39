/*
 * Presents a newborn foal and then opens the naming window for it. initialize fills portrait, name
 * and gender; once the opening animation has ended, naming follows at once, or waits for
 * onBornFoalTutorialCloseEvent while the BornFoal tutorial is current. Destroying the window also
 * deletes the cut scene of the profile mode it was opened with.
 */
namespace Fernhoof;

/// <summary>Introduces a new foal, and asks for its name.</summary>
public partial class UIFoalCreateWindow : UIGameWindow
{
    private Label m_horseName = null!;
    private Image m_gender = null!;
    private UIHorsePortrait m_portrait = null!;
    private string m_horseUuid = "";
    private eProfileMode m_profileMode;

    public override void initialize(UIWidgetData data)
    {
        base.initialize(data);
        if (data is not UIFoalCreateWindowData created || ItemHelper.instance.findSelectHorseByUuid(created.horseUuid) is not { } foal)
            return;

        m_horseUuid = foal.uuid;
        m_profileMode = created.profileMode;
        m_portrait.show(foal.uuid, m_profileMode);
        m_horseName.Text = foal.name;
        m_gender.Sprite = GameResourceHelper.getInstance().getSprite(foal.gender);
    }

    public override void onAnimationOpenEndEvent()
    {
        base.onAnimationOpenEndEvent();
        if (UITutorialManager.orNull is not { } tutorial || !tutorial.isCurTutorialStatus(eTutorialType.BornFoal))
            openHorseNamingWindow();
    }

    /// <summary>The player has been told about the foal.</summary>
    public void onBornFoalTutorialCloseEvent() => openHorseNamingWindow();

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        // The helper may be gone before the window is, for example at shutdown, so its presence is
        // tested first.
        if (!GameCutSceneHelper.isNullInstance())
            GameCutSceneHelper.getInstance().deleteCutSceneManually(m_profileMode);
    }

    private void openHorseNamingWindow() => GameUIHelper.getInstance().openHorseNamingWindow(m_horseUuid, m_horseName.Text ?? "", name =>
    {
        // The name arrives later, when this window may already be destroyed.
        if (this.IsAlive())
            m_horseName.Text = name;
    });
}
