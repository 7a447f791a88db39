/*
 * Builds the foal with an agent that stays disabled until FoalCompany.follow enables it.
 */
using Engine.Navigation;

namespace Fernhoof.Farm;

public partial class Foal
{
    [Template("Model/Foal")]
    internal static SceneObject build()
    {
        // Copies that screens show are in nobody's way.
        var agent = new PathAgent { TurnSpeed = 130f, TurnRadius = 0.7f, Radius = 0.3f, Reach = (0.75f, 0.5f), Enabled = false };
        // Foal and company refer to each other, so the foal is made first.
        var foal = new Foal();
        foal.m_company = new FoalCompany { m_foal = foal, m_agent = agent };
        return new SceneObject("Foal") { Components = [foal, agent, foal.m_company] };
    }
}
