/*
 * Takes one ad unit through load, show and reload. Call initialize first: it sets the SDK,
 * subscribes to its events and starts the first load; from then on handle drives the unit. The
 * requesting flag stays set after a successful load, so request does nothing until a failed load,
 * the end of a show or forceRequest clears it.
 */
using System.Collections;

namespace Fernhoof;

/// <summary>One unit of a network: keeps a break ready, and shows it. A failed load is tried again, ever more slowly.</summary>
public class AdFormat : Component
{
    private const int LongestWait = 6;

    private IAdSdk m_sdk = null!;
    private eAdFormat m_format;
    private Action<eAdResult>? m_callback;
    private bool m_isRequesting;
    private int m_retryAttempt;
    private Routine? m_coRetry;

    public string id { get; private set; } = "";

    public void initialize(IAdSdk sdk, eAdFormat format, string formatId)
    {
        m_sdk = sdk;
        m_format = format;
        id = formatId;
        m_sdk.Happened += handle;
        request();
    }

    /// <summary>Starts a load, unless one is under way.</summary>
    public bool request()
    {
        if (m_isRequesting)
            return false;

        m_isRequesting = true;
        m_sdk.load(m_format, id);
        return true;
    }

    public void forceRequest()
    {
        // Clears the flag that a finished load leaves set; otherwise request would refuse.
        m_isRequesting = false;
        request();
    }

    public bool isLoaded() => m_sdk.isReady(id);

    /// <summary>False when nothing is ready; otherwise it answers Closed or Fail, once.</summary>
    public bool show(Action<eAdResult> callback)
    {
        if (!isLoaded())
            return false;

        m_callback = callback;
        m_sdk.show(m_format, id);
        return true;
    }

    protected override void OnDestroyed() => m_sdk.Happened -= handle;

    private void handle(string unitId, eAdEvent what)
    {
        // Units share the SDK's event, so news of other units arrives here too.
        if (unitId != id)
            return;

        switch (what)
        {
            case eAdEvent.Loaded:
                m_retryAttempt = 0;
                break;
            case eAdEvent.LoadFailed:
                m_isRequesting = false;
                // The first failure waits 2 seconds, the next 4, and from the sixth on 64.
                m_retryAttempt = Math.Min(m_retryAttempt + 1, LongestWait);
                m_coRetry?.Stop();
                m_coRetry = StartRoutine(coRetry(1 << m_retryAttempt));
                break;
            case eAdEvent.DisplayFailed:
                finish(eAdResult.Fail);
                break;
            case eAdEvent.Hidden:
                finish(eAdResult.Closed);
                break;
        }
    }

    private void finish(eAdResult result)
    {
        var callback = m_callback;
        // Cleared before the call, so a second end event finds nothing and a show started inside
        // the callback keeps its own.
        m_callback = null;
        forceRequest();
        callback?.Invoke(result);
    }

    private IEnumerator coRetry(int seconds)
    {
        yield return Wait.RealSeconds(seconds);
        request();
    }
}
