using Engine.Objects;
using NUnit.Framework.Interfaces;

[assembly: Fernhoof.Tests.LeavesNoWorld]

namespace Fernhoof.Tests;

/// <summary>
/// A test that breaks off while it builds its game can't put it away: all later ones would find its services still there.
/// A world that was there before, for a whole class, stays.
/// </summary>
[AttributeUsage(AttributeTargets.Assembly)]
public sealed class LeavesNoWorldAttribute : Attribute, ITestAction
{
    private World? m_before;

    public ActionTargets Targets => ActionTargets.Test;

    public void BeforeTest(ITest test) => m_before = World.Current;

    public void AfterTest(ITest test)
    {
        if (TestContext.CurrentContext.Result.Outcome.Status == TestStatus.Failed && World.Current != m_before)
            World.Current.Dispose();
    }
}
