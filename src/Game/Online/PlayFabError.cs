using System.Text;

namespace Fernhoof.Online;

public enum ePlayFabError
{
    Unknown = 0,

    /// <summary>It stayed silent, or cannot be reached.</summary>
    NoAnswer = 1,

    /// <summary>Somebody else has this name.</summary>
    NameNotAvailable = 2,

    /// <summary>The answer came but makes no sense.</summary>
    Unreadable = 3,
}

/// <summary>Why the league service did not do what it was asked.</summary>
public sealed record PlayFabError(ePlayFabError code, string message)
{
    private const string LineEnd = "\r\n";

    /// <summary>What was wrong with each part of the request.</summary>
    public Dictionary<string, List<string>> details { get; init; } = [];

    public string createReport()
    {
        if (string.IsNullOrEmpty(message))
            return "[No error message from PlayFab]";

        var report = new StringBuilder(message).Append(LineEnd);
        foreach (var (part, faults) in details)
            report.Append(part).Append(" => ").AppendJoin(" | ", faults).Append(LineEnd);
        return report.ToString();
    }
}
