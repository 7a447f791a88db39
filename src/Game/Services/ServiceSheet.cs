namespace Fernhoof.Services;

/// <summary>
/// The way in which outside services speak to the player: over everything, also over the layer that blocks the game's own
/// screen meanwhile. It stays when the scene changes: somebody waits for the answer.
/// </summary>
internal static class ServiceSheet
{
    private const int Order = 900;

    public static T open<T>(string path)
        where T : Component
    {
        SceneObject panel = Templates.Build(path)!;
        World.Current.Add(new SceneObject("ServiceSheet", new RectTransform()) { Components = [new CanvasRoot { Order = Order }, new DontDestroyObject()], Children = [panel] });
        return panel.GetComponent<T>()!;
    }

    public static void close(Component panel) => (panel.Owner.Parent ?? panel.Owner).Destroy();
}
