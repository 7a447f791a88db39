using System.Numerics;
using Engine.Physics;

namespace Fernhoof.Races;

/// <summary>A field across the track, some way ahead of the player's horse. Reaching it is the moment for the next tap.</summary>
public partial class PreferencePositionField : PoolObject, ITouchListener
{
    private Stadium m_stadium = null!;

    public void initialize(Stadium stadium)
    {
        m_stadium = stadium;
        setEnable(false);
    }

    public void setEnable(bool toggle) => Owner.SetActive(toggle);

    /// <summary>Stays where it is when there is no track that far ahead.</summary>
    public void setTabPosition(RaceHorse horse, float addDistance)
    {
        Vector3 place = horse.position + (horse.forward * addDistance);
        eTrackSection section = m_stadium.findTrackSection(
            place, horse.absRaceLength - addDistance, horse.trackSection, RaceHorse.eTrackPosition.Start);
        float radius = m_stadium.getRailRadius();
        switch (section)
        {
            case eTrackSection.C2:
            case eTrackSection.C4:
            case eTrackSection.G1:
                Transform.Position = place with { Z = section == eTrackSection.C2 ? radius : -radius };
                Transform.Rotation = horse.Transform.Rotation;
                break;
            case eTrackSection.C1:
            case eTrackSection.C3:
                m_stadium.findCorner(section, out Vector3 center, out _);
                Vector3 outward = BaseMove.normalize((place - center) with { Y = 0f });
                Transform.Position = center + (outward * radius);
                // Along the track: the outward direction lies to the right of a runner.
                Transform.Rotation = Rotations.Look(new Vector3(-outward.Z, 0f, outward.X));
                break;
        }
    }

    public void OnTouchBegan(Collider other)
    {
        if (other.Owner is { Tag: RaceHorse.ColliderTag, Parent: { } runner })
            RaceHorseHelper.instance.startTabDecision(runner);
    }

    // The field hangs at the outer rail and reaches to the inner one.
    [Template("Model/PreferencePositionField")]
    internal static SceneObject build() => new("PreferencePositionField")
    {
        Components =
        [
            new BoxCollider { Center = new Vector3(-16f, 1f, 0f), Size = new Vector3(34f, 4f, 1f) },
            new PreferencePositionField(),
        ],
    };
}
