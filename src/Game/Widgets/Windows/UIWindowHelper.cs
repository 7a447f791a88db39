namespace Fernhoof.Widgets;

/// <summary>Opens and closes windows: at once, or one after the other through a queue. Delivers messages between them.</summary>
public sealed class UIWindowHelper
{
    private readonly UIWindowNavigation m_navigation = new();
    private readonly UIWindowQueue m_queue = new();
    private readonly UUID m_uuid = new();

    /// <summary>Windows that exist, shown or hidden.</summary>
    public int instanceCount => m_navigation.instanceCount;

    /// <summary>Null when the window is open already, has no template, or was put below the others.</summary>
    public T? open<T>(UIWindowData data)
        where T : UIWindow
    {
        if (!data.isMsgBox && m_navigation.isExistWindow(data))
            return null;

        setMsgBoxRename(data);
        UIWindow? window = m_navigation.findInstance<UIWindow>(data.name);
        if (window is null && !Templates.Exists(data.resPath))
        {
            Log.Warning($"Window '{data.name}' has no template at '{data.resPath}'.");
            return null;
        }

        if (data.addPosition == UIWindowData.eAddPosition.Last && !m_navigation.isEmptyShowData())
        {
            m_navigation.addLast(data);
            return null;
        }

        m_navigation.addFirst(data);
        if (window is null)
            return create(data) as T;

        m_navigation.addMessageSender(window, data);
        window.resume(data);
        m_navigation.raiseQuestions(data);
        return window as T;
    }

    /// <summary>Opens the window when no other one that queued is shown.</summary>
    public void enqueue(UIWindowData data)
    {
        if (m_queue.isEmpty() && !m_navigation.isCurrentQueue())
        {
            open<UIWindow>(data);
            return;
        }

        m_queue.enqueue(data);
        openNextQueued();
    }

    public T? get<T>(string name)
        where T : UIWindow => m_navigation.findInstance<T>(name);

    /// <summary>Boxes get a name of their own, so that they can lie over each other.</summary>
    public void setMsgBoxRename(UIWindowData data)
    {
        if (data.isMsgBox)
            data.name = FormattableString.Invariant($"{data.name}_{m_uuid.get()}");
    }

    public void close(string name)
    {
        if (Logx.isActive)
            Logx.assert(name.Length > 0, "name is null");
        if (!m_navigation.isExistShowData(name))
            return;

        m_navigation.close(name);
        if (openNextQueued())
            return;

        if (m_navigation.findWaiting() is { } below)
            create(below);
        else
            m_navigation.resume();
    }

    /// <summary>Passes the back key to the current window; false when there is none.</summary>
    public bool back() => m_navigation.back();

    public void closeCurrent()
    {
        if (m_navigation.getCurrentName() is { } name)
            close(name);
    }

    /// <summary>Closes all windows at once. Those that still queue are shown afterwards.</summary>
    public void closeAll()
    {
        m_navigation.closeAll();
        openNextQueued();
    }

    public bool exist(string name) => m_navigation.isExistShowData(name);

    /// <summary>Tells an open window an <see cref="eMessageUI"/>, with what belongs to it.</summary>
    public void sendMessageUI(eResource id, object message, object? data) => m_navigation.sendMessageUI(id, message, data);

    /// <inheritdoc cref="sendMessageUI"/>
    public void sendMessageUIAll(object message, object? data) => m_navigation.sendMessageUIAll(message, data);

    public bool isExistWindow(eResource id) => m_navigation.isExistWindow(id);

    /// <summary>It is open, and at most boxes lie over it.</summary>
    public bool isUppermost(eResource id) => m_navigation.windowList is [.., var last] && last.uuid == id.ToString();

    public string? getCurrentName() => m_navigation.getCurrentName();

    public UIWindow? getCurrentWindow() => m_navigation.getCurrentWindow();

    /// <summary>The highest layer in which a window is seen; boxes have a place of their own.</summary>
    public eUIPos getTopLayer() => m_navigation.getTopLayer();

    public bool isCurrentWindow(eResource id) => m_navigation.getCurrentName() == id.ToString();

    public bool isCurrentQueue() => m_navigation.isCurrentQueue();

    public void clearQueue() => m_queue.Dispose();

    public void Dispose()
    {
        m_navigation.Dispose();
        clearQueue();
    }

    private UIWindow create(UIWindowData data)
    {
        SceneObject built = Templates.Build(data.resPath)!;
        built.Name = data.name;
        UIWindow window = built.GetComponent<UIWindow>()
            ?? throw new InvalidOperationException($"The template '{data.resPath}' is no window.");

        // Known before it begins: it may open others, or close itself, while it does.
        m_navigation.addInstance(data.name, window);
        m_navigation.addMessageSender(window, data);
        UIHelper.setParent(data.parent, built, data.setParentOption);
        m_navigation.raiseQuestions(data);
        window.initialize(data);
        if (!m_navigation.existInstance(data.name))
            return window;

        // What it is about may be over already. Opening would keep it for ever.
        if (window.isClosing && built.ActiveInHierarchy)
            close(data.name);
        else
            window.open();
        return window;
    }

    /// <summary>
    /// Shows the next window that waits, unless one of them is shown already. One that is open otherwise loses its turn.
    /// </summary>
    private bool openNextQueued()
    {
        bool isOpened = false;
        while (!m_navigation.isExistQueue() && m_queue.dequeue() is { } next)
            isOpened = open<UIWindow>(next) is not null;
        return isOpened;
    }
}
