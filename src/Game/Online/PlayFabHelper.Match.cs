using System.Collections;

namespace Fernhoof.Online;

/// <summary>Pairs the player with another one.</summary>
public partial class PlayFabHelper
{
    private const float PollSeconds = 6f;
    private const int GiveUpAfterSeconds = 120;

    private Routine? m_coPoll;

    /// <summary>The search that was begun last.</summary>
    public string myTicketID { get; private set; } = "";

    /// <summary>The match that was found last.</summary>
    public string myMatchID { get; private set; } = "";

    /// <summary>A search is over: what the other player told of himself, or null when there is nobody.</summary>
    public event Action<string?>? MatchFinished;

    /// <summary>Begins a search in place of the one before. The attributes are what the other player will be told.</summary>
    public void Match(eMatchName eMatch, string attrubute)
    {
        m_coPoll?.Stop();
        if (!IsLoggedOnPlayFab)
        {
            Log.Error("Match => Not logged on PlayFab!");
            MatchFinished?.Invoke(null);
            return;
        }

        call<string>(reply => backend.createMatchTicket(eMatch.ToString(), attrubute, GiveUpAfterSeconds, reply), id =>
        {
            myTicketID = id;
            GetMatchTicketStatus(id, eMatch);
        }, OnMatchmakingError);
    }

    /// <summary>Ends a search. Whoever waits for it hears that there is nobody when it is looked at next.</summary>
    public void CancelMatchTicket(string ticket_id, eMatchName eMatch) =>
        call(reply => backend.cancelMatchTicket(ticket_id, eMatch.ToString(), reply));

    private void GetMatchTicketStatus(string ticket_id, eMatchName eMatch) => call<MatchTicket>(
        reply => backend.getMatchTicket(ticket_id, eMatch.ToString(), reply),
        ticket =>
        {
            // Another search has begun meanwhile; it brings the answer.
            if (ticket_id != myTicketID)
                return;

            if (ticket.IsCanceled)
                MatchFinished?.Invoke(null);
            else if (ticket.MatchId.Length > 0)
                GetMatch(myMatchID = ticket.MatchId, eMatch);
            else
                m_coPoll = StartRoutine(coPoll(ticket_id, eMatch));
        },
        OnMatchmakingError);

    private IEnumerator coPoll(string ticket_id, eMatchName eMatch)
    {
        yield return Wait.RealSeconds(PollSeconds);
        GetMatchTicketStatus(ticket_id, eMatch);
    }

    private void GetMatch(string match_id, eMatchName eMatch) => call<List<MatchMember>>(
        reply => backend.getMatch(match_id, eMatch.ToString(), reply),
        members => MatchFinished?.Invoke(members.Find(member => member.EntityId != myEntityID)?.Attributes),
        OnMatchmakingError);

    /// <summary>Somebody may be waiting in front of a screen.</summary>
    private void OnMatchmakingError(PlayFabError error) => MatchFinished?.Invoke(null);
}
