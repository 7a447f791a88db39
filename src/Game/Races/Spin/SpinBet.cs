namespace Fernhoof.Races;

/// <summary>
/// The player's bet on a spin race. Stakes are paid before the race is run, so all of it is saved at once and survives the
/// end of the game; it is over when the bet was paid.
/// </summary>
public static class SpinBet
{
    public const int PaidPlaces = 3;

    /// <summary>The row of the race; 0 before one was drawn.</summary>
    public static int raceId { get => read(0); set => write(0, value); }

    /// <summary>All stakes so far, in the currency of the race.</summary>
    public static int betGold { get => read(1); set => write(1, value); }

    /// <summary>The race was started.</summary>
    public static bool isPlay { get => read(2) == 1; set => write(2, value ? 1 : 0); }

    /// <summary>The horse of the bet, from 1; 0 before the wheel was turned.</summary>
    public static int betHorseNumber { get => read(3); set => write(3, value); }

    /// <summary>How often a stake was paid.</summary>
    public static int betChance { get => read(4); set => write(4, value); }

    /// <summary>Gems paid for the last change of the horse; 0 for none.</summary>
    public static int betCash { get => read(5); set => write(5, value); }

    /// <summary>The snack that is offered for the horse, a row of the race buffs; 0 before one was drawn.</summary>
    public static int isStatSave { get => read(6); set => write(6, value); }

    /// <summary>The horse has had its snack.</summary>
    public static bool isAdsWatch { get => read(7) == 1; set => write(7, value ? 1 : 0); }

    /// <summary>The place that the horse came in at, from 1; 0 before the finish.</summary>
    public static int place { get => read(8); set => write(8, value); }

    /// <summary>It has been paid: both are saved in one piece.</summary>
    public static void clear()
    {
        foreach (string key in PlayerPrefsKey.SpinBet)
            PlayerSaves.EncryptInt(0, key);
        LocalServer.instance.saveUsedDBs();
    }

    private static int read(int key) => PlayerSaves.DecryptInt(PlayerPrefsKey.SpinBet[key], 0);

    private static void write(int key, int value) => PlayerSaves.EncryptInt(value, PlayerPrefsKey.SpinBet[key]);
}
