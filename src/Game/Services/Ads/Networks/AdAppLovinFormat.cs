/*
 * Drives one AppLovin ad unit through the shared kit: load, show, and load again once the show
 * ends. The kit answers through a single event, and handle turns its news into results for the
 * caller and into the next load. The request flag of the base class stays set from the start of a
 * load until it fails, the show ends or a load is forced, so plain requests in between are
 * refused.
 */
using System.Collections;

namespace Fernhoof.Services;

/// <summary>Keeps an ad ready. A failed load is tried again, ever more slowly.</summary>
public abstract class AdAppLovinFormat(eAdFormat format, string name, string showName, string closedText) : AdFormat
{
    /// <summary>Seconds between loads double up to 2 to the power of this.</summary>
    private const int LongestWait = 6;

    private int m_retryAttempt;
    private Routine? m_coRetry;

    private static IAppLovinSdk sdk => AdHelper.instance.appLovin;

    public override void initialize(string appId, string formatId, bool isTestDevice)
    {
        base.initialize(appId, formatId, isTestDevice);
        // Subscribed before the first request, so that its answer cannot be missed. The event
        // serves all formats, hence the filter in handle.
        sdk.happened += handle;
        if (Logx.isActive)
            Logx.trace($"AppLovin initialize {name}");
        request();
    }

    public override bool request()
    {
        if (Logx.isActive)
            Logx.trace($"AppLovin {name} request {{0}}", Owner.Name);
        if (!base.request())
            return false;

        sdk.load(format, id);
        return true;
    }

    public override bool isLoaded() => sdk.isReady(format, id);

    public override bool show(Action<eAdResult> callback)
    {
        if (Logx.isActive)
            Logx.trace($"AppLovin {showName} show {{0}}", Owner.Name);
        if (!isLoaded())
        {
            if (Logx.isActive)
                Logx.trace($"AppLovin {name} not ready show, {{0}}", Owner.Name);
            return false;
        }

        // The callback and the on-screen mark must be in place before the kit can report anything
        // about this show.
        base.show(callback);
        sdk.show(format, id);
        return true;
    }

    protected override void OnDestroyed() => sdk.happened -= handle;

    private void handle(AppLovinEvent news)
    {
        if (news.format != format)
            return;

        switch (news.what)
        {
            case eAppLovinEvent.Loaded:
                m_retryAttempt = 0;
                break;
            case eAppLovinEvent.LoadFailed:
                if (Logx.isActive)
                    Logx.error($"AppLovin {name} ad failed to open full screen content with error : {{0}}", news.error);
                report(eAdResult.Fail);
                // Without this the retry would be refused as already requesting.
                clearRequest();
                m_retryAttempt++;
                m_coRetry?.Stop();
                // The count is raised first, so the waits are 2, 4, 8 seconds and so on, up to 64
                // from the sixth failure in a row. Stopping the old routine leaves one retry
                // pending at most.
                m_coRetry = StartRoutine(coRetry(1 << Math.Min(LongestWait, m_retryAttempt)));
                break;
            case eAppLovinEvent.DisplayFailed:
                finish(eAdResult.Fail);
                break;
            case eAppLovinEvent.Hidden:
                if (Logx.isActive)
                    Logx.trace(closedText);
                finish(eAdResult.Closed);
                break;
        }
    }

    private IEnumerator coRetry(int seconds)
    {
        yield return Wait.RealSeconds(seconds);
        request();
    }
}
