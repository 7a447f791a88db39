using System.Collections;

namespace Fernhoof;

/// <summary>Pairs the player with another one.</summary>
public partial class PlayFabHelper
{
    private const float PollSeconds = 6f;

    private Routine? m_coMatch;

    /// <summary>A search is over: what the other player told of himself, or null when there is nobody.</summary>
    public event Action<string?>? MatchFinished;

    /// <summary>Begins a search in place of the one before. The attributes are what the other player will be told.</summary>
    public void Match(eMatchName queue, string attributes)
    {
        service.createMatchTicket(queue.ToString(), attributes, id =>
        {
            m_coMatch?.Stop();
            if (id is null)
                MatchFinished?.Invoke(null);
            else
                m_coMatch = StartRoutine(coMatch(id));
        });
    }

    private IEnumerator coMatch(string id)
    {
        while (true)
        {
            MatchTicket? ticket = null;
            bool isAnswered = false;
            service.getMatchTicket(id, answer => (ticket, isAnswered) = (answer, true));
            yield return Wait.Until(() => isAnswered);

            if (ticket is null or { IsCanceled: true } or { OpponentAttributes: not null })
            {
                MatchFinished?.Invoke(ticket?.OpponentAttributes);
                yield break;
            }

            yield return Wait.RealSeconds(PollSeconds);
        }
    }
}
