namespace Fernhoof.Races;

/// <summary>The land of a continent. Its colours come out when it opens.</summary>
public class UIRaceWorldMapScrollItem : Disposable
{
    /// <summary>Lies over the land while it is closed.</summary>
    public SceneObject m_coninetal = null!;

    /// <summary>A continent that was opened stays open.</summary>
    public void setMapEnble(bool isEnabled)
    {
        if (isEnabled)
            m_coninetal.SetActive(false);
    }

    public override void Dispose(bool disposing)
    {
        base.Dispose(disposing);
        if (disposing)
            Owner.Destroy();
    }
}
