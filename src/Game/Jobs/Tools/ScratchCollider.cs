using System.Numerics;
using Engine.Physics;
using Fernhoof.Scenery;

namespace Fernhoof.Jobs;

/// <summary>
/// The working edge of a tool: turns its way over what it touches into work. Standing still does nothing. It shares its
/// object with the collider that is the edge.
/// </summary>
public class ScratchCollider : Component, ITouchListener
{
    /// <summary>The point whose way counts.</summary>
    public SceneObject m_scratchPoint = null!;

    public List<CollisionData> m_collisionDatas = [];

    /// <summary>What is seen and heard of the work.</summary>
    public WorkEffect? m_effect;

    private int m_step;

    public virtual bool isEnableScratching(Collider other) => true;

    /// <param name="other">What is worked on.</param>
    /// <param name="scratchValue">Metres that the point has moved since the last time.</param>
    public virtual void scratching(Collider other, float scratchValue)
    {
    }

    public void OnTouchBegan(Collider other) => touch(other);

    public void OnTouchStayed(Collider other) => touch(other);

    public void OnTouchEnded(Collider other)
    {
        foreach (CollisionData data in m_collisionDatas)
        {
            if (data.tag.ToString() == other.Owner.Tag)
                data.isScratching = false;
        }
    }

    protected override void OnFixedUpdate() => m_step++;

    /// <summary>Lets the work be seen and heard.</summary>
    protected void show(float scratchValue) => m_effect?.work(m_scratchPoint.Transform.Position, scratchValue);

    private void touch(Collider other)
    {
        if (m_collisionDatas.Find(each => each.tag.ToString() == other.Owner.Tag) is not { } data)
            return;

        Vector3 place = m_scratchPoint.Transform.Position;
        if (!data.isScratching)
        {
            data.isScratching = true;
            data.startScratchingPosition = place;
        }

        if (!isEnableScratching(other))
            return;

        // Two things under the edge at once share its way: what the first has had, the second gets too.
        if (data.step != m_step)
            data.way = Vector3.Distance(data.startScratchingPosition, place);
        (data.step, data.startScratchingPosition) = (m_step, place);
        if (data.way > 0f)
            scratching(other, data.way);
    }

    /// <summary>A kind of thing that the tool works on.</summary>
    public class CollisionData
    {
        public eTag tag;
        public bool isScratching;

        /// <summary>Where the point was when it last did something.</summary>
        public Vector3 startScratchingPosition;

        internal int step = -1;
        internal float way;
    }
}
