using System.Runtime.CompilerServices;

namespace Fernhoof.Base;

/// <summary>
/// Remembers what texts on the screen were made of, so that they can be made again in another language. A text is known
/// by its object, not by its letters: two rows may read alike in one language and not in the next.
/// </summary>
public sealed class TextOrigins
{
    private readonly ConditionalWeakTable<string, Origin> m_filledIn = [];

    private sealed record Origin(string text, object?[] args);

    /// <summary>A text of the table was filled in.</summary>
    public void add(string result, string text, object?[] args)
    {
        if (result.Length > 0)
            m_filledIn.AddOrUpdate(result, new(text, args));
    }

    /// <summary>Gives the same text in the new table; one that did not come from the old one stays as it is.</summary>
    public Func<string, string> translator(StringTable oldTable, StringTable newTable, Func<string, object?[], string> format)
    {
        var ids = new Dictionary<string, int>(ReferenceEqualityComparer.Instance);
        foreach (StringRow row in oldTable.rows)
            ids[row.text] = row.id;
        return translate;

        string translate(string text)
        {
            if (m_filledIn.TryGetValue(text, out Origin? origin))
                return format(translate(origin.text), [.. origin.args.Select(arg => arg is string part ? translate(part) : arg)]);
            return ids.TryGetValue(text, out int id) ? newTable.getRow(id)?.text ?? text : text;
        }
    }
}
