using System.Numerics;
using Engine.Rendering;

namespace Fernhoof.Jobs;

/// <summary>What flies about and is heard while a tool works: the more, the faster it goes.</summary>
public class WorkEffect(ParticleSystem bits, eSfxId sound, float bitsPerMetre) : Component
{
    private readonly ParticleSystem m_bits = bits;
    private float m_due;

    /// <summary>An object of its own, which is moved to the work; its bits stay where they are thrown.</summary>
    public static WorkEffect build(ParticleEffect bits, eSfxId sound, float bitsPerMetre)
    {
        var particles = new ParticleSystem(bits) { PlayOnStart = false };
        return new SceneObject("WorkEffect") { Components = [particles] }.Add(new WorkEffect(particles, sound, bitsPerMetre));
    }

    public void work(Vector3 place, float amount)
    {
        Transform.Position = place;
        m_due = MathF.Min(m_due + (amount * bitsPerMetre), 12f);
        int count = (int)m_due;
        m_due -= count;
        m_bits.Emit(count);

        // The next stroke is heard when this one is over.
        if (!SoundHelper.isNullInstance() && !SoundHelper.instance.isPlaying((int)sound))
            SoundHelper.instance.play((int)sound, isLoop: false);
    }
}
