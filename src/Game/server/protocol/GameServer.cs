/*
 * Sets up the databases of the local server and turns its errors into boxes on the screen. initDBs
 * registers each database under the name of its eDB value, then joins the item, farm and horse
 * databases through SharedRecords. For a refusal, errorToText supplies the text and
 * openErrorMsgBox picks the box, reaching the screen through Receivers and IServerScreen.
 */
using System.Globalization;

namespace Fernhoof;

/// <summary>The game's own server: its databases, its rules, and the box that tells the player of a refusal.</summary>
public partial class GameServer : LocalServer
{
    /// <summary>
    /// The null-forgiving mark only silences the compiler; it does not check that an instance
    /// exists.
    /// </summary>
    public static GameServer getInstance() => getInstance<GameServer>()!;

    public override void initDBs()
    {
        base.initDBs();
        add<UserDB>(eDB.User);
        add<ItemDB>(eDB.Item);
        add<FarmDB>(eDB.Farm);
        add<HorseDB>(eDB.Horse);
        add<CoolTimeDB>(eDB.CoolTime);
        add<HorseEventDB>(eDB.HorseEvent);
        add<PlayWithDB>(eDB.PlayWith);
        add<RaceDB>(eDB.Race);
        add<RaceRankingRecordDB>(eDB.RaceRankingRecord);
        add<GameSettingDB>(eDB.GameSetting);
        add<DailyRewardDB>(eDB.DailyReward);
        add<DailyMissionDB>(eDB.DailyMission);
        add<QuestDB>(eDB.Quest);
        add<CrownRewardDB>(eDB.CrownReward);
        add<LeagueDB>(eDB.League);
        add<SeasonPassDB>(eDB.SeasonPass);
        // Must stay after the add calls, because it looks up three databases they register.
        // nameof(eDB.Item) gives "Item", the same key that db.ToString() produced.
        SharedRecords.join(getDB<ItemDB>(nameof(eDB.Item)), getDB<FarmDB>(nameof(eDB.Farm)), getDB<HorseDB>(nameof(eDB.Horse)));
    }

    /// <summary>
    /// Enum.GetName returns null for a number without an eProtocol name, and the bare number is
    /// used then.
    /// </summary>
    public override string pidToStr(int pid) =>
        Enum.GetName((eProtocol)pid) ?? pid.ToString(CultureInfo.InvariantCulture);

    /// <summary>
    /// Every error code gets the same text; the code itself only shows in the title that
    /// openErrorMsgBox builds.
    /// </summary>
    public override string errorToText(int error) => StringHelper.get("common_has_error");

    public override void openErrorMsgBox(int error, string errorText)
    {
        GameSoundHelper.post(eSfxId.SF_Message_fail);
        // Too little gold or gems opens the currency box; any other code gets the general box with
        // the code in brackets after the title.
        if ((eProtocolError)error is eProtocolError.NotEnoughGold or eProtocolError.NotEnoughGem)
            Receivers.tell<IServerScreen>(screen => screen.openCurrencyMsgBox(error));
        else
            showBox(string.Create(CultureInfo.InvariantCulture, $"{StringHelper.get("common_error")}({error})"), errorText, null);
    }

    /// <summary>Shows or hides the layer that blocks the screen while a service answers.</summary>
    public void setWait(bool isWaiting, string text = "") => GameMsgHelper.post(new SetActiveSceneWaitMsg(isWaiting, text));

    private static void showBox(string title, string body, Action? okCallback) =>
        Receivers.tell<IServerScreen>(screen => screen.openCenterMsgBox(title, body, okCallback));

    /// <summary>
    /// The enum name becomes the database key, so renaming an eDB value changes the key too.
    /// </summary>
    private void add<T>(eDB db)
        where T : LocalDB, new() => addDB<T>(db.ToString());
}
