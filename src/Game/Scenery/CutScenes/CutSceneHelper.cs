namespace Fernhoof.Scenery;

/// <summary>Base of the service that plays acted scenes.</summary>
public class CutSceneHelper : MonoSingleton<CutSceneHelper>
{
    public virtual void Dispose() => Dispose(true);

    public virtual void initialize()
    {
    }

    public virtual void Dispose(bool disposing)
    {
    }
}
