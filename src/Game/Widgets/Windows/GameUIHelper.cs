namespace Fernhoof.Widgets;

/// <summary>Opens the game's windows, panels and boxes by their resources.</summary>
public partial class GameUIHelper : UIHelper
{
    /// <summary>Null where nothing is shown, as in tests of the rules.</summary>
    public static GameUIHelper? orNull => isNullInstance() ? null : getInstance();

    public static GameUIHelper getInstance() => getInstance<GameUIHelper>();

    /// <summary>
    /// Null when the window is open already, or was told to queue. It is named after its resource, and its template is
    /// found in the resource table.
    /// </summary>
    public T? openGameWindow<T>(UIGameWindowData data)
        where T : UIWindow
    {
        data.name = data.resourceId.ToString();
        data.resPath = getPath(data.resourceId);
        if (data.posLayer == eUIPos.Bottom)
            data.posLayer = LayerAttribute.find(data.resPath);
        if (!data.parent.IsAlive())
            data.posLayer = raise(data.posLayer);
        return openWindow<T>(data);
    }

    /// <summary>That layer, or a higher one that a window is seen in: whoever asks for another is looking at what lies on top now.</summary>
    public eUIPos raise(eUIPos layer) => (eUIPos)Math.Max((int)layer, (int)windowHelper.getTopLayer());

    /// <inheritdoc cref="openGameWindow{T}(UIGameWindowData)"/>
    public T? openGameWindow<T>(eResource resourceId)
        where T : UIWindow => openGameWindow<T>(new UIGameWindowData { resourceId = resourceId });

    /// <summary>
    /// For ways that start in the shop too, which opens over nearly everything: a window that lies somewhere below closes, and
    /// comes up anew with what it was asked for.
    /// </summary>
    public T? openOnTop<T>(UIGameWindowData data)
        where T : UIWindow
    {
        if (!isUppermost(data.resourceId))
            closeWindow(data.resourceId.ToString());
        return openGameWindow<T>(data);
    }

    /// <summary>The panel of that resource; made when there is none yet. It keeps its own size and lies in the middle of its parent.</summary>
    public T? openGamePanel<T>(UIGamePanelData data)
        where T : UIPanel
    {
        data.name = data.resourceId.ToString();
        data.resPath = getPath(data.resourceId);
        return openPanelWithData<T>(data);
    }

    /// <inheritdoc cref="openGamePanel"/>
    public T? openPanel<T>(SceneObject? parent, eResource resourceId)
        where T : UIPanel => openPanelWithData<T>(new UIPanelData { name = resourceId.ToString(), resPath = getPath(resourceId), parent = parent });

    public T? openPanelWithData<T>(UIPanelData data)
        where T : UIPanel
    {
        data.setParentOption = SetParentOption.notFullAndReset();
        return base.openPanel<T>(data);
    }

    /// <summary>Tells an open window an <see cref="eMessageUI"/>, with what belongs to it.</summary>
    public void sendMessageUI(eResource id, object message, object? data = null) => windowHelper.sendMessageUI(id, message, data);

    /// <summary>Tells all open windows an <see cref="eMessageUI"/>, with what belongs to it.</summary>
    public void sendMessageUIAll(object message, object? data = null) => windowHelper.sendMessageUIAll(message, data);

    public bool isExistWindow(eResource id) => windowHelper.isExistWindow(id);

    /// <inheritdoc cref="UIWindowHelper.isUppermost"/>
    public bool isUppermost(eResource id) => windowHelper.isUppermost(id);

    public bool isCurrentWindow(eResource id) => windowHelper.isCurrentWindow(id);

    /// <summary>Closes a window as if the player had done it.</summary>
    public void closeWindowByAnimation(eResource id) => getWindow<UIWindow>(id.ToString())?.onClose();

    /// <summary>A short notice on an object; without one, on the whole screen. The same text is not shown twice at once.</summary>
    public void showToast(SceneObject? parent, string msg, bool isPositive)
    {
        if ((parent ?? mainSafeAreaTop ?? mainCanvas?.Owner) is { } place)
            UIToastMsg.create<UIToastMsg>(place, msg);
        GameSoundHelper.post(isPositive ? eSfxId.SF_Message_ok : eSfxId.SF_Message_fail);
    }

    public override void Dispose(bool disposing)
    {
        if (disposing)
        {
            // These give back what they rendered. Nothing that queues may open in a scene that leaves.
            windowHelper.clearQueue();
            closeWindow(nameof(eResource.UISeasonPassWindow));
            closeWindow(nameof(eResource.UIShopWindow));
            closeWindow(nameof(eResource.UIItemBundleProfileWindow));
        }

        base.Dispose(disposing);
    }

    /// <summary>The template of a row of the resource table.</summary>
    public static string getPath(eResource resourceId) => GameTableHelper.instance.getResourcePath((int)resourceId) ?? "";
}
