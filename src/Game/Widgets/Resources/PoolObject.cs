namespace MurvexHelper;

/// <summary>Base of what comes from a pool: disposing it gives its object back.</summary>
public abstract class PoolObject : Disposable
{
    /// <summary>The spawn pool that takes the object back, unless a <see cref="Pool"/> made it.</summary>
    public string poolName { get; set; } = nameof(eSceneStatus.Lobby);

    internal Pool? pool { get; set; }

    internal long poolUuid { get; set; }

    public override void Dispose(bool disposing)
    {
        base.Dispose(disposing);
        if (!disposing)
            return;

        if (pool.IsAlive())
            pool.push(this);
        else if (!ResourceHelper.isNullInstance())
            ResourceHelper.instance.DestroyObject(Owner, poolName);
    }

    /// <summary>A <see cref="Pool"/> has just made this.</summary>
    public virtual void initializePool(long poolUuid, string poolName)
    {
        if (Logx.isActive)
            Logx.assert(!string.IsNullOrEmpty(poolName), "poolName is null or empty");
    }

    /// <summary>It goes back into its <see cref="Pool"/>: the place to forget the last use.</summary>
    public virtual void pushRestore()
    {
    }

    /// <summary>Nothing here: for those that are drawn by another camera for a while.</summary>
    public virtual void setTempLayer(int layer)
    {
    }

    /// <inheritdoc cref="setTempLayer"/>
    public virtual void restoreTempLayer()
    {
    }
}
