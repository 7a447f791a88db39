namespace Fernhoof.Widgets;

/// <summary>Requests for windows that are shown one at a time, in the order in which they came.</summary>
public sealed class UIWindowQueue
{
    private readonly Queue<UIWindowData> m_datas = [];

    public bool isEmpty() => m_datas.Count == 0;

    public void enqueue(UIWindowData data) => m_datas.Enqueue(data);

    /// <summary>Takes the next one out; null when nobody waits.</summary>
    public UIWindowData? dequeue() => m_datas.TryDequeue(out UIWindowData? data) ? data : null;

    /// <summary>The next one, which goes on waiting.</summary>
    public UIWindowData? peek() => m_datas.TryPeek(out UIWindowData? data) ? data : null;

    public void Dispose() => m_datas.Clear();
}
