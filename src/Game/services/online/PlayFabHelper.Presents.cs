namespace Fernhoof;

/// <summary>Presents wait in an online inventory until the player takes them.</summary>
public partial class PlayFabHelper
{
    public List<OnlineItem> myInven { get; private set; } = [];

    public void GetInventory(Action<List<OnlineItem>> resultCallbackLocal, Action? errorCallbackLocal) => service.getInventory(items =>
    {
        if (items is null)
        {
            errorCallbackLocal?.Invoke();
            return;
        }

        myInven = items;
        resultCallbackLocal(items);
    });

    /// <summary>Reads the inventory, and only tells whether that went well.</summary>
    public void GetRewardItem(Action<bool> cb) => GetInventory(_ => cb(true), () => cb(false));

    public OnlineItem? FindRewardItemByName(string name) => myInven.Find(item => item.DisplayName == name);

    /// <summary>Uses an item up. It leaves the inventory only when the service has agreed.</summary>
    public void DeleteRewardItem(OnlineItem rewardItem, Action resultCallbackLocal, Action errorCallbackLocal) =>
        service.consumeItem(rewardItem.ItemInstanceId, rewardItem.RemainingUses, isUsed =>
        {
            if (!isUsed)
            {
                errorCallbackLocal();
                return;
            }

            myInven.Remove(rewardItem);
            resultCallbackLocal();
        });

    public void ConsumeItem(string item_uuid, int value) => service.consumeItem(item_uuid, value, isUsed =>
    {
        if (!isUsed)
            Logx.warn("The league service did not use the item {0}.", item_uuid);
    });
}
