namespace Fernhoof.Widgets;

/// <summary>
/// Somebody who steps before a window and points at parts of it. The parts lie in front of the veil meanwhile, and go back
/// to their places when the guide leaves.
/// </summary>
public class UIWindowNpc : Component
{
    private readonly List<AddObject> m_addObjects = [];

    public void addObject(SceneObject part, SceneObject parent)
    {
        if (part.Parent is { } oldParent)
            m_addObjects.Add(new AddObject(oldParent, part));
        UIHelper.setParent(parent, part, SetParentOption.notFullAndNotReset());
    }

    public virtual void Dispose()
    {
        restoreObjects();
        Owner.Destroy();
    }

    /// <summary>A window may go without having sent its guide away.</summary>
    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        m_addObjects.Clear();
    }

    private void restoreObjects()
    {
        foreach (AddObject borrowed in m_addObjects.Where(static borrowed => borrowed.part.IsAlive() && borrowed.oldParent.IsAlive()))
            UIHelper.setParent(borrowed.oldParent, borrowed.part, SetParentOption.notFullAndNotReset());
        m_addObjects.Clear();
    }

    private sealed record AddObject(SceneObject oldParent, SceneObject part);
}
