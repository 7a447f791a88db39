using Fernhoof.Client;
using Fernhoof.Widgets;

namespace Fernhoof.Races;

/// <summary>One sentence: the clips that it is spoken by, and how it is read. Horses are named by their place in the race.</summary>
public sealed class Announcement
{
    private const int FirstNumber = (int)eSfxId.number_1;
    private const int FirstShortNumber = (int)eSfxId.short_1;
    private const int FirstCountry = (int)eSfxId.country_1;

    private readonly List<object> m_words = [];

    public List<int> sounds { get; } = [];

    /// <summary>Code of the text that is shown with it; none for sounds without words.</summary>
    public string textCode { get; private init; } = "";

    public string text => textCode.Length == 0 ? "" : StringHelper.get(textCode, [.. m_words]);

    public static Announcement of(string textCode) => new() { textCode = textCode };

    public Announcement say(params eSfxId[] clips)
    {
        sounds.AddRange(clips.Select(static clip => (int)clip));
        return this;
    }

    /// <summary>The number of the horse at a place, from 1, as in "number three". Left out when so many do not run.</summary>
    public Announcement horse(int ranking) => horse(ranking, FirstNumber);

    /// <summary>The same as in "three", for who is named second, or at the end.</summary>
    public Announcement number(int ranking) => horse(ranking, FirstShortNumber);

    private Announcement horse(int ranking, int firstClip)
    {
        int number = getHorseNumberByRanking(ranking);
        if (number == 0)
        {
            m_words.Add("");
            return this;
        }

        sounds.Add(firstClip + number - 1);
        m_words.Add(number);
        return this;
    }

    public Announcement country(int tournamentId)
    {
        if (GameTableHelper.instance.getRow<TournamentRow>(eTable.Tournament, tournamentId) is not { } row)
            return this;

        sounds.Add(FirstCountry + tournamentId - 1);
        m_words.Add(StringHelper.get(row.nameId));
        return this;
    }

    public Announcement distance(eTrackLength length)
    {
        eSfxId clip = length switch
        {
            eTrackLength.TL_1000 => eSfxId.distance_1000,
            eTrackLength.TL_1200 => eSfxId.distance_1200,
            eTrackLength.TL_1400 => eSfxId.distance_1400,
            eTrackLength.TL_1800 => eSfxId.distance_1800,
            eTrackLength.TL_2000 => eSfxId.distance_2000,
            _ => eSfxId.None,
        };
        if (clip != eSfxId.None)
            sounds.Add((int)clip);
        m_words.Add(GameHelper.getRealTrackLength(length));
        return this;
    }

    /// <summary>0 when so many do not run.</summary>
    private static int getHorseNumberByRanking(int ranking) =>
        RaceHorseHelper.instance.getRacingRanking().ElementAtOrDefault(ranking - 1)?.horseNumber ?? 0;
}
