namespace MurvexHelper;

/// <summary>Which scenes belong to a build.</summary>
public class BaseBuildSettings
{
    [Serialized] private List<string> m_scenes = [];

    public string[] getScenes() => [.. m_scenes.Where(name => !string.IsNullOrEmpty(name))];
}
