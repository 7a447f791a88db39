namespace Fernhoof.Services;

/// <summary>Which networks are asked for ads, in which order, and under which ids.</summary>
public class BaseAdSettings
{
    [Serialized] private bool m_isTestId = true;
    [Serialized] private bool m_isTestDevice = true;
    [Serialized] private List<AdNetwork> m_ads = [];

    /// <summary>Use each network's test ids.</summary>
    public bool isTestId => m_isTestId;

    public bool isTestDevice => m_isTestDevice;

    public IEnumerable<AdNetwork> getAdEnumerator() => m_ads;

    public class AdNetwork
    {
        public bool isEnable;
        public eAdNetwork type;
        public List<AdDevice> devices = [];

        public AdDevice? findDevice(eDevice deviceType)
        {
            var device = devices.Find(each => each.deviceType == deviceType);
            if (device is null && Logx.isActive)
                Logx.error("Failed find ad device {0}", deviceType);
            return device;
        }
    }

    public class AdDevice
    {
        public eDevice deviceType;
        public string appId = "";
        public AdFormat production = new();
        public AdFormat test = new();
    }

    /// <summary>Ids of the ad units; an empty one means that the network has none of that kind.</summary>
    public class AdFormat
    {
        public string bannerId = "";
        public string interstitialId = "";
        public string rewardId = "";
        public string nativeId = "";
    }

    public class AdFormatId
    {
        public eAdFormat type;
        public string id = "";
    }
}
