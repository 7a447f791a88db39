using System.Globalization;
using Fernhoof.Widgets;

namespace Fernhoof.Services;

/// <summary>
/// The purse of an edition without payments: a few coins for each day of play, more for places in leagues. It must always
/// bring fewer gems than the missions do. Who plays each day can buy the smallest purse of gems every week, and beside it the
/// premium pass within the first third of a season.
/// </summary>
public static class PlayMoney
{
    public const int CentsADay = 30;
    private const int LeagueGemsForCent = 5;

    /// <summary>In cents.</summary>
    public static int balance => PlayerSaves.DecryptInt(PlayerPrefsKey.PlayMoney, 0);

    /// <summary>The coins of a day are paid once, however often it is begun.</summary>
    public static void addForToday()
    {
        string today = Clock.Current.Now.ToString("yyyy-MM-dd", CultureInfo.InvariantCulture);
        int order = string.CompareOrdinal(today, PlayerSaves.DecryptString(PlayerPrefsKey.PlayMoneyDay, ""));
        if (order == 0)
            return;

        PlayerSaves.EncryptString(today, PlayerPrefsKey.PlayMoneyDay);
        // A later day has been paid while the computer's clock was ahead.
        if (order > 0)
            add(CentsADay);
    }

    /// <summary>A league has paid its prize.</summary>
    public static void addForLeague(int gems) => add(gems / LeagueGemsForCent);

    /// <summary>False when there is not enough; then nothing is taken.</summary>
    public static bool pay(int cents)
    {
        if (balance < cents)
            return false;

        add(-cents);
        return true;
    }

    /// <summary>As the player reads it.</summary>
    public static string toText(int cents) => StringHelper.get("store_money", (cents / 100m).ToString("N2", CultureInfo.CurrentCulture));

    private static void add(int cents) => PlayerSaves.EncryptInt(PlayerSaves.DecryptInt(PlayerPrefsKey.PlayMoney, 0) + cents, PlayerPrefsKey.PlayMoney);
}
