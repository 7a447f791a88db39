/*
 * Keeps the foam on the horse, one bubble for each mark, through rubbing and rinsing. A bubble
 * that is done calls checkAllDone, and the last one posts the message that brings the next case.
 */
using System.Numerics;
using Fernhoof.Client;
using Fernhoof.Widgets;

namespace Fernhoof.Jobs;

/// <summary>The lather on the horse. It is worked up in some places, and they must all be done.</summary>
public class WashingBubbles : Component
{
    public List<SceneObject> m_positions = [];

    private readonly List<WashingBubble> m_bubbles = [];

    public void beginRubCase() => loadBubbles();

    public void endRubCase() => destroyBubbles();

    public void loadBubbles()
    {
        foreach (SceneObject position in m_positions)
        {
            // A mark whose bubble fails to spawn is left out, and the others alone decide when the
            // step is done.
            if (GameResourceHelper.spawn<WashingBubble>(eResource.WashingBubble) is not { } bubble)
                continue;

            // Without this link a finished bubble could not report back, and the step would not
            // end.
            bubble.initialize(this);
            GraphicHelper.setParent(position, bubble.Owner);
            m_bubbles.Add(bubble);
        }
    }

    public void destroyBubbles()
    {
        foreach (WashingBubble bubble in m_bubbles)
            bubble.Owner.Destroy();
        m_bubbles.Clear();
    }

    public void checkAllDone(WashingBubble.eScratch kind, eBathRoomCase nextCase)
    {
        if (m_bubbles.TrueForAll(bubble => bubble.isDone(kind)))
            GameMsgHelper.post(new SetWorldSceneCaseMsg((int)nextCase));
    }

    /// <summary>0 to 1, over all places.</summary>
    public float getProgress(WashingBubble.eScratch kind) => m_bubbles.Count == 0 ? 0f : m_bubbles.Average(bubble => bubble.getProgress(kind));

    /// <summary>
    /// The first one not done, in the order of m_positions; null when all are done or none is
    /// loaded.
    /// </summary>
    public Vector3? findNext(WashingBubble.eScratch kind) => m_bubbles.Find(bubble => !bubble.isDone(kind))?.Transform.Position;
}
