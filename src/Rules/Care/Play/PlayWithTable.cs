using Fernhoof.Horses;

namespace Fernhoof.Care;

/// <summary>A trick. The row id is the ePlayWithId value.</summary>
public class PlayWithRow : TableRow
{
    public int nameId { get; private set; }
    public eHorseAnimation animationId { get; private set; }

    /// <summary>Seconds.</summary>
    public int coolTime { get; private set; }

    public eCurrency coolTimeResetCurrencyType { get; private set; }
    public int coolTimeResetCurrencyValue { get; private set; }

    /// <summary>How often an advert ends the wait.</summary>
    public int maxAdShowCount { get; private set; }

    /// <summary>Refusals in a row until the horse wants its peace.</summary>
    public int maxTryCount { get; private set; }

    public override void parse(List<string> cells, ref int column)
    {
        base.parse(cells, ref column);

        nameId = toInt(cells, ref column);
        animationId = toEnum<eHorseAnimation>(cells, ref column);
        coolTime = toInt(cells, ref column);
        coolTimeResetCurrencyType = toEnum<eCurrency>(cells, ref column);
        coolTimeResetCurrencyValue = toInt(cells, ref column);
        maxAdShowCount = toInt(cells, ref column);
        maxTryCount = toInt(cells, ref column);
    }
}

public class PlayWithTable : Table<PlayWithRow>;
