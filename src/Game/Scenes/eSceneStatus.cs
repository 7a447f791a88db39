namespace MurvexHelper;

/// <summary>Where the player is. The names are also those of the spawn pools.</summary>
public enum eSceneStatus
{
    Intro,
    Lobby,
    Race,
}
