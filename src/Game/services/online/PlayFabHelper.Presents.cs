namespace Fernhoof;

/// <summary>Presents wait in an online inventory until the player takes them.</summary>
public partial class PlayFabHelper
{
    public List<OnlineItem> myInven { get; private set; } = [];

    /// <summary>Containers that wait to be opened. The service hands out none so far.</summary>
    public List<OnlineItem> myPresent { get; } = [];

    public void GetInventory(Action<List<OnlineItem>> resultCallbackLocal, Action<PlayFabError>? errorCallbackLocal) =>
        call<List<OnlineItem>>(backend.getInventory, items =>
        {
            myInven = items;
            resultCallbackLocal(items);
        }, errorCallbackLocal);

    /// <summary>Reads the inventory, and only tells whether that went well.</summary>
    public void GetRewardItem(Action<bool> cb) => GetInventory(_ => cb(true), _ => cb(false));

    public OnlineItem? FindRewardItemByName(string name) => myInven.Find(item => item.DisplayName == name);

    /// <summary>Uses an item up. It leaves the inventory only when the service has agreed.</summary>
    public void DeleteRewardItem(OnlineItem rewardItem, Action resultCallbackLocal, Action<PlayFabError>? errorCallbackLocal) =>
        call(reply => backend.consumeItem(rewardItem.ItemInstanceId, rewardItem.RemainingUses, reply), () =>
        {
            myInven.Remove(rewardItem);
            resultCallbackLocal();
        }, errorCallbackLocal);

    public void ConsumeItem(string item_uuid, int value) =>
        call(reply => backend.consumeItem(item_uuid, value, reply));
}
