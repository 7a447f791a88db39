/*
 * Turns a race's table row into the texts and pictures of a race screen. A screen assigns the
 * labels and images it has and then calls set, which passes over those left null. getName and
 * getLength give the same texts without an instance.
 */
using System.Globalization;

namespace Fernhoof;

/// <summary>What all screens before a race tell about it. Each shows the parts that its template has.</summary>
public sealed class RaceInfo
{
    private const int WeatherIcons = 700;

    public Label? tournamentName;
    public Label? horseCount;
    public Label? trackLength;
    public Label? prizeGold;
    public Label? trackName;
    public Image? trackType;
    public Image? weatherType;

    private static GameTableHelper tables => GameTableHelper.instance;

    public static string getName(RaceRow row) => StringHelper.get(row.nameId, row.tourNameNum);

    public static string getLength(RaceRow row)
    {
        // A distance without a row reads "0M". The cast drops the fraction, so 1207.9 becomes
        // "1207M".
        float length = tables.getRow<RaceFurlongDistanceRow>(eTable.RaceFurlongDistance, (int)row.trackLength)?.getLength() ?? 0f;
        return string.Create(CultureInfo.InvariantCulture, $"{(int)length}M");
    }

    public void set(RaceRow row)
    {
        var resources = GameResourceHelper.getInstance();
        setText(tournamentName, getName(row));
        setText(horseCount, row.horseCount.ToString(CultureInfo.InvariantCulture));
        setText(trackLength, getLength(row));
        setText(prizeGold, SystemHelper.toStr(row.rewardGold, true));
        if (tables.getRow<TrackTypeRow>(eTable.TrackTypeTable, (int)row.trackType) is { } track)
            setText(trackName, StringHelper.get(track.Name_Id));
        // Without a sprite for the ground, the image keeps the one it had.
        if (trackType is not null && resources.getSprite(row.trackType) is { } ground)
            trackType.Sprite = ground;
        // The sprite id is the sum: profileId 2 asks for sprite 702.
        if (weatherType is not null)
            weatherType.Sprite = resources.getSprite(WeatherIcons + row.profileId);
    }

    private static void setText(Label? label, string text)
    {
        if (label is not null)
            label.Text = text;
    }
}
