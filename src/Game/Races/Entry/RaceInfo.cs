/*
 * Fills the labels and pictures that describe a race, for normal races and spin races alike. A
 * screen assigns the parts it has and then calls set; parts left null are passed over. Both public
 * forms of set end in the private one, which looks up names, length and pictures in the tables and
 * resources.
 */
using System.Globalization;
using Fernhoof.Horses;
using Fernhoof.Widgets;

namespace Fernhoof.Races;

/// <summary>What all screens before a race tell about it. Each shows the parts that its template has.</summary>
public sealed class RaceInfo
{
    public Label? tournamentName;
    public Label? horseCount;
    public Label? trackLength;
    public Label? prizeGold;
    public Label? trackName;
    public Image? trackType;
    public Image? weatherType;

    private static GameTableHelper tables => GameTableHelper.instance;

    public static string getName(RaceRow row) => StringHelper.get(row.nameId, row.tourNameNum);

    public static string getLength(RaceRow row) => getLength(row.trackLength);

    private static string getLength(eTrackLength trackLength)
    {
        // A length that the table lacks is shown as 0, and fractions are cut off: 1200.9 becomes
        // 1200.
        float length = tables.getRow<RaceFurlongDistanceRow>(eTable.RaceFurlongDistance, (int)trackLength)?.getLength() ?? 0f;
        return StringHelper.get("label_track_length", (int)length);
    }

    public void set(RaceRow row)
    {
        set(getName(row), row.horseCount, row.trackLength, row.trackType, row.weather);
        // Only here is the prize written; for a spin race the label keeps the text it has.
        setText(prizeGold, StringHelper.getCommaInt(row.rewardGold));
    }

    public void set(SpinRaceRow row) => set(StringHelper.get(row.nameId), row.horseCount, row.trackLength, row.trackType, row.weather);

    private void set(string name, int runners, eTrackLength length, ePreferenceTrack ground, eWeatherStatus weather)
    {
        var resources = GameResourceHelper.getInstance();
        setText(tournamentName, name);
        setText(horseCount, runners.ToString(CultureInfo.InvariantCulture));
        setText(trackLength, getLength(length));
        // If the table has no row for the ground, the label keeps its old text. The picture below
        // is likewise kept when there is no sprite.
        if (tables.getRow<TrackTypeRow>(eTable.TrackTypeTable, (int)ground) is { } track)
            setText(trackName, StringHelper.get(track.Name_Id));
        if (trackType is not null && resources.getSprite(ground) is { } sprite)
            trackType.Sprite = sprite;
        if (weatherType is not null)
        {
            weatherType.Sprite = resources.getSprite(weather);
            // The tip gets the code of the name, not the text itself; for a weather without a name
            // that is an empty string.
            Ui.tip(weatherType, getWeatherName(weather));
        }
    }

    /// <summary>The size of the field, beside a horse.</summary>
    internal SceneObject runners(Color ink)
    {
        // Also stores the new label in horseCount. Its text is empty until set is called, so build
        // this before calling set.
        SceneObject count = Ui.fitWidth(horseCount = Ui.label("Count", new RectTransform { SizeDelta = new(26f, 32f) }, "", 20f, ink, Anchor.Center, FontWeight.Black));
        return Ui.row("Runners", new RectTransform { SizeDelta = new(64f, 34f) }, 3f, Anchor.Left, Ui.tip(Ui.icon("Icon", new RectTransform { SizeDelta = new(32f) }, "icon_horse_bay"), "label_runners"), count);
    }

    /// <summary>The code of its name.</summary>
    public static string getWeatherName(eWeatherStatus weather) => weather switch
    {
        eWeatherStatus.Clear or eWeatherStatus.Clear2 => "weather_clear",
        eWeatherStatus.Sunset => "weather_sunset",
        eWeatherStatus.Night => "weather_night",
        eWeatherStatus.Rain => "weather_rain",
        eWeatherStatus.Snow => "weather_snow",
        eWeatherStatus.Violet => "weather_violet",
        _ => "",
    };

    private static void setText(Label? label, string text)
    {
        if (label is not null)
            label.Text = text;
    }
}
