/*
 * Fades horses and a foal that stand in the camera's line of sight to the filmed horse. Each late
 * update reads from the behaviour tree who is filmed, if anyone, and moves each animal's alpha a
 * step towards 0 or 1. With nobody filmed the wanted alpha is 1, so faded animals come back.
 */
using System.Numerics;
using Engine.Behaviour;
using Engine.Rendering;
using Fernhoof.Farm;
using Fernhoof.Horses;

namespace Fernhoof.Home;

/// <summary>While the farm's camera films a horse, whoever comes between the two fades.</summary>
public sealed class ClearSight : Component
{
    /// <summary>
    /// Limits the distance to the side of the line of sight, and also how far behind the camera a
    /// horse still counts.
    /// </summary>
    private const float Room = 1.5f;

    /// <summary>Alpha a second.</summary>
    private const float FadeSpeed = 4f;

    private static readonly Vector3 s_middle = 1.3f * Vector3.UnitY;

    private BehaviourTree? m_plans;

    protected override void OnWake() => m_plans = GetComponent<BehaviourTree>();

    protected override void OnLateUpdate()
    {
        if (FarmEntityHelper.isNullInstance())
            return;

        SceneObject? filmed = m_plans?.Variable<int>("CameraStatus").Value == (int)FarmHorse.HorseCameraStatus.Photo
            ? m_plans.Variable<SceneObject?>("Horse").Value.OrNull()
            : null;
        FarmEntityHelper farm = FarmEntityHelper.instance;
        foreach (FarmHorse horse in farm.horses)
            fade(horse, filmed);
        if (farm.findHorseOrFoal(isFoal: true) is { } foal)
            fade(foal, filmed);
    }

    private void fade(HorseAnimation horse, SceneObject? filmed)
    {
        if (!horse.IsAlive() || horse.Owner.GetComponentInChildren<ModelRenderer>() is not { } look)
            return;

        float wanted = filmed is not null && horse.Owner != filmed && isBetween(horse.Transform.Position, filmed.Transform.Position) ? 0f : 1f;
        // The step limits the change in one frame: at 0.02 seconds it is 0.08, and a full fade
        // takes a quarter of a second.
        float step = FadeSpeed * Time.Delta, alpha = look.Tint.A + Math.Clamp(wanted - look.Tint.A, -step, step);
        if (alpha != look.Tint.A)
            look.Tint = look.Tint.WithAlpha(alpha);
    }

    private bool isBetween(Vector3 horse, Vector3 filmed)
    {
        Vector3 eye = Transform.Position, sight = filmed + s_middle - eye, way = horse + s_middle - eye;
        float distance = sight.Length(), along = Vector3.Dot(way, sight) / distance;
        // With the filmed horse 10 away, along must lie between -1.5 and 9.5. A horse 4 ahead and
        // 1 to the side fades, one 2 to the side does not.
        return along > -Room && along < distance - 0.5f && Vector3.Distance(way, sight * (along / distance)) < Room;
    }
}
