/*
 * Reads go straight to the wrapped dictionary, with no copy made. The writing members are explicit
 * interface implementations, so they can't be called on this class type. Through the interface
 * they compile, and throw what refuse builds.
 */
using System.Collections;
using System.Diagnostics.CodeAnalysis;

namespace MurvexHelper;

/// <summary>A view of a dictionary: it shows every change of that one and refuses its own.</summary>
public class ReadOnlyDictionary<TKey, TValue>(IDictionary<TKey, TValue> dictionary) : IDictionary<TKey, TValue>
{
    public ICollection<TKey> Keys => dictionary.Keys;

    public ICollection<TValue> Values => dictionary.Values;

    public int Count => dictionary.Count;

    public bool IsReadOnly => true;

    public TValue this[TKey key] => dictionary[key];

    /// <summary>
    /// The interface demands a setter, which the public indexer leaves out.
    /// </summary>
    TValue IDictionary<TKey, TValue>.this[TKey key]
    {
        get => dictionary[key];
        set => throw refuse();
    }

    public bool ContainsKey(TKey key) => dictionary.ContainsKey(key);

    public bool TryGetValue(TKey key, [MaybeNullWhen(false)] out TValue value) => dictionary.TryGetValue(key, out value);

    public bool Contains(KeyValuePair<TKey, TValue> item) => dictionary.Contains(item);

    public void CopyTo(KeyValuePair<TKey, TValue>[] array, int arrayIndex) => dictionary.CopyTo(array, arrayIndex);

    /// <summary>
    /// Walks the live dictionary, so a write to it during a loop may break that loop.
    /// </summary>
    public IEnumerator<KeyValuePair<TKey, TValue>> GetEnumerator() => dictionary.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    void IDictionary<TKey, TValue>.Add(TKey key, TValue value) => throw refuse();

    /// <summary>
    /// Throws even for an absent key, instead of answering false.
    /// </summary>
    bool IDictionary<TKey, TValue>.Remove(TKey key) => throw refuse();

    void ICollection<KeyValuePair<TKey, TValue>>.Add(KeyValuePair<TKey, TValue> item) => throw refuse();

    bool ICollection<KeyValuePair<TKey, TValue>>.Remove(KeyValuePair<TKey, TValue> item) => throw refuse();

    void ICollection<KeyValuePair<TKey, TValue>>.Clear() => throw refuse();

    /// <summary>
    /// Returns the exception instead of throwing it, so one throw expression fits void and bool
    /// members alike.
    /// </summary>
    private static NotSupportedException refuse() => new("This dictionary is read-only");
}
