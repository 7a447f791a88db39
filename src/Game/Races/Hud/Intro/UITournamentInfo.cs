/*
 * Fills the banner that build has laid out. initialize reads the current race from RaceCourse,
 * takes name, length, ground and runner count from the spin row or the race row, then sets going
 * and weather from the race data and fades the music in. A league race also gets the name and icon
 * of its ticket.
 */
using Fernhoof.Leagues;
using Fernhoof.Widgets;

namespace Fernhoof.Races;

/// <summary>The banner of the race while its opening is seen: name, distance, ground, going and weather.</summary>
public partial class UITournamentInfo : UIRaceObject
{
    /// <summary>
    /// Sprite number of the first going; the status is added to it, so status 2 asks for 603.
    /// </summary>
    private const int GoingIcons = 601;

    // Texts of the string table that are asked for by number.
    private static readonly int[] s_goingTexts = [392, 393, 391];

    private UIRaceResultWindow.TournamentInfo m_tournamentInfo = null!;
    private Image? m_imgLeague;
    private Image? m_imgTrackStatus;
    private Label? m_txtTrackStatus;
    private Image? m_imgWeatherType;
    private UITrackStatusRate m_trackStatusRate = null!;

    public override void initialize(UIRaceMediator mediator)
    {
        if (Owner.Parent is not null)
            UIHelper.setFullScreen(Owner);
        // Without race data the banner keeps its blank texts and the music is not faded in.
        if (RaceCourse.data is not { } data)
            return;

        if (data.raceMode == eRaceMode.Spin)
        {
            // A spin race without its row ends here, before weather and music. Another race
            // without its row only goes without name and length.
            if (RaceCourse.spinRow is not { } spin)
                return;

            m_tournamentInfo.set(spin.nameId, spin.trackLength, spin.trackType, spin.horseCount);
        }
        else if (RaceCourse.raceRow is { } row)
        {
            setTournamentInfo(row, data);
        }

        setWeather(data);
        GameSoundHelper.getInstance().OrNull()?.fadeInBgm();
    }

    private void setTournamentInfo(RaceRow row, RaceSceneData data)
    {
        m_tournamentInfo.set(row.nameId, row.trackLength, row.trackType, row.horseCount);
        // Must follow set, which gets the same name id: this text also takes in the row's
        // tourNameNum.
        m_tournamentInfo.raceName.Text = StringHelper.get(row.nameId, row.tourNameNum);
        // The tests run in order, and each lookup needs the one before: league kind to ticket,
        // ticket id to item. The first that fails leaves the name set above.
        if (data.raceMode != eRaceMode.League
            || GameTableHelper.instance.getTable<LeagueTicketTable>(eTable.LeagueTicketTable).findRowByKind(data.leagueKind) is not { } ticket
            || GameTableHelper.instance.getRow<ItemRow>(eTable.Item, ticket.id) is not { } item)
        {
            return;
        }

        m_tournamentInfo.raceName.Text = StringHelper.get(item.nameId);
        if (m_imgLeague is not null)
            m_imgLeague.Sprite = GameResourceHelper.getInstance().getSprite(ticket.iconId);
    }

    private void setWeather(RaceSceneData data)
    {
        GameResourceHelper resources = GameResourceHelper.getInstance();
        m_trackStatusRate.setStatRateInfo();
        if (m_imgTrackStatus is not null)
            m_imgTrackStatus.Sprite = resources.getSprite(GoingIcons + (int)data.trackStatus);
        // Statuses 0, 1 and 2 read texts 392, 393 and 391. From 3 on the label keeps what it has.
        if (m_txtTrackStatus is not null && (int)data.trackStatus < s_goingTexts.Length)
            m_txtTrackStatus.Text = StringHelper.get(s_goingTexts[(int)data.trackStatus]);
        if (m_imgWeatherType is not null)
            m_imgWeatherType.Sprite = resources.getSprite(data.weatherStatus);
    }
}
