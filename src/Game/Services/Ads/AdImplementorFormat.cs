/*
 * Picks the network for one format's next ad by asking each at most once, starting where the last
 * call stopped. The callback gets Exhausted if none shows.
 */
namespace Fernhoof.Services;

/// <summary>The networks take turns: whoever has just shown an ad is asked last the next time.</summary>
public class AdImplementorFormat
{
    private int m_networkIndex;

    public void show(AdHelper adHelper, eAdFormat formatType, Action<eAdResult> callback)
    {
        int count = adHelper.networkCount;
        for (int tries = count; tries > 0; tries--)
        {
            bool isShown = adHelper.getNetwork(m_networkIndex)?.show(formatType, callback) ?? false;
            if (Logx.isActive)
                Logx.trace("AdImplementorFormat show {0}", isShown);
            // The turn moves on after a refusal too. With 3 networks and index 2, network 2 is
            // asked first, then 0, then 1.
            incNetworkIndex(count);
            if (isShown)
                return;
        }

        callback(eAdResult.Exhausted);
    }

    public void forceRequest(AdHelper adHelper, eAdFormat formatType)
    {
        for (int i = 0; i < adHelper.networkCount; i++)
            adHelper.getNetwork(i)?.forceRequest(formatType);
    }

    public void incNetworkIndex(int maxNetworkdCount) =>
        m_networkIndex = m_networkIndex + 1 < maxNetworkdCount ? m_networkIndex + 1 : 0;
}
