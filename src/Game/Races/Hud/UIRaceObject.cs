namespace Fernhoof.Races;

/// <summary>A piece of the race's interface. The mediator initializes it once, right after it was made.</summary>
public abstract class UIRaceObject : Disposable
{
    public virtual void initialize(UIRaceMediator mediator)
    {
    }
}
