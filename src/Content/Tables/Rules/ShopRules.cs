/*
 * Checks what the shop sells: single offers, the horse ranges for player levels, and the contents
 * of bundles. Check calls Offers, Horses and Bundles in turn, and each of them reads its rows from
 * the shared TableCheck and reports to it. Several tests let a missing item pass, because
 * ReferenceRules already reports item ids that lead nowhere. Other tests run from the opposite
 * side and ask whether a category, shoe, player level or bundle item has something that serves it.
 */
using Fernhoof.Base;
using Fernhoof.Horses;
using Fernhoof.Items;
using Fernhoof.Missions;
using Fernhoof.Races;
using Fernhoof.Shop;

namespace Fernhoof.Content.Tables.Rules;

/// <summary>What is for sale.</summary>
internal static class ShopRules
{
    // Tabs take their title from their first offer.
    private static readonly eShopCategory[] s_titled = [eShopCategory.Feed, eShopCategory.HorseShoe, eShopCategory.Growth, eShopCategory.Ticket];

    public static void Check(TableCheck check)
    {
        Offers(check);
        Horses(check);
        Bundles(check);
    }

    /// <summary>
    /// Tests offers one by one first, then what must hold for the shop as a whole: the fixed row 1,
    /// the categories and the shoes.
    /// </summary>
    private static void Offers(TableCheck check)
    {
        ShopTable shop = check.Table<ShopTable>(eTable.Shop);
        IReadOnlyList<ShopRow> offers = check.Rows<ShopRow>(eTable.Shop);
        foreach (ShopRow offer in offers)
        {
            ItemRow? item = check.Find<ItemRow>(eTable.Item, offer.itemId);
            // A list such as 5 is a fixed count and 5, 10 a range; three counts fail whatever
            // their values.
            check.Require(
                offer.minItemCount >= 1 && offer.maxItemCount >= offer.minItemCount && offer.itemCounts.Count <= 2,
                offer, "The offer needs one count, or the lowest and the highest one.", "itemCounts");
            // A missing item makes the cast give null, which is neither kind, so the test passes.
            // The brackets matter: without them, not would apply to Bundle alone.
            check.Require(
                (eItem?)item?.parentsType is not (eItem.Bundle or eItem.LeagueTicket) || offer.id == offer.itemId,
                offer, "Bundles and league tickets are found by the id of their offer, which must be their item id.");
            check.Require(
                offer.openRaceId == 0 || offer.category == eShopCategory.Horse,
                offer, "Only horse offers are opened by a race.", "category");
            // The kind of price decides what priceValue means: an amount for gold and cash, the id
            // of a product row for in-app sales. For a free offer it is not looked at.
            switch ((eShopPrice)offer.priceType)
            {
                case eShopPrice.Gold or eShopPrice.Cash:
                    // An inactive offer may have the price 0.
                    check.Require(offer.priceValue > 0 || !offer.active, offer, "The price must be above 0.", "priceValue");
                    break;
                case eShopPrice.Free:
                    // Any item of the Free kind will do as generator, since no child type is
                    // given. With a makerId of 0 the offer passes ReferenceRules but has to find
                    // such an item here.
                    check.Require(
                        check.HasItem(eItem.Free, id: offer.makerId) && offer.coolTime > 0,
                        offer, "A free offer needs a generator and a time to wait.", "makerId");
                    break;
                case eShopPrice.Inapp:
                    check.Require(
                        check.Find<InAppProductRow>(eTable.InAppProduct, offer.priceValue) != null,
                        offer, "The price must be a row of the product table.", "priceValue");
                    break;
                default:
                    check.Require(false, offer, $"{offer.priceType} is no kind of price.", "priceType");
                    break;
            }

            // The word or belongs to the pattern, so this reads: not a chest, or priced in gold or
            // cash. A free chest or one sold in-app fails.
            check.Require(
                offer.category != eShopCategory.Box || (eShopPrice)offer.priceType is eShopPrice.Gold or eShopPrice.Cash,
                offer, "Chests are sold for gold or gems.", "priceType");
        }

        // The refund of a mating goes through the shop.
        check.Require(
            check.Find<ShopRow>(eTable.Shop, 1) is { itemId: 1, active: false },
            eTable.Shop, "Row 1 must offer item 1 (gold) and be inactive.");
        // Goes through all members of the enum, so a new category needs offers as soon as it is
        // added.
        foreach (eShopCategory category in Enum.GetValues<eShopCategory>())
        {
            IReadOnlyList<ShopRow> list = shop.getShopList(category);
            check.Require(list.Count > 0, eTable.Shop, $"There are no {category} offers.");
            // The empty list is let through because it was reported just above and has no first
            // entry to read.
            check.Require(
                list.Count == 0 || !s_titled.Contains(category) || list[0].active,
                eTable.Shop, $"The first {category} offer must be active.");
        }

        // A shoe that is not a default one must have an offer; default shoes are exempt.
        foreach (ItemEquipRow shoe in check.Rows<ItemEquipRow>(eTable.ItemEquip).Where(row => row.parentsType == (int)eItem.Equip && row.childType == (int)eEquip.Shoes))
            check.Require(shoe.isDefault || shop.findFirst(shoe.id) != null, shoe, "The shop does not sell this shoe.");
    }

    private static void Horses(TableCheck check)
    {
        IReadOnlyList<ShopHorseRow> ranges = check.Rows<ShopHorseRow>(eTable.ShopHorse);
        // The id of a player row is the level itself, and both ends of a range count as inside.
        // With the ranges 1 to 10 and 12 to 20, level 11 is reported.
        foreach (PlayerRow level in check.Rows<PlayerRow>(eTable.PlayerTable))
            check.Require(
                ranges.Any(row => row.userLevelMin <= level.id && level.id <= row.userLevelMax),
                eTable.ShopHorse, $"Player level {level.id} has no row.");

        foreach (ShopHorseRow row in ranges)
        {
            // The shop sorts the horses by grade, but not the prices.
            check.Require(row.horseGrades.SequenceEqual(row.horseGrades.Order()), row, "The grades must rise.");
            // Qualities and weights are two lists of equal length, so a quality added to one needs
            // its weight in the other.
            check.Require(
                row.horseQualities.Count > 0 && row.horseQualities.Count == row.qualityPercentages.Count,
                row, "Each quality needs one weight.", "qualityPercentages");
            check.Require(row.horsePrices.All(price => price > 0), row, "All four prices must be above 0.");
            // Grades are tested singly: a grade without a horse of the row's kinds fails even if
            // the other grades have some.
            foreach (int grade in row.horseGrades)
                check.Require(
                    HorseRules.HasHorse(check, grade, row.horseKinds),
                    row, $"No horse of grade {grade} has one of these kinds.", "horseKinds");
        }
    }

    /// <summary>
    /// Checks the bundle table from both sides: its entries against the items, then the bundle
    /// items against its entries.
    /// </summary>
    private static void Bundles(TableCheck check)
    {
        HashSet<int> special = [.. check.Rows<HorseSpecialRow>(eTable.HorseSpecialTable).Select(row => row.horseId)];
        HashSet<int> raceRewards = [.. check.Rows<RaceRow>(eTable.Race).Select(race => race.clearRewardBundleId)];
        foreach (ItemBundleRow entry in check.Rows<ItemBundleRow>(eTable.ItemBundleTable))
        {
            ItemRow? item = check.Find<ItemRow>(eTable.Item, entry.itemId);
            check.Require(entry.itemCount > 0, entry, "The bundle gives none of it.", "itemCount");
            // A horse passes if it has a special row or if its bundle is the clear reward of some
            // race. The second case goes by bundleId, so it covers all the horses in that bundle.
            check.Require(item?.parentsType != (int)eItem.Horse || special.Contains(entry.itemId) || raceRewards.Contains(entry.bundleId),
                entry, "A horse in a bundle needs a row in the special horse table.", "itemId");
        }

        // A bundle item shares its id with its bundle: item 500 of the Bundle kind needs at least
        // one entry with bundleId 500.
        HashSet<int> bundles = [.. check.Rows<ItemBundleRow>(eTable.ItemBundleTable).Select(row => row.bundleId)];
        foreach (ItemRow item in check.Rows<ItemRow>(eTable.Item))
            check.Require(
                item.parentsType != (int)eItem.Bundle || bundles.Contains(item.id),
                item, "The bundle table has nothing for it.");
    }
}
