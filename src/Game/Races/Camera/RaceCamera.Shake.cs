/*
 * Lets the view drift as if a hand held it. fixedUpdateRun calls OnCamUpdate, which does nothing
 * if the race is only watched or steadyCamEffect is 0. Otherwise ApplyNoise moves two offsets
 * towards random targets and then advances m_CameraModeFSM, whose handlers write the offsets to
 * the camera.
 */
using System.Numerics;

namespace Fernhoof.Races;

// The hand that holds the camera.
public partial class RaceCamera
{
    // Its own dice: what is seen must not change who wins.
    private readonly RandomSource m_noise = new(7);
    private float noiseTimer;
    private Vector3 noisePosOffset;
    private Vector3 noiseRotOffset;
    private Vector3 noiseTargetPosOffset;
    private Vector3 noiseTargetRotOffset;
    private Vector3 noiseCamPosVel;
    private Vector3 noiseCamRotVel;

    private void OnCamUpdate()
    {
        if (!isAuto && steadyCamEffect > 0f)
            ApplyNoise(steadyCamEffect);
    }

    private void ApplyNoise(float strength)
    {
        float m = Math.Clamp(strength, 0f, 1f), step = TimeHelper.fixedDeltaTime;
        if (noiseTimer <= 0f)
        {
            // At a strength of 0.12 the targets lie within 0.224 of the place and 5.6 degrees of
            // its angle, with 2.76 as smoothing value. More strength reaches further and smooths
            // less.
            noiseTimer = m_noise.Range(0.2f, 0.3f);
            noiseTargetPosOffset = insideUnitSphere() * ((0.2f * m) + 0.2f);
            noiseTargetRotOffset = insideUnitSphere() * ((5f * m) + 5f);
        }

        noiseTimer -= step;
        float smooth = 3f - (2f * m);
        noisePosOffset = Smoothing.Damp(noisePosOffset, noiseTargetPosOffset, ref noiseCamPosVel, smooth, step);
        noiseRotOffset = Smoothing.Damp(noiseRotOffset, noiseTargetRotOffset, ref noiseCamRotVel, smooth, step);
        m_CameraModeFSM.Advance(m_mode);
    }

    /// <summary>Still while the horse waits in its stall.</summary>
    private void followHorse()
    {
        if (WorldScene.instance()?.getCurState() is (int)eRaceCase.Run or (int)eRaceCase.Result)
            sway();
    }

    private void sway()
    {
        if (!m_camera.IsAlive())
            return;

        m_camera.Transform.LocalPosition = noisePosOffset;
        m_camera.Transform.LocalEuler = noiseRotOffset;
    }

    private Vector3 insideUnitSphere()
    {
        // Points in the corners of the cube are thrown away, so that no direction is favoured;
        // about 52 of 100 tries pass.
        while (true)
        {
            var point = new Vector3(m_noise.Range(-1f, 1f), m_noise.Range(-1f, 1f), m_noise.Range(-1f, 1f));
            if (point.LengthSquared() <= 1f)
                return point;
        }
    }
}
