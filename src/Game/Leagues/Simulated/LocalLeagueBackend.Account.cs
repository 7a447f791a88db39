/*
 * Keeps the player's currencies, items, coupons and named objects in the saved record, and answers
 * the shop and script calls from it. Each public call works out its answer at once, and reply
 * queues it until update runs. Edits go through change, which loads the record, runs the edit and
 * saves the result, so steps that belong together share one edit. Purchases, coupons and scripts
 * meet in pay, which moves currency, and grant, which adds items that useUp later consumes.
 */
using System.Text.Json;
using Fernhoof.Online;

namespace Fernhoof.Leagues;

/// <summary>The rest of the account. What is sold comes from a list that ships with the game.</summary>
public partial class LocalLeagueBackend
{
    private const string CatalogPath = "Settings/OnlineCatalog";

    /// <summary>There is one profile on this computer, and it is the one that signed in.</summary>
    public void linkGoogle(string serverAuthCode, Action<PlayFabError?> done) => reply(done);

    /// <summary>Nothing travels, so nothing has to be sealed.</summary>
    public void getTitlePublicKey(Action<Reply<string>> done) => reply(done, "");

    public void changeCurrency(string currency, int amount, Action<Reply<CurrencyBalance>> done)
    {
        // While offline, change skips the edit and this default stays; reply sends the unreachable
        // error instead if the service is still offline on delivery.
        Reply<CurrencyBalance> answer = default;
        // pay subtracts a price, so the sign is turned round: on a balance of 100, an amount of 50
        // becomes a price of -50 and leaves 150.
        change(record => answer = pay(record, currency, -amount) is { } balance
            ? new CurrencyBalance(currency, balance.amount)
            : refuse("There is not enough of this currency."));
        reply(done, answer);
    }

    public void getCatalog(string catalogVersion, Action<Reply<List<CatalogItem>>> done) => reply(done,
        findCatalog(catalogVersion) is { } catalog ? catalog.items : refuse("There is no such catalogue."));

    /// <summary>
    /// An item that names no stores is listed in whichever store is asked for.
    /// </summary>
    public void getStore(string catalogVersion, string storeId, Action<Reply<List<CatalogItem>>> done) => reply(done,
        findCatalog(catalogVersion) is { } catalog
            ? catalog.items.FindAll(item => item.Stores.Count == 0 || item.Stores.Contains(storeId))
            : refuse("There is no such catalogue."));

    public void purchase(string catalogVersion, string itemId, string currency, int price, Action<Reply<List<OnlineItem>>> done) =>
        reply(done, buy(catalogVersion, itemId, currency, price, amount: 1));

    public void redeemCoupon(string catalogVersion, string couponCode, Action<Reply<List<OnlineItem>>> done)
    {
        Catalog? catalog = findCatalog(catalogVersion);
        // This refusal stands for an unknown catalogue, code or item, and for a coupon that was
        // already redeemed.
        Reply<List<OnlineItem>> answer = refuse("This coupon is not valid.");
        if (catalog?.coupons.Find(coupon => coupon.code == couponCode) is { } known
            && catalog.items.Find(item => item.ItemId == known.itemId) is { } item)
        {
            change(record =>
            {
                if (record.coupons.Contains(couponCode))
                    return;

                // The code is noted in the same edit as the grant, so one save holds both and a
                // second try finds it.
                record.coupons.Add(couponCode);
                answer = grant(record, item, 1);
            });
        }

        reply(done, answer);
    }

    /// <summary>
    /// Boards without a score this season are missing from the answer. Keys can't collide, because
    /// updateStatistics keeps one score per board and season.
    /// </summary>
    public void getStatistics(Action<Reply<Dictionary<string, int>>> done) => reply(done, load().scores
        .Where(score => score.season == LeagueSeasons.getCurrent(score.board))
        .ToDictionary(score => score.board, score => score.value));

    public void setObject(string entityId, string entityType, string name, string json, Action<Reply<ProfileVersion>> done)
    {
        int version = 0;
        change(record =>
        {
            keepObject(record, name, json);
            // Read after keepObject has raised it, so the caller gets the version that includes
            // this object.
            version = record.profileVersion;
        });
        reply(done, new ProfileVersion(version));
    }

    public void getObjects(string entityId, string entityType, Action<Reply<Dictionary<string, string>>> done) =>
        reply(done, load().objects.ToDictionary(entry => entry.key, entry => entry.value));

    /// <summary>The game stores no files here.</summary>
    public void getFiles(string entityId, string entityType, Action<Reply<Dictionary<string, string>>> done) => reply(done, new Dictionary<string, string>());

    public void executeScript(string functionName, string parameterJson, Action<Reply<string>> done)
    {
        var parameter = JsonSerializer.Deserialize<JsonElement>(parameterJson);
        // The chosen arm runs its edit now, before reply queues the answer. Argument names must
        // match exactly, as a missing property throws.
        reply(done, functionName switch
        {
            "getNowTime" => createResult(new { NowTime = new DateTimeOffset(Clock.Current.Now).ToUnixTimeMilliseconds() }),
            "addCurrency" => runAddCurrency(read("VirtualCurrency"), readNumber("Amount")),
            "addItem" => runAddItem(read("CatalogVersion"), read("ItemId")),
            "purchaseItemQuantity" => runPurchase(read("CatalogVersion"), read("ItemId"), read("Currency"), readNumber("Amount")),
            "setObject" => runSetObject(read("ObjectName"), parameter.GetProperty("Objects").GetRawText()),
            _ => refuse($"There is no function '{functionName}'."),
        });

        // A JSON null becomes an empty text, but a value of another kind, such as a number,
        // throws.
        string read(string name) => parameter.GetProperty(name).GetString() ?? "";

        int readNumber(string name) => parameter.GetProperty(name).GetInt32();
    }

    /// <summary>
    /// Only a fresh id is handed back; no group is stored.
    /// </summary>
    public void createSharedGroup(Action<Reply<string>> done) => reply(done, Guid.NewGuid().ToString("N"));

    public void createGroup(string groupName, string entityId, string entityType, Action<Reply<string>> done) =>
        reply(done, Guid.NewGuid().ToString("N"));

    /// <summary>
    /// Script answers are JSON with the value under messageValue: 150 becomes {"messageValue":150}.
    /// </summary>
    private static string createResult(object? message) => JsonSerializer.Serialize(new { messageValue = message });

    private void useUp(string itemInstanceId, int count, Action<PlayFabError?> done)
    {
        bool isEnough = false;
        change(record =>
        {
            // consumeItem calls this only after finding the item in the saved record, hence no
            // null check.
            OnlineItem item = record.items.Find(item => item.ItemInstanceId == itemInstanceId)!;
            // With 3 uses left, counts 1 to 3 pass; 0, negative counts and 4 are refused and
            // change nothing.
            isEnough = count > 0 && item.RemainingUses >= count;
            if (!isEnough)
                return;

            item.RemainingUses -= count;
            // A used-up item leaves the record, so the inventory no longer lists it.
            if (item.RemainingUses == 0)
                record.items.Remove(item);
        });
        reply(done, isEnough ? null : refuse("It can't be used so often."));
    }

    private Reply<string> runAddCurrency(string currency, int amount)
    {
        Reply<string> answer = default;
        // As in changeCurrency, a negative amount spends, and the answer carries the new balance
        // rather than the change.
        change(record => answer = pay(record, currency, -amount) is { } balance ? createResult(balance.amount) : refuse("There is not enough of this currency."));
        return answer;
    }

    private Reply<string> runAddItem(string catalogVersion, string itemId)
    {
        if (findCatalog(catalogVersion)?.items.Find(item => item.ItemId == itemId) is not { } item)
            return refuse("There is no such item.");

        change(record => grant(record, item, 1));
        return createResult(itemId);
    }

    private Reply<string> runPurchase(string catalogVersion, string itemId, string currency, int amount)
    {
        // The script caller names no price, so the catalogue's own is passed and meets buy's price
        // check. The 0 for an unknown item is never charged, because buy refuses that item first.
        int price = findCatalog(catalogVersion)?.items.Find(item => item.ItemId == itemId)?.Price ?? 0;
        Reply<List<OnlineItem>> bought = buy(catalogVersion, itemId, currency, price, amount);
        return bought.value is { } granted ? createResult(granted.Count) : bought.error!;
    }

    private Reply<string> runSetObject(string name, string json)
    {
        change(record => keepObject(record, name, json));
        return createResult(name);
    }

    private Reply<List<OnlineItem>> buy(string catalogVersion, string itemId, string currency, int price, int amount)
    {
        if (findCatalog(catalogVersion)?.items.Find(item => item.ItemId == itemId) is not { } item)
            return refuse("There is no such item.");
        // The caller's currency and price must equal the catalogue's, so a buyer who saw an older
        // price is refused, not charged differently.
        if (item.Currency != currency || item.Price != price || amount <= 0)
            return refuse("The price is another one.");

        // Stays the answer when pay returns null, and also when change skips the edit; runPurchase
        // relies on an error being there whenever no value is.
        Reply<List<OnlineItem>> answer = refuse("There is not enough of this currency.");
        change(record =>
        {
            // Widened before multiplying: 50,000 times 50,000 is 2.5 billion, beyond an int.
            // Payment and grant share one edit, so they are saved together.
            if (pay(record, currency, (long)price * amount) is not null)
                answer = grant(record, item, amount);
        });
        return answer;
    }

    /// <summary>The new balance; null, with nothing changed, when there is too little, or more than anybody can hold.</summary>
    private static Balance? pay(Record record, string currency, long price)
    {
        // A currency not held yet starts at 0 and joins the record only once the payment succeeds.
        Balance balance = record.balances.Find(held => held.currency == currency) ?? new Balance { currency = currency };
        long left = balance.amount - price;
        // A balance of 100 and a price of 120 give -20, so null is returned before anything is
        // written.
        if (left is < 0 or > int.MaxValue)
            return null;

        balance.amount = (int)left;
        // Balance is compared by reference, so one found above is not added twice.
        if (!record.balances.Contains(balance))
            record.balances.Add(balance);
        return balance;
    }

    private static List<OnlineItem> grant(Record record, CatalogItem item, int amount)
    {
        // An amount of 3 makes three items, each with its own id and full uses, not one stack. The
        // list is built once, so the stored and returned items are the same objects with the same
        // ids.
        List<OnlineItem> granted = [.. Enumerable.Range(0, amount).Select(_ => new OnlineItem
        {
            ItemId = item.ItemId,
            ItemInstanceId = Guid.NewGuid().ToString("N"),
            ItemClass = item.ItemClass,
            DisplayName = item.DisplayName,
            RemainingUses = item.Uses,
        })];
        record.items.AddRange(granted);
        return granted;
    }

    private static void keepObject(Record record, string name, string json)
    {
        // Removing the old entry first keeps names unique, which getObjects needs to build its
        // dictionary.
        record.objects.RemoveAll(entry => entry.key == name);
        record.objects.Add(new Published { key = name, value = json });
        record.profileVersion++;
    }

    /// <summary>
    /// Parsed anew on each call; any version but the catalogue's own gives null, which callers turn
    /// into a refusal.
    /// </summary>
    private static Catalog? findCatalog(string version) =>
        RecordSerializer.FromJson<Catalog>(ResourceStore.Load<string>(CatalogPath)) is { } catalog && catalog.version == version ? catalog : null;

    private sealed class Catalog
    {
        public string version = "";
        public List<CatalogItem> items = [];
        /// <summary>
        /// A coupon's itemId must match an ItemId in items, otherwise redeemCoupon refuses its
        /// code.
        /// </summary>
        public List<Coupon> coupons = [];
    }

    private sealed class Coupon
    {
        /// <summary>
        /// Compared exactly, including upper and lower case, and kept in the record once redeemed.
        /// </summary>
        public string code = "";

        /// <summary>What it brings.</summary>
        public string itemId = "";
    }
}
