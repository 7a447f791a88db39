namespace Fernhoof.Services;

/// <summary>One ad unit of a network. As it stands here it never has an ad; each network's own kinds load and show them.</summary>
public class AdFormat : Component
{
    private bool m_isRequesting;

    // Kept after the show: a later failure of this unit is reported to whoever asked last.
    private Action<eAdResult>? m_callback;

    public string id { get; private set; } = "";

    public bool isTestDevice { get; private set; }

    /// <summary>It is being shown, and its end has not been reported.</summary>
    public bool isOnScreen { get; private set; }

    public virtual void initialize(string appId, string formatId, bool isTestDevice)
    {
        id = formatId;
        this.isTestDevice = isTestDevice;
    }

    /// <summary>False when there is nothing to show; otherwise it reports its end later.</summary>
    public virtual bool show(Action<eAdResult> callback)
    {
        m_callback = callback;
        isOnScreen = true;
        return true;
    }

    /// <summary>Stops waiting for the end of a show. What is on the screen closes itself.</summary>
    public virtual void hide() => isOnScreen = false;

    /// <summary>Whether a load may begin now: not while one is under way.</summary>
    public virtual bool request()
    {
        if (m_isRequesting)
        {
            if (Logx.isActive)
                Logx.warn("Already requesting");
            return false;
        }

        m_isRequesting = true;
        return true;
    }

    public virtual bool isLoaded() => false;

    public void clearRequest()
    {
        if (Logx.isActive)
            Logx.trace("Admob log clearRequest");
        m_isRequesting = false;
    }

    public void forceRequest()
    {
        clearRequest();
        request();
    }

    protected void report(eAdResult result) => m_callback?.Invoke(result);

    /// <summary>Ends the show, and loads the next ad.</summary>
    protected void finish(eAdResult result)
    {
        isOnScreen = false;
        report(result);
        forceRequest();
    }
}

public class AdBanner : AdFormat;

public class AdInterstitial : AdFormat;

public class AdReward : AdFormat;

public class AdNative : AdFormat;
