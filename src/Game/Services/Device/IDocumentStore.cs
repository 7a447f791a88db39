namespace Fernhoof.Services;

/// <summary>Collections of named documents, each a record as text.</summary>
public interface IDocumentStore
{
    /// <summary>A document was written: its collection.</summary>
    event Action<string>? Changed;

    /// <summary>Replaces the whole document. Answers once, on a later frame.</summary>
    void set(string collection, string document, string json, Action done);

    /// <summary>All documents by their names. Answers once, on a later frame.</summary>
    void getAll(string collection, Action<IReadOnlyDictionary<string, string>> done);
}
