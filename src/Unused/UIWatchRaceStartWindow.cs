/*
 * Looks up a race by the id in the window's data and writes its tournament, name, number of horses
 * and track length into the labels.
 */
using System.Globalization;
using Fernhoof.Races;
using Fernhoof.Widgets;

namespace Fernhoof.Unused;

/// <summary>Tells about a race that a hired jockey is going to ride.</summary>
public partial class UIWatchRaceStartWindow : UIGameWindow
{
    private readonly RaceInfo m_raceInfo = new();

    public override void initialize(UIWidgetData data)
    {
        base.initialize(data);
        // With other data, or an id that has no row, the labels stay empty and the window still
        // opens.
        if (data is UIWatchRaceStartWindowData watched && GameTableHelper.instance.getRow<RaceRow>(eTable.Race, watched.raceId) is { } row)
            m_raceInfo.set(row);
    }

    /// <summary>What the window tells.</summary>
    public sealed class RaceInfo
    {
        public Label? tournamentName;
        public Label? raceName;
        public Label? horseCount;
        public Label? trackLength;

        public void set(RaceRow row)
        {
            // A tournament without a row asks for text 0 instead of failing on null.
            setText(tournamentName, StringHelper.get(GameTableHelper.instance.getRow<TournamentRow>(eTable.Tournament, row.tournamentId)?.nameId ?? 0));
            // Written with its full name, because RaceInfo alone means the nested class here.
            setText(raceName, Fernhoof.Races.RaceInfo.getName(row));
            setText(horseCount, row.horseCount.ToString(CultureInfo.InvariantCulture));
            setText(trackLength, StringHelper.get(row.trackLength));
        }

        private static void setText(Label? label, string text)
        {
            // The labels are null until build has made them.
            if (label is not null)
                label.Text = text;
        }
    }
}
