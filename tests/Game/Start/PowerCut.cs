using Engine.Storage;
using MurvexHelper;

namespace Fernhoof.Tests;

/// <summary>What a power cut would leave right after the first save in which an entry has changed.</summary>
internal sealed class PowerCut
{
    private readonly MemoryPreferenceStore m_store = (MemoryPreferenceStore)PreferenceStore.Current;
    private readonly string m_key;
    private readonly MemoryPreferenceStore m_before;
    private MemoryPreferenceStore? m_left;

    public PowerCut(string key)
    {
        m_key = key;
        LocalServer.instance.saveUsedDBs();
        m_before = m_store.Reopen();
        m_store.Flushing += look;
    }

    /// <summary>Whether another entry has changed with it.</summary>
    public bool hasKept(string key)
    {
        look();
        Assert.That(m_left, Is.Not.Null, $"{m_key} never changes");
        return m_left!.GetString(key, "") != m_before.GetString(key, "");
    }

    private void look() => m_left ??= m_store.Reopen() is var saved && saved.GetString(m_key, "") != m_before.GetString(m_key, "") ? saved : null;
}
