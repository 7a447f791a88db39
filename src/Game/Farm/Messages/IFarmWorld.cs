namespace Fernhoof.Farm;

/// <summary>What messages ask of the farm's world scene.</summary>
public interface IFarmWorld
{
    /// <summary>The late part of entering the farm, once its screen is there.</summary>
    void FarmSceneInit();

    void setTrackingTarget(SceneObject target);

    void setTrackingTargetStop();

    void setTrackingTargetResume(bool isResumed);

    void beginCameraMode();

    void endCameraMove();

    void changeCameraView();

    void attachFrontHorseCamera();

    void detachFrontHorseCamera();
}
