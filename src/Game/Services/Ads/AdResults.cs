namespace Fernhoof.Services;

/// <summary>What came of one show.</summary>
public class AdResults(eAdFormat adFormat)
{
    private readonly HashSet<eAdResult> m_results = [];

    public eAdFormat adFormat { get; } = adFormat;

    public bool isEmpty => m_results.Count == 0;

    /// <summary>It was closed in the end, whatever went wrong on the way.</summary>
    public bool isSuccess => m_results.Contains(eAdResult.Closed);

    public void add(eAdResult result) => m_results.Add(result);

    public bool isContain(eAdResult result) => m_results.Contains(result);
}
