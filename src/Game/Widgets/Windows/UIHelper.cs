namespace Fernhoof.Widgets;

/// <summary>
/// Knows the canvases of the present scene, and opens windows, boxes and panels in their layers. It outlives scenes; what
/// it opened does not.
/// </summary>
public partial class UIHelper : MonoSingleton<UIHelper>, IUISceneService
{
    public const string ALIAS_PAUSE_MSG_BOX = "ALIAS_PAUSE_MSG_BOX";

    private readonly UIWindowHelper m_windowHelper = new();
    private readonly UIPanelHelper m_panelHelper = new();
    private Root m_main = new();
    private Root m_mainFront = new();
    private Root m_msgBox = new();

    public UIWindowHelper windowHelper => m_windowHelper;

    /// <summary>Windows that exist, shown or hidden.</summary>
    public int windowCount => m_windowHelper.instanceCount;

    /// <summary>For whatever minimises the game itself: the next pause needs no box. It counts once.</summary>
    public bool isNotShowPauseMsg { get; set; }

    public CanvasRoot? mainCanvas => m_main.canvas.OrNull();
    public CanvasRoot? mainFront => m_mainFront.canvas.OrNull();
    public SceneObject? mainSafeArea => m_main.safeArea.OrNull();
    public SceneObject? mainSafeAreaMiddle => m_main.safeAreaMiddle.OrNull();
    public SceneObject? mainSafeAreaTopMiddle => m_main.safeAreaTopMiddle.OrNull();
    public SceneObject? mainSafeAreaTop => m_main.safeAreaTop.OrNull();
    public SceneObject? mainSafeAreaTutorial => m_main.safeAreaTutorial.OrNull();
    public SceneObject? frontSafeArea => m_mainFront.safeArea.OrNull();

    public void initCanvas()
    {
        // An answer may still have opened a window, or let it queue, while the last scene was leaving.
        m_windowHelper.Dispose();
        m_main = Root.find(World, "MainCanvas");
        m_mainFront = Root.find(World, "FrontCanvas");
        m_msgBox = Root.find(World, "MsgBoxCanvas");
    }

    public virtual void initScene()
    {
    }

    public virtual void Dispose() => Dispose(true);

    /// <summary>Forgets the windows and panels of the scene that leaves.</summary>
    public virtual void Dispose(bool disposing)
    {
        if (!disposing)
            return;

        m_windowHelper.Dispose();
        m_panelHelper.Dispose();
    }

    /// <summary>Null when the window is open already, or was told to queue.</summary>
    public T? openWindow<T>(UIWindowData data)
        where T : UIWindow
    {
        data.parent = findParent(data.posLayer, data.parent, data.isMsgBox);
        if (!data.isQueue)
            return m_windowHelper.open<T>(data);

        m_windowHelper.enqueue(data);
        return null;
    }

    public T? getWindow<T>(string name)
        where T : UIWindow => m_windowHelper.get<T>(name);

    /// <summary>At once, without a motion. <see cref="UIWindow.onClose()"/> shows one.</summary>
    public void closeWindow(string name) => m_windowHelper.close(name);

    /// <summary>Passes the back key to the window on top; false when there is none.</summary>
    public bool backWindow() => m_windowHelper.back();

    public void closeCurrentWindow() => m_windowHelper.closeCurrent();

    public void closeAllWindow() => m_windowHelper.closeAll();

    public bool existWindow(string name) => m_windowHelper.exist(name);

    /// <summary>The panel of that name; made when there is none yet.</summary>
    public T? openPanel<T>(UIPanelData data)
        where T : UIPanel
    {
        data.parent = findParent(data.posLayer, data.parent, isMsgBox: false);
        return m_panelHelper.open<T>(data);
    }

    public T? getPanel<T>(string name)
        where T : UIPanel => m_panelHelper.get<T>(name);

    public void closePanel(string name) => m_panelHelper.close(name);

    public bool existPanel(string name) => m_panelHelper.exist(name);

    public UIMsgBox? openMsgBox(
        string title, string body, UIMsgBox.eType type, string resPath, Action? okCallback, Action? cancelCallback) =>
        openMsgBoxWithData(createMsgBoxData(title, body, type, resPath, okCallback, cancelCallback));

    /// <summary>Over the windows of the top layer.</summary>
    public UIMsgBox? openMsgBoxTop(
        string title, string body, UIMsgBox.eType type, string resPath, Action? okCallback, Action? cancelCallback)
    {
        UIMsgBoxData data = createMsgBoxData(title, body, type, resPath, okCallback, cancelCallback);
        data.posLayer = eUIPos.Top;
        return openMsgBoxWithData(data);
    }

    public UIMsgBox? openCenterMsgBox(string title, string body, string resPath, Action? okCallback) =>
        openMsgBox(title, body, UIMsgBox.eType.Center, resPath, okCallback, null);

    public UIMsgBox? openOkCancelMsgBox(string title, string body, string resPath, Action? okCallback, Action? cancelCallback) =>
        openMsgBox(title, body, UIMsgBox.eType.OkCancel, resPath, okCallback, cancelCallback);

    public UIMsgBox? openMsgBoxWithData(UIMsgBoxData data) => openWindow<UIMsgBox>(data);

    public T? openMsgBoxWithData<T>(UIMsgBoxData data)
        where T : UIMsgBox => openWindow<T>(data);

    /// <summary>Asks the player to come back to a game that was minimised. One box is enough.</summary>
    public void openSinglePauseMsgBox()
    {
        bool isLoading = UISceneLoader.IsLoading || World.Scenes.IsLoading;
        // What holds the input would wait for ever in a time that stands still.
        bool isBlocked = UIScene.instance() is { isBlocked: true };
        if (isLoading || isBlocked || isCurrentOpenPauseMsgBox())
            return;
        if (openPauseMsgBox() is { } box)
            box.alias = ALIAS_PAUSE_MSG_BOX;
    }

    public bool isCurrentOpenPauseMsgBox() => m_windowHelper.getCurrentWindow()?.alias == ALIAS_PAUSE_MSG_BOX;

    protected virtual UIWindow? openPauseMsgBox() => null;

    /// <summary>Time stands still while the game is minimised. It goes on when the player is back, without a click.</summary>
    protected override void OnApplicationPause(bool paused)
    {
        if (!paused)
        {
            closePauseMsgBox();
            return;
        }

        if (!isNotShowPauseMsg)
            openSinglePauseMsgBox();
        isNotShowPauseMsg = false;
    }

    /// <summary>The player is back. Something that opened meanwhile may cover the box.</summary>
    public void closePauseMsgBox()
    {
        if (isCurrentOpenPauseMsgBox())
            m_windowHelper.getCurrentWindow()?.onClose();
        else if (World.FindComponents<UIMsgBox>(includeInactive: true).FirstOrDefault(static box => box.alias == ALIAS_PAUSE_MSG_BOX) is { } covered)
            closeWindow(covered.Owner.Name);
    }

    private static UIMsgBoxData createMsgBoxData(
        string title, string body, UIMsgBox.eType type, string resPath, Action? okCallback, Action? cancelCallback) => new()
        {
            name = nameof(UIMsgBox),
            title = title,
            body = body,
            type = type,
            resPath = resPath,
            okCallback = okCallback,
            cancelCallback = cancelCallback,
            isInactiveCurrent = false,
            isMsgBox = true,
        };

    private SceneObject? findParent(eUIPos posLayer, SceneObject? parent, bool isMsgBox) => posLayer switch
    {
        eUIPos.Middle => mainSafeAreaMiddle ?? m_main.layer,
        eUIPos.MiddleTop => mainSafeAreaTopMiddle ?? m_main.layer,
        eUIPos.Top => mainSafeAreaTop ?? m_main.layer,
        eUIPos.Tutorial => mainSafeAreaTutorial ?? m_main.layer,
        _ => parent.OrNull() ?? (isMsgBox ? m_msgBox.layer : null) ?? m_main.layer,
    };

    /// <summary>A canvas with its layers, back to front. A scene may lack any of them.</summary>
    private sealed class Root
    {
        public CanvasRoot? canvas { get; private init; }
        public SceneObject? safeArea { get; private init; }
        public SceneObject? safeAreaMiddle { get; private init; }
        public SceneObject? safeAreaTopMiddle { get; private init; }
        public SceneObject? safeAreaTop { get; private init; }
        public SceneObject? safeAreaTutorial { get; private init; }

        public SceneObject? layer => safeArea.OrNull() ?? canvas.OrNull()?.Owner;

        public static Root find(World world, string tag) => world.FindByTag(tag) is not { } top ? new Root() : new Root
        {
            canvas = top.GetComponent<CanvasRoot>(),
            safeArea = GraphicHelper.findInChildsWithTag(top, "SafeArea"),
            safeAreaMiddle = GraphicHelper.findInChildsWithTag(top, "SafeAreaMiddle"),
            safeAreaTopMiddle = GraphicHelper.findInChildsWithTag(top, "SafeAreaTopMiddle"),
            safeAreaTop = GraphicHelper.findInChildsWithTag(top, "SafeAreaTop"),
            safeAreaTutorial = GraphicHelper.findInChildsWithTag(top, "SafeAreaTutorial"),
        };
    }
}
