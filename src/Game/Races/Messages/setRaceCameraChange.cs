/*
 * Changes the camera only while the race is in its Run phase; in another phase the message does
 * nothing.
 */
namespace Fernhoof.Races;

/// <summary>Another view of the running race.</summary>
public class setRaceCameraChange(eMode cameraMode, SceneObject? parent) : Msg
{
    public eMode m_cameraMode = cameraMode;
    public SceneObject? m_parent = parent;

    public override void action()
    {
        if (WorldScene.instance<RaceScene>() is not { } race || race.getCurState() != (int)eRaceCase.Run)
            return;

        // Replaces whatever parent the sender gave, so a sender may pass null.
        m_parent = race.getCastCameraPosition();
        race.onCameraChange(m_cameraMode, m_parent);
    }
}
