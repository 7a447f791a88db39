namespace Fernhoof.Races;

/// <summary>The view that follows the race. A race that nobody watches has none.</summary>
public interface IRaceCamera
{
    SceneObject? cameraStartPosition { get; set; }
    SceneObject? cameraEndPosition { get; set; }

    eMode getCameraMode();

    void setFollowHorse(SceneObject horse);

    void setCameraMode(eMode cameraMode, SceneObject? parent);

    /// <summary>Shows the start, then calls back.</summary>
    void setFirst(Action? callback);

    /// <summary>Shows the finish, then calls back.</summary>
    void setEnd(Action? callback);

    /// <summary>Calls back at once, if the finish is shown.</summary>
    void skipEnd();

    /// <summary>The pace of the player's horse changed.</summary>
    void setCameraFOV(eHorseStatus status);

    void setCameraMinFOV();

    void setEnableWindEffect(bool isOn);

    void fixedUpdateRun();

    /// <summary>A step of the replay.</summary>
    void fixedUpdateReplay();
}
