/*
 * Runs an iterator in steps, with a stack for the iterators it yields: the top one is in progress,
 * those below wait for its end. Advance repeats MoveOn until a step has to wait, which MoveOn
 * records in _wait or in Phase. Stop can come from outside or from within a step; in the second
 * case _stepping puts off the disposal to the end of Advance.
 */
using System.Collections;
using Engine.Objects;

namespace Engine.Routines;

/// <summary>A routine in progress. Yield one to wait for its end.</summary>
public sealed class Routine : IWaitable
{
    private readonly Stack<IEnumerator> _steps = new();
    private IWaitable? _wait;
    private bool _stepping;

    internal Routine(Component host, IEnumerator steps)
    {
        Host = host;
        _steps.Push(steps);
    }

    public Component Host { get; }
    public bool IsRunning { get; private set; } = true;
    public bool IsDone => !IsRunning;

    internal RoutinePhase Phase { get; private set; }

    /// <summary>Ends it now; its finally blocks run. Legal from inside the routine: then they run when the step in progress returns.</summary>
    public void Stop()
    {
        if (!IsRunning)
            return;
        IsRunning = false;
        Host.Routines?.Remove(this);
        if (!_stepping)
            Unwind();
    }

    internal void Advance()
    {
        // A step that leads back here must not enter its own iterator again while MoveNext is
        // still running.
        if (!IsRunning || _stepping)
            return;
        _stepping = true;
        try
        {
            while (IsRunning && (_wait is null || _wait.IsDone))
            {
                _wait = null;
                if (!MoveOn())
                    break;
            }
        }
        catch (Exception error)
        {
            Diagnostics.Log.Error($"routine of {Host}", error);
            Stop();
        }
        finally
        {
            _stepping = false;
            if (!IsRunning)
                Unwind();
        }
    }

    /// <summary>One step of the innermost iterator; false once it waits for a later phase or frame.</summary>
    private bool MoveOn()
    {
        var current = _steps.Peek();
        if (!current.MoveNext())
        {
            (current as IDisposable)?.Dispose();
            _steps.Pop();
            if (_steps.Count > 0)
                return true;
            Stop();
            return false;
        }
        // The step may have stopped its own routine; what it yielded then no longer counts.
        if (!IsRunning)
            return false;

        // A phase holds for one wait only; waitables such as Wait.Seconds are asked again in the
        // Frame round.
        Phase = RoutinePhase.Frame;
        switch (current.Current)
        {
            case null:
                return false;
            case PhaseWait phase:
                Phase = phase.Phase;
                return false;
            case IWaitable waitable:
                _wait = waitable;
                return waitable.IsDone;
            case IEnumerator nested:
                _steps.Push(nested);
                return true;
            default:
                throw new InvalidOperationException($"A routine can't wait for a {current.Current.GetType().Name}; see Wait.");
        }
    }

    private void Unwind()
    {
        // Innermost first, so that a nested iterator's finally blocks run before those of the one
        // that yielded it.
        while (_steps.TryPop(out var steps))
            World.Guard(Host, () => (steps as IDisposable)?.Dispose());
    }
}
