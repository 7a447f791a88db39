using System.Numerics;
using Engine.Physics;
using Engine.Rendering;
using Fernhoof.Scenery;
using Fernhoof.Widgets;

namespace Fernhoof.Farm;

/// <summary>A horse without tack, as it lives on the farm.</summary>
public partial class FarmHorseModel : Model
{
    public BoxCollider m_headCollider = null!;
    public Vector3 m_scale = Vector3.One;

    private int m_idle01MotionPlayCount;
    private float[]? m_lodLengths;

    /// <summary>Where the head can be stroked.</summary>
    public BoxCollider headCollider => m_headCollider;

    public Vector3 scaleSave => m_scale;

    private static bool isOpenChestWindow =>
        !UIHelper.isNullInstance() && GameUIHelper.getInstance().isExistWindow(eResource.UIOpenChestWindow);

    /// <summary>The coat, by the name that the model has for it.</summary>
    public void UpdateTextureHorse(string? look) => wear(look);

    /// <summary>Mane and tail.</summary>
    public void UpdateColorHair(string hexCode)
    {
        setPaint("Mane", hexCode);
        setPaint("Tail", hexCode);
    }

    public void resetScale() => Transform.LocalScale = m_scale;

    public void SetAnimation(string name) => setAnimation(name, false);

    /// <summary>Metres at which the simpler meshes take over.</summary>
    public void setLodCameraLength(float start, float step)
    {
        m_lodLengths = [start, start + step, start + (2f * step), start + (3f * step)];
        setEnableLodCameraMode(true);
    }

    /// <summary>The distances count from this camera, whichever one draws.</summary>
    public void setLodCameraMode(Camera? camera)
    {
        if (m_renderer is not null)
            m_renderer.LevelEye = camera?.Owner;
    }

    /// <summary>Off: the size on the screen decides how fine the horse is drawn.</summary>
    public void setEnableLodCameraMode(bool isOn)
    {
        if (m_renderer is not null)
            m_renderer.LevelDistances = isOn ? m_lodLengths : null;
    }

    /// <summary>Every third time a horse shifts its weight it snorts.</summary>
    public void incIdle01MotionPlayCount()
    {
        if (isOpenChestWindow || ++m_idle01MotionPlayCount < GameSettings.instance.sound.horseIdle01PlayTimes)
            return;

        m_idle01MotionPlayCount = 0;
        if (!SoundHelper.isNullInstance())
            GameSoundHelper.getInstance().playHorseIdle01Sfx(Transform.Position);
    }

    protected override void onAnimationEvent(string name)
    {
        switch (name)
        {
            case "onIdle01AnimationEvent":
                incIdle01MotionPlayCount();
                break;
            case "onIdle02AnimationEvent" when !isOpenChestWindow:
                GameSoundHelper.nicker(Transform.Position);
                break;
            case "onHappyAnimationEvent" when !isOpenChestWindow:
                GameSoundHelper.post((eSfxId)RandomSource.Current.Range((int)eSfxId.Horse_Howling_01, (int)eSfxId.Horse_Howling_03 + 1), Transform.Position);
                break;
        }
    }
}
