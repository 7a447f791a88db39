namespace Fernhoof.Services;

/// <summary>Gathers what is reported about the ad that is shown now, or was shown last.</summary>
public class AdShowReceiver
{
    private AdResults m_adResults = new(eAdFormat.Banner);

    public bool isShowing { get; private set; }

    /// <summary>Nothing more will come of this show.</summary>
    public bool isClosed { get; private set; }

    public void beginShow(eAdFormat adFormat)
    {
        isShowing = true;
        isClosed = false;
        m_adResults = new AdResults(adFormat);
    }

    /// <summary>Fail and Stop are only noted: another network may still show something, or a load failed meanwhile.</summary>
    public void setResult(eAdResult result)
    {
        m_adResults.add(result);
        isClosed |= result is eAdResult.Exhausted or eAdResult.InternetNotRechable or eAdResult.Closed;
    }

    public AdResults endShow()
    {
        isShowing = false;
        return m_adResults;
    }
}
