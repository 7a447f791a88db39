namespace Fernhoof;

/// <summary>The version of the template that this game was begun from.</summary>
public static class GameTemplateVersion
{
    public const string version = "0.0.1";
}
