namespace MurvexHelper;

/// <summary>Base of what comes from a spawn pool: disposing it gives its object back.</summary>
public abstract class PoolObject : Disposable
{
    public string poolName { get; set; } = nameof(eSceneStatus.Lobby);

    public override void Dispose(bool disposing)
    {
        base.Dispose(disposing);
        if (disposing && !ResourceHelper.isNullInstance())
            ResourceHelper.instance.DestroyObject(Owner, poolName);
    }
}
