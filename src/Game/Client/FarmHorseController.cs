using Fernhoof.Scenery;
using static Fernhoof.Client.AnswerSteps;

namespace Fernhoof.Client;

/// <summary>
/// The farm's side of every request. It keeps what all screens share; each topic adds its own requests. The server hands
/// out its own records, so an item has already changed when its answer comes.
/// </summary>
public class FarmHorseController : MonoSingleton<FarmHorseController>
{
    // It belongs to its farm.
    public FarmHorseController() => m_isDontDestroyOnLoad = false;

    public int horseCount { get; set; }

    public int slotCount { get; set; }

    public string curHorseUuid { get; set; } = "";

    /// <summary>Null until the farm has been entered.</summary>
    public LevelExp? userLevel { get; set; }

    public static FarmHorseController getInstance() => instance;

    /// <summary>0 until the farm has been entered.</summary>
    public int getUserLevel() => userLevel?.level ?? 0;

    public long getUserExp() => userLevel?.exp ?? 0;

    /// <summary>What a topic keeps for as long as this visit to the farm lasts.</summary>
    public T remember<T>()
        where T : Component, new() => Owner.GetComponent<T>() ?? Owner.AddComponent<T>();

    /// <summary>The answer may come in a later frame, but not after the player has left the farm. A refusal never comes.</summary>
    public void askLater<T>(C2S request, Action<T> answered)
        where T : S2C => server.requestCallback<T>(request, answer =>
        {
            if (this.IsAlive())
                answered(answer);
        });

    public static void ChangeLayersRecursively(SceneObject top, string layer)
    {
        if (Enum.TryParse(layer, out eLayer found))
            GraphicHelper.setLayer(top, (int)found);
    }
}
