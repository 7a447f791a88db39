using Engine.Physics;
using Fernhoof.Client;

namespace Fernhoof.Races;

/// <summary>What a slow trigger marks.</summary>
public enum eSlowPosition
{
    Start,
    Middle,
    End,
}

/// <summary>A line across the track that is noticed once, by whoever crosses it first, each time it is switched on.</summary>
public class SlowTrigger : Component, ITouchListener
{
    public eSlowPosition m_SlowPosition;

    /// <summary>Seconds of slow motion.</summary>
    public float delay = 1f;

    private bool m_bIsAlreadyCollide;

    public void OnTouchBegan(Collider other)
    {
        if (m_bIsAlreadyCollide || other.Owner.Tag != RaceHorse.ColliderTag)
            return;

        m_bIsAlreadyCollide = true;
        GameMsgHelper.post(new setSlowTrigger(m_SlowPosition, delay));
        Owner.SetActive(false);
    }

    protected override void OnEnabled() => m_bIsAlreadyCollide = false;
}
