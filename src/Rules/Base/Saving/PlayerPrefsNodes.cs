namespace MurvexHelper;

/// <summary>One named entry of the cloud copy.</summary>
public class PlayerPrefsNode
{
    public string key = "";
    public string value = "";
}

/// <summary>The databases as they travel in the cloud copy: plain JSON by name.</summary>
public class PlayerPrefsNodes
{
    public List<PlayerPrefsNode> nodes = [];

    public void add(string key, string value) => nodes.Add(new PlayerPrefsNode { key = key, value = value });

    public void add(string key, object obj) => add(key, JsonHelper.toJson(obj));
}
