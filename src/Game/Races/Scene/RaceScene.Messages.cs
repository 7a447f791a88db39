/*
 * Hands requests made of the race scene on to whatever carries them out: RaceHorseHelper for
 * runners, cameras and slow motion, the stadium for the goal and the cut scene. The stadium calls
 * need initialize to have run, as m_stadium is null until then. Gate, finish lights and result
 * place may be absent, and their calls then do nothing.
 */
using Fernhoof.Client;

namespace Fernhoof.Races;

// Through here messages and phases reach what stands in the scene.
public partial class RaceScene
{
    /// <summary>
    /// Repeats the call that initialize made on the same volume, so a quality changed during the
    /// race takes effect.
    /// </summary>
    public void setVolumeGraphicQuality() => GameHelper.setVolumeGraphicQuality(volume);

    public void startSlowMotionRecording(float delay) => RaceHorseHelper.instance.SlowMotionRecoring(delay);

    public void startSlowMotionAtStart(float delay) => RaceHorseHelper.instance.SlowMotionStart(delay);

    public void startEndCheck() => RaceHorseHelper.instance.setEndCamera(null);

    public void onCameraChange(eMode cameraMode, SceneObject? parent) =>
        RaceHorseHelper.instance.getCamera()?.setCameraMode(cameraMode, parent);

    public void setEndSlowEnable(bool toggle) => RaceHorseHelper.instance.setEndSlowEnable(toggle);

    public void setGoalEnable(bool toggle) => m_stadium.setGoalEnable(toggle);

    public void setCutSceneEnable(bool toggle) => m_stadium.setCutSceneEnable(toggle);

    public void setGoalCamerEnable(bool toggle) => m_stadium.setGoalCamerEnable(toggle);

    public void setGateEnable(bool toggle) => Gate?.Owner.SetActive(toggle);

    public SceneObject getCameraPositionCut() => m_stadium.getCameraPositionCut();

    public SceneObject? getCastCameraPosition() => m_stadium.getCastCameraPosition();

    public void setCastRailEnable(bool toggle) => m_stadium.setCastCameraEnable(toggle);

    /// <summary>A runner crossed the line.</summary>
    public void turnOnFinishLights() => m_finishLights?.turnOn();

    public void beginRaceResultCase()
    {
        // Without a result place the camera keeps its mode and the runners are not sent to one.
        if (m_resultPosition is null)
            return;

        onCameraChange(eMode.Result, m_resultPosition.cameraPosition);
        RaceHorseHelper.instance.beginResultCase(m_resultPosition.horsePosition);
    }

    public SceneObject? GetTargetHorse() => RaceHorseHelper.instance.getMyHorse()?.Owner;

    public void CloseGame() => World.Quit();
}
