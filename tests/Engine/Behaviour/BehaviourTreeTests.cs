/*
 * Runs a behaviour tree on a horse in a headless world and checks, by a list of words, which tasks
 * ended and in which order. It covers a failure that ends the sequence and a restart in the middle
 * of a wait.
 */
using Engine.Behaviour;
using Engine.Hosting;
using Engine.Objects;

namespace Fernhoof.Tests;

public class BehaviourTreeTests
{
    /// <summary>
    /// Ends on its given tick: with ticks 3 it is Running twice and answers the third time. OnStart
    /// sets the counter anew, which a restart needs, since the same task object runs again. The
    /// word is written when the task ends, also after a failure.
    /// </summary>
    private sealed class Say(string word, List<string> log, int ticks = 1, bool succeeds = true) : ActionTask
    {
        private int _left;
        protected override void OnStart() => _left = ticks;
        protected override BehaviourStatus OnTick() => --_left > 0 ? BehaviourStatus.Running : succeeds ? BehaviourStatus.Success : BehaviourStatus.Failure;
        protected override void OnEnd() => log.Add(word);
    }

    [Test]
    public void aSequenceEndsWithItsFirstFailureAndRestartBreaksOff()
    {
        using var host = new HeadlessHost();
        var log = new List<string>();
        var tree = new BehaviourTree
        {
            Root = new Sequence
            {
                Children = [new Say("look", log), new Say("walk", log, ticks: 3), new WaitTask { Seconds = new(1f) }, new Say("stumble", log, succeeds: false), new Say("never", log)],
            },
            Repeats = false,
        };
        host.World.Add(new SceneObject("horse") { Components = [tree] });
        host.Run(0.5f);
        Assert.That(log, Is.EqualTo(new[] { "look", "walk" }));
        // The tree is in its one-second wait here. It starts again from 'look', and two seconds
        // are enough for the wait and for 'stumble', whose failure keeps 'never' out.
        tree.Restart();
        host.Run(2f);
        Assert.That(log, Is.EqualTo(new[] { "look", "walk", "look", "walk", "stumble" }));
        Assert.That(tree.HasEnded);
    }
}
