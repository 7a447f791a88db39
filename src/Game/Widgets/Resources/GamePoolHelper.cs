namespace Fernhoof.Widgets;

/// <summary>The pools that the game's settings ask for, by the ids of their resources.</summary>
public class GamePoolHelper : PoolHelper
{
    public static GamePoolHelper getInstance() => getInstance<GamePoolHelper>();

    /// <summary>Makes all pools of the settings. Rows without a resource are left out.</summary>
    public override void initialize()
    {
        base.initialize();
        foreach (GameSettings.Pool.Data entry in GameSettings.instance.pool.datas)
        {
            entry.data.resPath = GameTableHelper.instance.getResourcePath((int)entry.resourceId) ?? "";
            createPool(entry.data);
        }
    }

    /// <inheritdoc cref="Pool.pop"/>
    public T? pop<T>(int resourceId)
        where T : class => GameTableHelper.instance.getResourceName(resourceId) is { } name ? pop<T>(name) : null;

    /// <inheritdoc cref="Pool.pop"/>
    public T? pop<T>(eResource resource)
        where T : class => pop<T>((int)resource);
}
