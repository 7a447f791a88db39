namespace Fernhoof.Horses;

/// <summary>What a horse brings in. Prize money that it has won raises both.</summary>
public static class HorsePrices
{
    /// <summary>In gold; null when the tables don't know the horse's grade.</summary>
    public static int? findSellPrice(LocalMyHorse horse) => find(horse, static row => row.sellPrice, static prize => prize.sellPriceUp);

    /// <inheritdoc cref="findSellPrice"/>
    public static int? findRentPrice(LocalMyHorse horse) => find(horse, static row => row.rentPrice, static prize => prize.rentPriceUp);

    private static int? find(LocalMyHorse horse, Func<HorseGradeRow, int> price, Func<PrizeRow, int> priceUp)
    {
        if (GameTableHelper.instance.findHorseGradeRow(horse) is not { } row)
            return null;

        long steps = GameTableHelper.instance.getRow<PrizeRow>(eTable.Prize, 1) is { getPrize: > 0 } prize
            ? horse.totalReward / prize.getPrize * priceUp(prize)
            : 0;
        return (int)Math.Min(int.MaxValue, price(row) + steps);
    }
}
