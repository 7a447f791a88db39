namespace Fernhoof;

public enum eAdResult
{
    /// <summary>Nobody had anything to show.</summary>
    Exhausted = 0,
    InternetNotRechable = 1,

    /// <summary>It was shown and closed.</summary>
    Closed = 2,
    Fail = 3,

    /// <summary>The player broke it off.</summary>
    Stop = 4,
}

/// <summary>What came of one show.</summary>
public class AdResults(eAdFormat adFormat)
{
    private readonly HashSet<eAdResult> m_results = [];

    public eAdFormat adFormat { get; } = adFormat;

    public bool isEmpty => m_results.Count == 0;

    public bool isSuccess => m_results.Contains(eAdResult.Closed);

    public void add(eAdResult result) => m_results.Add(result);

    public bool isContain(eAdResult result) => m_results.Contains(result);
}
