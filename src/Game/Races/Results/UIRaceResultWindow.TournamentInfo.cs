/*
 * Writes a race's name, length, track and number of runners into the labels and the icon that a
 * layout has supplied.
 */
using Fernhoof.Horses;
using Fernhoof.Widgets;

namespace Fernhoof.Races;

public abstract partial class UIRaceResultWindow
{
    /// <summary>The widgets that tell which race it is. Each banner shows some of them.</summary>
    public sealed class TournamentInfo
    {
        public Label raceName = null!;
        public Label trackLength = null!;
        public Label? horseCount;
        public Label? trackName;
        public Image? trackType;

        /// <summary>
        /// raceName and trackLength must be there; the others may be null and are then skipped. A
        /// track without a table row or a sprite leaves that widget as it was.
        /// </summary>
        public void set(int nameId, eTrackLength length, ePreferenceTrack track, int count)
        {
            raceName.Text = StringHelper.get(nameId);
            trackLength.Text = RaceCourse.getLengthText(length);
            if (horseCount is not null)
                horseCount.Text = count.ToString(System.Globalization.CultureInfo.InvariantCulture);
            if (trackName is not null && GameTableHelper.instance.getRow<TrackTypeRow>(eTable.TrackTypeTable, (int)track) is { } row)
                trackName.Text = StringHelper.get(row.Name_Id);
            if (trackType is not null && GameResourceHelper.getInstance().getSprite(track) is { } sprite)
                trackType.Sprite = sprite;
        }
    }
}
