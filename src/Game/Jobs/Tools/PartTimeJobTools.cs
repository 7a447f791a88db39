using System.Numerics;
using Fernhoof.Widgets;

namespace Fernhoof.Jobs;

/// <summary>Brings tools to their places from outside the picture, and takes them away again.</summary>
public class PartTimeJobTools : Component
{
    /// <summary>Where tools come from.</summary>
    public SceneObject m_hidePositionObject = null!;

    private Vector3 m_hidePosition;

    /// <summary>Before the first tool is loaded.</summary>
    public void initialize() => m_hidePosition = m_hidePositionObject.Transform.Position;

    /// <summary>Null without such a template.</summary>
    public T? loadTool<T>(eResource resource, SceneObject parent)
        where T : PickingObject
    {
        if (GameResourceHelper.spawn<T>(resource) is not { } tool)
            return null;

        GraphicHelper.setParent(parent, tool.Owner);
        tool.initialize();
        toActivePosition(tool.Owner);
        return tool;
    }

    public static void destroyTool<T>(ref T? tool)
        where T : PickingObject
    {
        if (tool.IsAlive())
            tool.Owner.Destroy();
        tool = null;
    }

    public void toActivePosition(SceneObject moveObject)
    {
        BaseMove move = toMove(m_hidePosition, moveObject.Transform.Position, moveObject, null);
        if (moveObject.GetComponent<PickingObject>() is { } tool)
            tool.arrival = move;
    }

    /// <summary>The player's hand has to let go: it would hold the tool back.</summary>
    public void toHidePosition(SceneObject moveObject, Action? arriveCallback)
    {
        moveObject.GetComponent<PickingObject>()?.letGo();
        toMove(moveObject.Transform.Position, m_hidePosition, moveObject, arriveCallback);
    }

    public BaseMove toMove(Vector3 startPosition, Vector3 destPosition, SceneObject moveObject, Action? arriveCallback)
    {
        var move = new LerpMove
        {
            startPosition = startPosition,
            destPosition = destPosition,
            moveObject = moveObject,
            arriveCallback = arriveCallback,
            speed = GameSettings.instance.partTimeJob.tools.moveSpeed,
        };
        move.move();
        return move;
    }

    /// <summary>Out of the picture; then it may be destroyed.</summary>
    protected void putAway(PickingObject? tool, Action destroy)
    {
        if (tool.IsAlive())
            toHidePosition(tool.Owner, destroy);
    }
}
