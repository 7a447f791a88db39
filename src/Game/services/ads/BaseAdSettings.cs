namespace Fernhoof;

public enum eDevice
{
    Android = 0,
    Ios = 1,
}

/// <summary>Which networks are asked for breaks, and under which ids.</summary>
public class BaseAdSettings
{
    [Serialized] private bool m_isTestId = true;
    [Serialized] private List<AdNetwork> m_ads = [];

    /// <summary>Use each network's test ids.</summary>
    public bool isTestId => m_isTestId;

    public IReadOnlyList<AdNetwork> ads => m_ads;

    public class AdNetwork
    {
        public bool isEnable;
        public eAdNetwork type;
        public List<AdDevice> devices = [];

        public AdDevice? findDevice(eDevice deviceType)
        {
            var device = devices.Find(each => each.deviceType == deviceType);
            if (device is null)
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

    /// <summary>Ids of the units; an empty one means that the network has none of that kind.</summary>
    public class AdFormat
    {
        public string bannerId = "";
        public string interstitialId = "";
        public string rewardId = "";
        public string nativeId = "";
    }
}
