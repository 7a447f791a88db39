namespace Fernhoof.Missions;

/// <summary>Marks the place where a mission is worked on, so that a hand can point at it.</summary>
public class UIMissionGoal : Component
{
    public eMission[] m_missions = [];

    /// <summary>On a way of several touches the later ones have higher numbers.</summary>
    public int m_step;

    /// <summary>Whether it helps with what the mission wants, such as a horse of some grade.</summary>
    public Func<int, bool> m_suits = static _ => true;

    /// <summary>Gives the part back.</summary>
    public static T on<T>(T part, int step, params eMission[] missions)
        where T : Component
    {
        part.Owner.Add(new UIMissionGoal { m_missions = missions, m_step = step });
        return part;
    }

    /// <summary>Nothing lies over it. Marks on a card count as the card.</summary>
    public bool isInReach()
    {
        if (!Owner.ActiveInHierarchy || GetComponent<Button>() is { Answers: false })
            return false;

        SceneObject card = GetComponent<Button>() is null ? Owner.Parent! : Owner;
        return World.Canvases.Pointer.FindTarget(TouchFinder.PointOn(Owner))?.IsPartOf(card) == true;
    }
}
