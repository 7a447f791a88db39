using System.Numerics;
using Fernhoof.Widgets;

namespace Fernhoof.Scenery;

/// <summary>
/// Something that stands in the world and is addressed by the game; what is seen of it is its one <see cref="Model"/>.
/// Without a model every wish for an animation is ignored.
/// </summary>
public class Entity : PoolObject
{
    protected Model? m_model;

    public Model? model => m_model;

    public override void Dispose(bool disposing)
    {
        base.Dispose(disposing);
        if (disposing)
            m_model?.Dispose(true);
        m_model = null;
    }

    public virtual void initialize(Vector3 position)
    {
        Transform.Position = position;
        loadModel();
    }

    public virtual void initializeHorse(Vector3 position, bool isMyHorse)
    {
        Transform.Position = position;
        loadHorseModel(isMyHorse);
    }

    public virtual void loadHorseModel(bool isMyHorse)
    {
    }

    public virtual void loadModel()
    {
    }

    /// <summary>Takes a model under this entity, on the layer that all cameras of the world see. Null without such a template.</summary>
    public T? popModel<T>(eResource resource)
        where T : Model
    {
        T? loaded = loadModel<T>(resource);
        if (loaded is not null)
        {
            foreach (SceneObject part in loaded.Owner.Tree())
                part.Layer = 0;
        }

        return loaded;
    }

    /// <summary>The same, on the layers of the template.</summary>
    public T? loadModel<T>(eResource resource)
        where T : Model
    {
        var loaded = GameResourceHelper.spawn<T>(resource);
        m_model = loaded;
        if (loaded is not null)
        {
            loaded.Owner.SetParent(Owner, keepWorld: false);
            loaded.Transform.ResetLocal();
        }

        return loaded;
    }

    /// <summary>False without a model.</summary>
    public bool setAnimation(string clipName, bool isImmediately)
    {
        m_model?.setAnimation(clipName, isImmediately);
        return m_model is not null;
    }

    /// <summary>Seconds; 1 without a model, so that who waits for it goes on.</summary>
    public float getAnimationLength(string clipName) => m_model?.getAnimationLength(clipName) ?? 1f;

    public void crossFade(string clipName, float speed) => m_model?.crossFade(clipName, speed);

    public void crossFadeDuration(string clipName, float fadeDuration) => m_model?.crossFadeDuration(clipName, fadeDuration);

    public void setAnimationSpeed(string clipName, float speed) => m_model?.setAnimationSpeed(clipName, speed);

    public void setAnimationSpeedAndTime(string clipName, float speed, float time) =>
        m_model?.setAnimationSpeedAndTime(clipName, speed, time);

    /// <summary>Seconds into the clip that plays.</summary>
    public float getAnimationPosition() => m_model?.getLastPositionPlaying() ?? 0f;

    public void setAnimatorEnable(bool isOn) => m_model?.setAnimatorEnable(isOn);
}
