namespace Fernhoof;

/// <summary>Finds opponents among the simulated rivals: nobody at first, somebody a little later.</summary>
internal sealed class LocalMatches
{
    private readonly HashSet<string> m_asked = [];

    /// <summary>Null once the search is over.</summary>
    public MatchTicket getTicket(string id) => m_asked.Add(id) ? new MatchTicket(false, null) : new MatchTicket(false, describeRival(), "match-" + id);

    /// <summary>In the form in which players describe themselves to each other.</summary>
    private static string? describeRival()
    {
        var profile = GameTableHelper.instance.getTable<MultiBotProfileTable>(eTable.MultiBotProfileTable).findRowRandom();
        var name = GameTableHelper.instance.getTable<HorseNamePoolTable>(eTable.HorseNamePoolTable).getRandName();
        var random = RandomSource.Current;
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
}
