/*
 * Holds the races a player can bet on and draws one at random. Rows are filled from table cells by
 * parse; SpinRaceTable then picks among the active rows by the currency of their fee, guided by
 * spinGoldMode in the race settings. Both draws give null when the settings row is missing, so
 * callers must handle having no race.
 */
namespace Fernhoof.Races;

/// <summary>A race to bet on.</summary>
public class SpinRaceRow : TableRow
{
    public int nameId { get; private set; }

    /// <summary>An eCurrency value.</summary>
    public int betFeeType { get; private set; }

    public int horseCount { get; private set; }
    public ePreferenceTrack trackType { get; private set; }
    public eTrackLength trackLength { get; private set; }
    public int feeMin { get; private set; }
    public int feeMax { get; private set; }
    public int feeUpdown { get; private set; }
    public int ai { get; private set; }
    public int spriteId { get; private set; }
    public float reward1 { get; private set; }
    public float reward2 { get; private set; }
    public float reward3 { get; private set; }

    /// <summary>Offered only when 1.</summary>
    public int isActive { get; private set; }

    public int resourceId { get; private set; }

    /// <summary>As the table has it; see <see cref="weather"/>.</summary>
    public int profileId { get; private set; }

    public eWeatherStatus weather => (eWeatherStatus)profileId;

    /// <summary>
    /// Cells are read strictly in column order through the shared column, so these calls must stay
    /// in the order of the table's columns; swapping two would put values into the wrong properties
    /// without an error.
    /// </summary>
    public override void parse(List<string> cells, ref int column)
    {
        base.parse(cells, ref column);

        nameId = toInt(cells, ref column);
        betFeeType = toInt(cells, ref column);
        horseCount = toInt(cells, ref column);
        trackType = toEnum<ePreferenceTrack>(cells, ref column);
        trackLength = toEnum<eTrackLength>(cells, ref column);
        feeMin = toInt(cells, ref column);
        feeMax = toInt(cells, ref column);
        feeUpdown = toInt(cells, ref column);
        ai = toInt(cells, ref column);
        spriteId = toInt(cells, ref column);
        reward1 = toFloat(cells, ref column);
        reward2 = toFloat(cells, ref column);
        reward3 = toFloat(cells, ref column);
        isActive = toInt(cells, ref column);
        resourceId = toInt(cells, ref column);
        profileId = toInt(cells, ref column);
    }

    /// <summary>What a bet pays when the horse comes in at that rank.</summary>
    public int parseGold(int gold, int rank) => (int)(gold * rank switch
    {
        1 => reward1,
        2 => reward2,
        3 => reward3,
        _ => 0,
    });
}

public class SpinRaceTable : Table<SpinRaceRow>
{
    /// <summary>The first race ever offered: always one for gold.</summary>
    public SpinRaceRow? findTrackTypeRowsFirst() =>
        settings == null ? null : findActive(eCurrency.Gold).draw();

    /// <summary>
    /// Draws the currency first and a race second, so the share of gem races depends on
    /// spinGoldMode and not on how many rows each currency has.
    /// </summary>
    public SpinRaceRow? findTrackTypeRows()
    {
        if (settings == null)
            return null;

        // The higher spinGoldMode is, the fewer random values lie above it and the rarer gem races
        // become; a value equal to it still gives gold.
        eCurrency currency = RandomSource.Current.Value > settings.spinGoldMode ? eCurrency.Gem : eCurrency.Gold;
        // When no active race takes the drawn currency, any active race will do; the result is
        // null only if that draw finds nothing either.
        return findActive(currency).draw() ?? rows.Where(row => row.isActive == 1).ToList().draw();
    }

    private static RaceSettingRow? settings => GameTableHelper.instance.getRow<RaceSettingRow>((int)eTable.RaceSettings, 1);

    private List<SpinRaceRow> findActive(eCurrency currency) =>
        [.. rows.Where(row => row.isActive == 1 && row.betFeeType == (int)currency)];
}
