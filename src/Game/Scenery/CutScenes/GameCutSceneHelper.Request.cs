namespace Fernhoof.Scenery;

public partial class GameCutSceneHelper
{
    /// <summary>How a camera scene beside the track aims at the player's horse.</summary>
    public enum eTarget
    {
        None = 0,
        Horse = 1,
        HorseRotate = 2,
    }

    /// <summary>
    /// A request for a cut-scene, and what the player came from. Farm loads and messages carry it. Pass it on by <c>with</c>:
    /// whatever is left out on the way, the player does not find back to.
    /// </summary>
    public sealed record cutSceneData
    {
        public eCutScene m_curCutScene;

        /// <summary>The horse that the scene shows; the building in scenes of building.</summary>
        public string m_curHorseUuid = "";

        public LocalTraining? m_localTraining;

        /// <summary>A grown foal, whose name the player has been asked for.</summary>
        public bool m_isNamed;

        /// <summary>Runs once when the scene is over, however it ended.</summary>
        public Action<cutSceneData>? OnFinished;

        /// <summary>Where the scene stands; in a race, what its cameras are aimed along.</summary>
        public SceneObject? m_parent;

        /// <summary>Builds a scene that has no template of its own.</summary>
        public Func<SceneObject>? m_inst;

        public eTarget m_target;
        public eScene m_prevScene;

        /// <summary>Leads to the start of a league's race, where the player may have left off for the scene.</summary>
        public Msg? m_leagueStart;

        /// <summary>The player was about to breed with this horse, and goes on with that.</summary>
        public bool m_isBreeding;
        public int m_worldId;
        public int m_tourId;
        public int m_raceId;
    }
}
