using System.Collections;
using Fernhoof.Client;
using Fernhoof.Farm;
using Fernhoof.Missions;
using Fernhoof.Scenery;
using Fernhoof.Widgets;

namespace Fernhoof.Horses;

/// <summary>
/// All about one horse, on two pages: what it can do, and its hidden gifts. Other looks of it greet a horse after a
/// training or an awakening.
/// </summary>
public partial class UIHorseProfileWindow : UIGameWindow, IHorseView
{
    private const float RevealDelay = 0.1f;

    private UIHorseProfile m_horseProfile = null!;
    private UIHorseProfileTab? m_tab;
    private Label? m_txtPotential;

    /// <summary>Shown while one of the horse's talents waits to be woken.</summary>
    private SceneObject? m_potentialButton;

    /// <summary>One for each stat; grows into view when that stat was trained.</summary>
    private SceneObject[] m_txtUp = [];

    private eProfileMode m_profileMode;
    private LocalTraining? m_localTraining;

    public string horseUuid => m_horseProfile.itemUuid;

    public override void initialize(UIWidgetData data)
    {
        base.initialize(data);
        if (data is not UIHorseProfileWindowData profile)
            return;

        m_profileMode = profile.profileMode;
        m_localTraining = profile.localTraining;
        m_horseProfile.cbReturnHorseEvent = profile.cbReturnHorseEvent;
        m_horseProfile.initialize(
            profile.horse_uuid, profile.isActiveHelpButton, profile.isActiveNamingButton, eGender.Both, m_profileMode, m_localTraining);
        LocalMyHorse? horse = ItemHelper.instance.findSelectHorseByUuid(profile.horse_uuid);
        showOccasion(horse);
        if (m_tab is not null)
        {
            m_tab.initialize();
            m_tab.setTab((int)profile.eProfileTab);
        }

        startTextRevealer();
        if (m_profileMode == eProfileMode.Potential)
            GameSoundHelper.post(eSfxId.SF_Potential_awake);
    }

    /// <summary>Whatever lay over it may have changed the horse, or be the way to where it was sold.</summary>
    public override void refresh()
    {
        base.refresh();
        m_horseProfile.getHorseList(eGender.Both, null);
    }

    public void setName(string horseName) => m_horseProfile.setName(horseName);

    public void setCondition(float condition) => m_horseProfile.setCondition(condition);

    /// <summary>A foal has been introduced; a lesson about it comes before its name.</summary>
    public void onAnimationCreateFoalEndEvent()
    {
        if (UITutorialManager.orNull is not { } tutorial || !tutorial.isCurTutorialStatus(eTutorialType.BornFoal))
            openHorseNamingWindow();
    }

    /// <summary>The player has been told about the foal.</summary>
    public void onBornFoalTutorialCloseEvent() => openHorseNamingWindow();

    /// <summary>Asks for a name for a horse that has none of the player's choice yet.</summary>
    public void openHorseNamingWindow()
    {
        if (isOpenHorseNamingWindow())
            GameUIHelper.getInstance().openHorseNamingWindow(horseUuid, m_horseProfile.horseName, setName);
    }

    public bool isOpenHorseNamingWindow() => m_profileMode == eProfileMode.CreateFoal || m_horseProfile.horse?.birthPlace == eHorseBirthPlace.Shop;

    /// <summary>On to the hidden gifts: the profile comes back on that page when this closes.</summary>
    public void onGotoPotential()
    {
        m_profileMode = eProfileMode.PotentialPop;
        onClose();
    }

    public override void recvMessage(object message, object? data) => advanceMessage(message, data);

    /// <summary>Only when its own horse is meant: another one may come home at any time.</summary>
    protected override void messageClose(object? data)
    {
        if (data is not string uuid || uuid == horseUuid)
            base.messageClose(data);
    }

    protected override void messageHorseStatus(object? data)
    {
        // Without a record it was sold.
        eItemEvent state = ItemHelper.instance.findSelectHorseByUuid(data as string)?.horseEvent ?? eItemEvent.Delete;
        m_horseProfile.setItemEvent(state, data);
    }

    protected override void messageHorseCreate(object? data)
    {
        if (ItemHelper.instance.findSelectHorseByUuid(data as string) is not null)
            m_horseProfile.getHorseList(eGender.Both, null);
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        if (!GameMsgHelper.isNullInstance())
            GameMsgHelper.post(new setEnableBottomUI(false));
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        // A look at a horse from the shop ends no scene: the window that followed that lies below.
        if (m_profileMode != eProfileMode.FarmHorse && !GameCutSceneHelper.isNullInstance())
            GameCutSceneHelper.getInstance().deleteCutSceneManually(m_profileMode);
    }

    private void showOccasion(LocalMyHorse? horse)
    {
        m_potentialButton?.SetActive(horse is { subEvent: eItemEvent.ReadyPotential });
        if (m_profileMode is eProfileMode.FarmHorse or eProfileMode.Potential && horse is { subEvent: eItemEvent.ReadyPotential })
            createTutorials();
        switch (m_profileMode)
        {
            case eProfileMode.FarmHorse:
                GameMsgHelper.post(new ChangeGlovalVolume(VolumePosition.HorseProfile));
                break;
            case eProfileMode.TrainDone when m_txtPotential is not null:
                m_txtPotential.Text = StringHelper.get("common_stats_up");
                break;
            case eProfileMode.Potential or eProfileMode.PotentialPop when m_txtPotential is not null && horse is not null:
                m_txtPotential.Text = StringHelper.getCommaInt((int)horse.potential);
                break;
        }
    }

    /// <summary>The first hidden gift: how it awakes, and what can be done with it.</summary>
    private void createTutorials()
    {
        if (UITutorialManager.orNull is not { } manager || !manager.isCurTutorialStatus(eTutorialType.Potential))
            return;

        foreach (eTutorialId id in new[] { eTutorialId.Potential_701, eTutorialId.Potential_703, eTutorialId.Potential_704 })
        {
            TutorialStep.create<UITutorial>(Owner, eTutorialType.Potential, id, static step =>
            {
                step.hide = UITutorial.eHide.Bg;
                step.isUpContent = true;
                step.contentAnchor = UITutorialManager.eAnchor.LB;
                step.skipAnchor = UITutorialManager.eAnchor.RT;
            });
        }
    }

    private void startTextRevealer()
    {
        foreach (SceneObject text in m_txtUp)
            text.SetActive(false);
        if (m_txtUp.Length > 0 && m_localTraining is not null)
            StartRoutine(coReveal(m_localTraining.getActiveTrainingTypes()));
    }

    private IEnumerator coReveal(List<eTraining> trained)
    {
        yield return Wait.RealSeconds(RevealDelay);
        foreach (eTraining stat in trained)
        {
            if (m_txtUp.ElementAtOrDefault((int)stat - 1) is not { } text)
                continue;

            text.SetActive(true);
            text.Transform.LocalScale = new(0.2f);
            text.Animate().Unscaled().ScaleTo(1f, 0.35f, Ease.BackOut);
        }
    }
}
