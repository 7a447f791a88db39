/*
 * Tests two kinds of state machine by the order of the calls they make, written to one shared list
 * that is emptied before each test. First and Passing log their begin and end, and Passing changes
 * the state again from within its own begin.
 */
using MurvexHelper;

namespace Fernhoof.Tests;

public class StateMachineTests
{
    private static readonly List<string> m_calls = [];

    [SetUp]
    public void clear() => m_calls.Clear();

    [Test]
    public void leavesBeforeItEntersAndBearsAChangeFromInside()
    {
        var machine = new Phases();
        machine.initialize();
        machine.setCase(0);
        machine.setCase(9);
        machine.setCase(1);
        // Not a repeat: Passing has already gone back to 0, so this is a real change and logs the
        // same four calls again. The unknown 9 logged nothing.
        machine.setCase(1);

        Assert.That(m_calls, Is.EqualTo(new[]
        {
            "begin First", "end First at 0", "begin Passing", "end Passing at 1", "begin First",
            "end First at 0", "begin Passing", "end Passing at 1", "begin First",
        }));
        Assert.That(machine.getCurCase(), Is.Zero);
    }

    [Test]
    public void switchRunsChainsInOrderAndIgnoresTheUnknown()
    {
        var machine = new MyFiniteStateMachine<DayOfWeek>();
        machine.AddTransition(DayOfWeek.Monday, obj => m_calls.Add($"first {obj}"));
        // The previous state is read while the chain runs. It is Friday, which shows that Tuesday,
        // having no transition, was not entered.
        machine.AddTransition(DayOfWeek.Monday, obj => m_calls.Add($"second {machine.GetPrevState()}"));
        machine.AddTransitionBool(DayOfWeek.Friday, _ => true);

        machine.Advance(DayOfWeek.Friday);
        machine.Advance(DayOfWeek.Tuesday);
        machine.Advance(DayOfWeek.Monday, 7);

        Assert.That(m_calls, Is.EqualTo(new[] { "first 7", "second Friday" }));
        machine.Lock();
        machine.Advance(DayOfWeek.Monday);
        machine.Unlock();
        Assert.That((machine.GetState(), machine.GetPrevState()), Is.EqualTo((DayOfWeek.Friday, DayOfWeek.Monday)));
    }

    private sealed class Phases : StateMachine
    {
        public override void initialize()
        {
            addCase<First>(0);
            addCase<Passing>(1);
        }
    }

    private class First : StateMachineCase
    {
        public override void begin(object?[]? args) => m_calls.Add($"begin {GetType().Name}");

        /// <summary>
        /// Logs the current id to show that it is still the old one while a case ends.
        /// </summary>
        public override void end() => m_calls.Add($"end {GetType().Name} at {m_stateMachine.getCurCase()}");
    }

    private sealed class Passing : First
    {
        public override void begin(object?[]? args)
        {
            base.begin(args);
            setCase(0);
        }
    }
}
