/*
 * Moves on the routines whose Phase matches the round; ended ones stay in the list until the
 * EndOfFrame round sweeps it, so a stop in mid-round shifts no index.
 */
using System.Collections;
using Engine.Objects;

namespace Engine.Routines;

/// <summary>Holds all routines of a world and moves them on, in the order in which they were started.</summary>
internal sealed class RoutineRunner(World world)
{
    private readonly List<Routine> _all = [];

    public int Count => _all.Count(static routine => routine.IsRunning);

    public Routine Start(Component host, IEnumerator steps)
    {
        var routine = new Routine(host, steps);
        if (host.IsDestroyed || host.Owner is not { ActiveInHierarchy: true } || !ReferenceEquals(host.Owner.World, world))
        {
            // No step runs for such a host: the caller gets a routine that is already done.
            routine.Stop();
            return routine;
        }
        (host.Routines ??= []).Add(routine);
        _all.Add(routine);
        routine.Advance();
        return routine;
    }

    public void Advance(RoutinePhase phase)
    {
        // Routines started during the round land behind this count; Start has already given them
        // their first step.
        int count = _all.Count;
        for (int i = 0; i < count; i++)
        {
            if (_all[i].Phase == phase)
                _all[i].Advance();
        }
        if (phase == RoutinePhase.EndOfFrame)
            _all.RemoveAll(static routine => !routine.IsRunning);
    }

    public void StopAll()
    {
        foreach (var routine in _all.ToArray())
            routine.Stop();
        _all.Clear();
    }
}
