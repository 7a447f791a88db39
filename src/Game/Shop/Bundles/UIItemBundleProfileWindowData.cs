namespace Fernhoof;

public class UIItemBundleProfileWindowData : UIGameWindowData
{
    public string bundleUuid = "";
    public eProfileMode profileMode = eProfileMode.Shop;
    public Action<eItemEvent, object?>? cbReturnItemEvent;
}
