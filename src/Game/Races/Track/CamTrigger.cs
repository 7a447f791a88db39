using Engine.Physics;
using Fernhoof.Client;
using Fernhoof.Scenery;

namespace Fernhoof.Races;

/// <summary>
/// A line across the track. Who crosses it first lets a camera beside the track show the player's horse; if the player
/// rides, only he does: his rings come by his own way, and none may fall into the picture.
/// </summary>
public class CamTrigger : Component, ITouchListener
{
    public GameCutSceneHelper.eTarget m_Target = GameCutSceneHelper.eTarget.Horse;

    /// <summary>Builds the view.</summary>
    public Func<SceneObject> m_CutScene = null!;

    private bool m_bIsAlreadyCollide;

    public void OnTouchBegan(Collider other)
    {
        if (m_bIsAlreadyCollide || other.Owner.Tag != RaceHorse.ColliderTag || CutSceneHelper.isNullInstance()
            || WorldScene.instance()?.getCurState() != (int)eRaceCase.Run)
        {
            return;
        }

        bool isManual = RaceHorseHelper.instance.raceControlMode == eGameWatchType.Manual;
        if (isManual && other.Owner.GetComponentInParent<RaceHorse>() is not { isMyHorse: true })
            return;

        m_bIsAlreadyCollide = true;
        // Not while it is being told of all who touch.
        World.NextFrame(() => Owner.SetActive(false));
        if (isManual && !OptionHelper.instance.isRaceCameraOn)
            return;

        GameMsgHelper.post(new setCutsceneType(m_CutScene, m_Target));
        RaceSounds.play(eSfxId.Horses_Run_near);
    }

    protected override void OnEnabled() => m_bIsAlreadyCollide = false;
}
