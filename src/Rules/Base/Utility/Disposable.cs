namespace MurvexHelper;

/// <summary>A component that gives back what it holds when its owner says so, before its object is destroyed.</summary>
public abstract class Disposable : Component
{
    public virtual void Dispose() => Dispose(true);

    public virtual void Dispose(bool disposing)
    {
    }

    /// <summary>Disposes the component, then destroys its object. Nothing for one that is gone.</summary>
    public static void destroy(Disposable? behaviour)
    {
        if (!behaviour.IsAlive())
            return;

        behaviour.Dispose(true);
        behaviour.Owner.Destroy();
    }
}
