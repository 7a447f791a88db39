using Fernhoof.Online;
using Fernhoof.Widgets;

namespace Fernhoof.Leagues;

/// <summary>A strip on which the news of the leagues run by; when there are none, tips.</summary>
public partial class UILeagueCast : Component
{
    /// <summary>Builds a line of news.</summary>
    public Func<SceneObject> castPrefab = null!;

    public SceneObject castParent = null!;

    /// <summary>So many lines can be on their way.</summary>
    public int maxQueueCount = 3;

    private readonly Queue<UILeagueCastItem> castQueue = [];
    private readonly Queue<string> m_msgList = [];

    /// <summary>Codes: the player may choose another language.</summary>
    private readonly List<string> m_defaultList = [];

    private PlayFabHelper? m_news;
    private bool m_canCast = true;
    private int m_lastTip = -1;

    public void AddCast(string text)
    {
        m_msgList.Enqueue(text);
        if (m_canCast)
            startCast();
    }

    protected override void OnWake()
    {
        m_news = PlayFabHelper.Instance;
        m_news.m_cbNotice += AddCast;
        PrepareCastQueue();
    }

    protected override void OnStart() => addNext();

    protected override void OnDestroyed()
    {
        if (m_news is not null)
            m_news.m_cbNotice -= AddCast;
    }

    private void PrepareCastQueue()
    {
        for (int i = 1; i <= 5; i++)
            m_defaultList.Add($"broadcast_guide0{i}");

        for (int i = 0; i < maxQueueCount; i++)
        {
            SceneObject line = castPrefab();
            UIHelper.setParent(castParent, line, SetParentOption.notFullAndReset());
            line.SetActive(false);
            castQueue.Enqueue(line.GetComponent<UILeagueCastItem>()!);
        }
    }

    private void startCast()
    {
        if (m_msgList.Count == 0 && m_defaultList.Count > 0)
            m_msgList.Enqueue(drawDefault());
        if (!m_canCast || m_msgList.Count == 0 || !castQueue.TryDequeue(out UILeagueCastItem? item))
            return;

        m_canCast = false;
        item.startCast(m_msgList.Dequeue(), () => putBack(item), next);
    }

    /// <summary>News may have waited for a free line.</summary>
    private void putBack(UILeagueCastItem item)
    {
        castQueue.Enqueue(item);
        if (m_canCast && m_msgList.Count > 0 && this.IsAlive())
            startCast();
    }

    /// <summary>The last line has made room.</summary>
    private void next()
    {
        if (!this.IsAlive())
            return;

        m_canCast = true;
        if (m_msgList.Count > 0)
            startCast();
        else
            addNext();
    }

    /// <summary>Half of the time an older piece of news is told again, when there is one.</summary>
    private void addNext()
    {
        string tip = drawDefault();
        if (RandomSource.Current.Range(0, 2) == 0 && m_news is not null && m_news.castCheck())
            m_news.castRepeat();
        else
            AddCast(tip);
    }

    /// <summary>Never the same tip twice in a row.</summary>
    private string drawDefault()
    {
        int drawn = RandomSource.Current.Range(0, m_defaultList.Count);
        m_lastTip = drawn == m_lastTip ? (drawn + 1) % m_defaultList.Count : drawn;
        return StringHelper.get(m_defaultList[m_lastTip]);
    }
}
