/*
 * Runs named functions at the league service and reads the JSON text that comes back. The public
 * methods hand execute a function name and an anonymous object; execute serializes it, sends it
 * through call, parses the answer and passes the element to the done callback. Values arrive
 * wrapped in messageValue, which findMessage takes out. An error from the service and a text that
 * cannot be parsed both pass through fail, so they are logged before the caller's error callback
 * runs.
 */
using System.Text.Json;

namespace Fernhoof.Online;

/// <summary>Functions that the makers keep at the league service.</summary>
public partial class PlayFabHelper
{
    /// <summary>Puts a trial horse of a catalogue into the inventory.</summary>
    public void AddItemCS(string storeName, string itemId) => execute(
        "addItem",
        new { CatalogVersion = storeName, ItemId = itemId, Speed = 15.5, Endurance = 90, Gallop = 18, Accelation = 2.7 },
        result =>
        {
            Log.Trace(result.GetRawText());
            // An answer without messageValue is logged as an empty text, because ToString on an
            // undefined element gives one.
            Log.Trace(findMessage(result).ToString());
            Log.Trace("Success");
        });

    public void SetPlayerObjectCS() => execute(
        "setObject",
        new { Id = myEntityID, Type = myEntityType, ObjectName = "PlayerData", Objects = new { Level = 2 } },
        static _ => Log.Trace("Success OnSetPlayerObjectCS"));

    public void AddCurrencySC(string currency, int amount) => execute(
        "addCurrency", new { VirtualCurrency = currency, Amount = amount }, static _ => Log.Trace("Success OnAddurrencyCS"));

    /// <summary>Buys several at once. The inventory is read anew for whoever wants to know.</summary>
    public void PurchaseItemCS(PurchaseItem item, Action<List<OnlineItem>>? resultCallbackLocal, Action<PlayFabError>? errorCallbackLocal) => execute(
        "purchaseItemQuantity",
        new { CatalogVersion = item.storeName, ItemId = item.item_id, Currency = item.storeCurrency, Amount = item.amount },
        _ =>
        {
            // Without a callback nothing is read and myInven stays as it was. The error callback
            // also serves this read, so an error can reach the caller after the purchase itself
            // went through.
            if (resultCallbackLocal is not null)
                GetInventory(resultCallbackLocal, errorCallbackLocal);
            Log.Trace("Item bought");
        },
        error =>
        {
            errorCallbackLocal?.Invoke(error);
            Log.Trace("Buying the item failed");
        });

    /// <summary>The service's time, as the player's clock would show it.</summary>
    public void GetNowTime(Action<DateTime> resultCallbackLocal, Action<PlayFabError>? errorCallbackLocal) => execute(
        "getNowTime",
        null,
        result =>
        {
            // TryGetProperty throws on anything but an object, so the kind is tested first. A
            // missing messageValue arrives as Undefined and ends here too, as does a fraction such
            // as 1.5.
            if (findMessage(result) is not { ValueKind: JsonValueKind.Object } message
                || !message.TryGetProperty("NowTime", out JsonElement now)
                || !now.TryGetInt64(out long milliseconds))
            {
                // To call this was a good answer, so the failure has to be raised here.
                fail(new PlayFabError(ePlayFabError.Unreadable, "getNowTime"), errorCallbackLocal);
                return;
            }

            resultCallbackLocal(convertTimeForMurvex(milliseconds));
            Log.Trace("Current time received");
        },
        error =>
        {
            errorCallbackLocal?.Invoke(error);
            Log.Trace("Getting the current time failed");
        });

    /// <summary>
    /// A null parameter is sent as the JSON text null. Without a failed callback an error is only
    /// logged.
    /// </summary>
    private void execute(string function, object? parameter, Action<JsonElement> done, Action<PlayFabError>? failed = null) => call<string>(
        reply => backend.executeScript(function, JsonSerializer.Serialize(parameter), reply),
        text =>
        {
            JsonElement result;
            try
            {
                result = JsonSerializer.Deserialize<JsonElement>(text);
            }
            catch (JsonException)
            {
                fail(new PlayFabError(ePlayFabError.Unreadable, function), failed);
                return;
            }

            // Stands outside the try, so a JsonException thrown by the callback is not taken for
            // an unreadable answer.
            done(result);
        },
        failed);

    private static JsonElement findMessage(JsonElement result) =>
        result.ValueKind == JsonValueKind.Object && result.TryGetProperty("messageValue", out JsonElement message) ? message : default;
}
