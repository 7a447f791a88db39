/*
 * Plays matchmaking in memory: begin stores a search under a new id, getTicket is polled with that
 * id, and getMembers turns the same id into the player and one rival. A search stays in the
 * dictionary past its deadline, until cancel removes it, so getMembers still answers for it.
 */
using Fernhoof.Horses;
using Fernhoof.Online;
using Fernhoof.Races;

namespace Fernhoof.Leagues;

/// <summary>Finds opponents among the simulated rivals: nobody at first, somebody a little later.</summary>
internal sealed class LocalMatches
{
    private const string RivalId = "rival";

    private readonly Dictionary<string, Search> m_searches = [];

    public string begin(string attributes, int giveUpAfterSeconds)
    {
        string id = Guid.NewGuid().ToString("N");
        m_searches[id] = new Search(attributes, Clock.Current.Now.AddSeconds(giveUpAfterSeconds));
        return id;
    }

    public void cancel(string id) => m_searches.Remove(id);

    public MatchTicket getTicket(string id)
    {
        // An id that is unknown or cancelled gets the same ticket as one whose deadline is
        // reached. The end itself counts as over: with 0 seconds to wait, the first poll already
        // gives up.
        if (!m_searches.TryGetValue(id, out Search? search) || Clock.Current.Now >= search.End)
            return new MatchTicket(true, "");

        // Reads IsAsked before the next line sets it: the first poll brings an empty id, the
        // second can bring the match. The other way round, a rival would turn up at once.
        bool isFound = search.IsAsked && !DebugSettings.instance.services.isWithoutOpponents;
        search.IsAsked = true;
        return new MatchTicket(false, isFound ? id : "");
    }

    /// <summary>A match has the id of the search that led to it.</summary>
    public List<MatchMember> getMembers(string id, string playerId) => m_searches.TryGetValue(id, out Search? search)
        ? [new MatchMember(playerId, search.Attributes), new MatchMember(RivalId, describeRival())]
        : [];

    /// <summary>In the form in which players describe themselves to each other.</summary>
    private static string? describeRival()
    {
        var profile = GameTableHelper.instance.getTable<MultiBotProfileTable>(eTable.MultiBotProfileTable).findRowRandom();
        var name = GameTableHelper.instance.getTable<HorseNamePoolTable>(eTable.HorseNamePoolTable).getRandName();
        var random = RandomSource.Current;
        // Without a profile row the rival still joins, with null for his description.
        return profile is null ? null : System.Text.Json.JsonSerializer.Serialize(new
        {
            userHorse = new
            {
                horseName = name,
                horseLevel = 0,
                iconId = 0,
                speed = random.Range(20, 60),
                gallop = random.Range(20, 60),
                acceleration = random.Range(20, 60),
                condition = 100,
                endurance = random.Range(20, 60),
            },
            userName = profile.name,
            userDisplayName = profile.avatarName,
            userLevel = 1,
        });
    }

    private sealed class Search(string attributes, DateTime end)
    {
        public string Attributes => attributes;

        public DateTime End => end;

        public bool IsAsked { get; set; }
    }
}
