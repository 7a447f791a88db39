using Engine.Behaviour;

namespace Fernhoof.Races;

/// <summary>Tells how the field runs, in ever other words, until the leader comes to a mark.</summary>
public class HorseAnnounceCheakRepeat : HorseAnnounceTask
{
    // Metres before the mark from which on there is no time for a sentence.
    private const float Sentence = 20f;

    // Seconds of silence after a sentence, in which hooves and music are heard; a longer one now and then. There is less time
    // for it when the finish is near.
    private const float Breath = 2.5f;
    private const float LongBreath = 5f;
    private const float LastBreath = 1f;
    private const int SentencesToLongBreath = 3;

    // Seconds until he looks at the field again when there was nothing to say.
    private const float Glance = 0.4f;
    private const int MostGlances = 3;

    private int m_sentences;

    // How often he has looked since he spoke.
    private int m_glances;

    // Seconds until he goes on.
    private float m_breath;
    private bool m_isSpeaking;

    private bool isLast => m_announceType == eAnnounceType.RandomLast;

    protected override void OnStart()
    {
        base.OnStart();
        m_sentences = 0;
        breathe();
    }

    protected override BehaviourStatus OnTick()
    {
        if (isLast && raceCase >= (int)eRaceCase.Finish)
        {
            voice.stop();
            return BehaviourStatus.Success;
        }

        if (!m_isSpeaking)
            checkDistance();
        return m_isAlreadyCallback ? BehaviourStatus.Success : BehaviourStatus.Running;
    }

    private void checkDistance()
    {
        // A race that went on to its next phase has no more to say here either. A mark cuts his breath short.
        if (wayToMark <= Sentence || raceCase != (int)m_raceCase)
            m_isAlreadyCallback = true;
        else if ((m_breath -= voice.Time.Delta) <= 0f)
            speak(m_talk.next(isLast, m_glances >= MostGlances, wayToMark, voice.measure));
    }

    private void speak(Announcement? words)
    {
        if (words is null)
        {
            m_breath = Glance;
            m_glances++;
            return;
        }

        m_isSpeaking = true;
        m_sentences++;
        voice.speak(words, breathe);
    }

    private void breathe()
    {
        m_isSpeaking = false;
        m_glances = 0;
        m_breath = isLast ? LastBreath : m_sentences % SentencesToLongBreath == SentencesToLongBreath - 1 ? LongBreath : Breath;
    }
}
