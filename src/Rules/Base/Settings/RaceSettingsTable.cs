namespace Fernhoof.Base;

/// <summary>Tuning of all races; the game reads row 1.</summary>
public class RaceSettingRow : TableRow
{
    public float activeTabInterval { get; private set; }
    public float tabBarPinMoveTime { get; private set; }
    public int goodChargeCount { get; private set; }
    public int niceChargeCount { get; private set; }
    public int perfectChargeCount { get; private set; }

    /// <summary>Minutes.</summary>
    public int rewardBoxCoolTime { get; private set; }

    /// <summary>Minutes.</summary>
    public int spinCoolTime { get; private set; }

    /// <summary>Bets before they cost gems.</summary>
    public int spinBetChance { get; private set; }

    public int spinChangeCash { get; private set; }

    /// <summary>What each further bet costs more.</summary>
    public int spinCashPriceUp { get; private set; }

    /// <summary>Chance that a spin race is bet on with gold.</summary>
    public float spinGoldMode { get; private set; }

    /// <summary>Minutes after midnight.</summary>
    public int crownRewardResetTime { get; private set; }

    /// <summary>Penalty points by place.</summary>
    public IReadOnlyList<float> racePenaltyPoints { get; private set; } = [];

    /// <summary>Weights of the taps of a horse that runs by itself: perfect, good, miss, real miss.</summary>
    public IReadOnlyList<float> myHorseAutoRacePerfections { get; private set; } = [];

    public override void parse(List<string> cells, ref int column)
    {
        base.parse(cells, ref column);

        activeTabInterval = toFloat(cells, ref column);
        tabBarPinMoveTime = toFloat(cells, ref column);
        goodChargeCount = toInt(cells, ref column);
        niceChargeCount = toInt(cells, ref column);
        perfectChargeCount = toInt(cells, ref column);
        rewardBoxCoolTime = toInt(cells, ref column);
        spinCoolTime = toInt(cells, ref column);
        spinBetChance = toInt(cells, ref column);
        spinChangeCash = toInt(cells, ref column);
        spinCashPriceUp = toInt(cells, ref column);
        spinGoldMode = toFloat(cells, ref column);
        crownRewardResetTime = toInt(cells, ref column);
        racePenaltyPoints = toList<float>(cells, ',', ref column) ?? [];
        myHorseAutoRacePerfections = [.. (toList<float>(cells, ',', ref column) ?? []).Select(percent => percent * 0.01f)];
    }

    public float getPenaltyPoint(int ranking) => racePenaltyPoints.ElementAtOrDefault(ranking - 1);

    public List<float> copyMyHorseAutoRacePerfections() => [.. myHorseAutoRacePerfections];
}

public class RaceSettingsTable : Table<RaceSettingRow>;
