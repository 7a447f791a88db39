namespace Fernhoof.Jobs;

/// <summary>What the player comes to the stall for.</summary>
public class StallSceneLoadData : SceneLoadData
{
    public string matingHorseUuid = "";
    public eStallCase defaultCase;
}
