using System.Collections;

namespace Fernhoof;

/// <summary>Pairs the player with another one.</summary>
public partial class PlayFabHelper
{
    private const float PollSeconds = 6f;

    private Routine? m_coMatch;

    /// <summary>The search that was begun last.</summary>
    public string myTicketID { get; private set; } = "";

    /// <summary>The match that was found last.</summary>
    public string myMatchID { get; private set; } = "";

    /// <summary>A search is over: what the other player told of himself, or null when there is nobody.</summary>
    public event Action<string?>? MatchFinished;

    /// <summary>Begins a search in place of the one before. The attributes are what the other player will be told.</summary>
    public void Match(eMatchName queue, string attributes) => call<string>(
        reply => backend.createMatchTicket(queue.ToString(), attributes, reply),
        id =>
        {
            myTicketID = id;
            m_coMatch?.Stop();
            m_coMatch = StartRoutine(coMatch(id));
        },
        _ =>
        {
            m_coMatch?.Stop();
            MatchFinished?.Invoke(null);
        });

    private IEnumerator coMatch(string id)
    {
        while (true)
        {
            MatchTicket? ticket = null;
            bool isAnswered = false;
            call<MatchTicket>(reply => backend.getMatchTicket(id, reply), answer => (ticket, isAnswered) = (answer, true), _ => isAnswered = true);
            yield return Wait.Until(() => isAnswered);

            if (ticket is null or { IsCanceled: true } or { OpponentAttributes: not null })
            {
                myMatchID = ticket?.MatchId ?? myMatchID;
                MatchFinished?.Invoke(ticket?.OpponentAttributes);
                yield break;
            }

            yield return Wait.RealSeconds(PollSeconds);
        }
    }
}
