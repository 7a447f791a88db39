namespace Fernhoof.Widgets;

/// <summary>
/// The window stack: requests from the current window down, and the windows that exist for them, shown or hidden.
/// </summary>
public sealed class UIWindowNavigation
{
    private readonly Dictionary<string, UIWindow> m_instances = [];
    private readonly LinkedList<UIWindowData> m_showDatas = [];
    private readonly HashSet<string> m_dontDestroyes = [];
    private readonly List<UISendMessage> m_windowList = [];

    public int instanceCount => m_instances.Count;

    /// <summary>In the order in which they were opened.</summary>
    public IReadOnlyList<UISendMessage> windowList => m_windowList;

    private UIWindowData? current => m_showDatas.First?.Value;

    /// <summary>On top; but a window that would hide a question goes below it, for that has to be answered first.</summary>
    public void addFirst(UIWindowData data)
    {
        LinkedListNode<UIWindowData>? question = data is { isInactiveCurrent: true, isMsgBox: false } ? findQuestion() : null;
        if (data.isInactiveCurrent)
            setInactive(question is null ? m_showDatas.First : question.Next);
        if (question is null)
            m_showDatas.AddFirst(data);
        else
            m_showDatas.AddAfter(question, data);
        keepIfAsked(data);
    }

    public void addLast(UIWindowData data)
    {
        m_showDatas.AddLast(data);
        keepIfAsked(data);
    }

    public void addDontDestroy(string name) => m_dontDestroyes.Add(name);

    public bool isDontDestroy(string name) => m_dontDestroyes.Contains(name);

    /// <summary>The questions that a new window was put below are seen over it.</summary>
    public void raiseQuestions(UIWindowData window)
    {
        foreach (UIWindowData box in m_showDatas.TakeWhile(data => data != window).Where(static data => data.isMsgBox).Reverse())
        {
            // Those of the bottom layer have a canvas of their own, over all windows.
            if (box.posLayer == eUIPos.Bottom || box.posLayer > window.posLayer || findInstance<UIWindow>(box.name) is not { } shown)
                continue;

            shown.Owner.SetParent(window.parent);
            shown.Owner.SetAsLastSibling();
        }
    }

    /// <summary>Hides the window; when that one is closing, the one below it.</summary>
    private void setInactive(LinkedListNode<UIWindowData>? node)
    {
        if (node is null || findInstance<UIWindow>(node.Value.name) is not { } window)
            return;

        if (window.isClosing)
            window = node.Next is { } next ? findInstance<UIWindow>(next.Value.name) : null;
        if (window is { isClosing: false })
            window.Owner.SetActive(false);
    }

    /// <summary>The current request, when it was put below other windows and has not been shown yet.</summary>
    public UIWindowData? findWaiting() =>
        current is { addPosition: UIWindowData.eAddPosition.Last } data && !existInstance(data.name) ? data : null;

    /// <summary>Passes the back key on; false when no window is open.</summary>
    public bool back()
    {
        if (isEmptyShowData())
            return false;

        getCurrentWindow()?.back();
        return true;
    }

    public UIWindow? getCurrentWindow() => current is { } data ? findInstance<UIWindow>(data.name) : null;

    public eUIPos getTopLayer() => m_showDatas
        .Where(data => !data.isMsgBox && findInstance<UIWindow>(data.name) is { isClosing: false })
        .Select(static data => data.posLayer).DefaultIfEmpty().Max();

    public string? getCurrentName() => current?.name;

    /// <summary>The current window came from the queue, whatever boxes lie over it.</summary>
    public bool isCurrentQueue() => m_showDatas.FirstOrDefault(static data => !data.isMsgBox) is { isQueue: true };

    /// <summary>Some window on the stack came from the queue.</summary>
    public bool isExistQueue() => m_showDatas.Any(static data => data.isQueue);

    public bool isEmptyShowData() => m_showDatas.Count == 0;

    public T? findInstance<T>(string name)
        where T : UIWindow => m_instances.GetValueOrDefault(name).OrNull() as T;

    public bool existInstance(string name) => findInstance<UIWindow>(name) is not null;

    public void addInstance(string name, UIWindow window)
    {
        if (Logx.isActive)
            Logx.assert(name.Length > 0, "name is null or empty");
        if (existInstance(name))
            Logx.warn("Already exist instance window");
        else
            m_instances[name] = window;
    }

    /// <summary>The topmost request of that name.</summary>
    public UIWindowData? findShowData(string name) => m_showDatas.FirstOrDefault(data => data.name == name);

    public bool isExistShowData(string name) => findShowData(name) is not null;

    public bool isQueue(string name) => findShowData(name) is { isQueue: true };

    /// <summary>Brings the window back that is on top now.</summary>
    public void resume()
    {
        // One that is just closing must go on with it: its opening motion would keep it for ever.
        if (current is { } data && findInstance<UIWindow>(data.name) is { } window && !(window.isClosing && window.Owner.ActiveInHierarchy))
            window.resume(data);
    }

    public void close(string name)
    {
        if (findShowData(name) is not { } data)
            return;

        removeMessageSender(data);
        m_showDatas.Remove(data);
        if (findInstance<UIWindow>(name) is not { } window)
            return;

        if (isExistShowData(name) || isDontDestroy(name))
        {
            window.Owner.SetActive(false);
            return;
        }

        m_instances.Remove(name);
        window.Dispose();
    }

    /// <summary>Closes every window of the stack at once, from the top down.</summary>
    public void closeAll()
    {
        UIWindowData[] closed = [.. m_showDatas];
        m_showDatas.Clear();
        foreach (UIWindowData data in closed)
        {
            removeMessageSender(data);
            if (m_instances.Remove(data.name, out UIWindow? window) && window.IsAlive())
                window.Dispose();
        }
    }

    /// <summary>A game window of that name is open already.</summary>
    public bool isExistWindow(UIWindowData data) => m_windowList.Exists(sender => sender.data.name == data.name);

    public bool isExistWindow(eResource id) => m_windowList.Exists(sender => sender.uuid == id.ToString());

    public void addMessageSender(UIWindow window, UIWindowData data)
    {
        if (data is UIGameWindowData { isMsgBox: false, resourceId: not eResource.None } gameData && window.IsAlive())
            m_windowList.Add(new UISendMessage(gameData.resourceId.ToString(), window, gameData));
    }

    public void removeMessageSender(UIWindowData data)
    {
        if (data is UIGameWindowData { isMsgBox: false } gameData)
            m_windowList.RemoveAll(sender => ReferenceEquals(sender.data, gameData));
    }

    public void sendMessageUI(eResource id, object message, object? data)
    {
        if (m_windowList.Find(sender => sender.uuid == id.ToString()) is { } receiver && receiver.window.IsAlive())
            receiver.window.recvMessage(message, data);
    }

    public void sendMessageUIAll(object message, object? data)
    {
        // By index: a receiver may open or close windows.
        for (int i = 0; i < m_windowList.Count; i++)
        {
            if (m_windowList[i].window.IsAlive())
                m_windowList[i].window.recvMessage(message, data);
        }
    }

    /// <summary>Forgets everything; the windows leave with their scene.</summary>
    public void Dispose()
    {
        m_instances.Clear();
        m_showDatas.Clear();
        m_dontDestroyes.Clear();
        m_windowList.Clear();
    }

    /// <summary>The lowest of the boxes on top that wait for an answer.</summary>
    private LinkedListNode<UIWindowData>? findQuestion()
    {
        LinkedListNode<UIWindowData>? found = null;
        for (LinkedListNode<UIWindowData>? node = m_showDatas.First; node is { Value.isMsgBox: true }; node = node.Next)
        {
            if (findInstance<UIMsgBox>(node.Value.name) is { isAsking: true })
                found = node;
        }

        return found;
    }

    private void keepIfAsked(UIWindowData data)
    {
        if (data.isDontDestroy)
            addDontDestroy(data.name);
    }
}
