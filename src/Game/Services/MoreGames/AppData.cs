namespace Fernhoof.Services;

/// <summary>The maker's other games, as they are published.</summary>
public class AppData
{
    /// <summary>Counts up with each change.</summary>
    public int ver;

    public MainData mainData = new();
    public List<NormalData> normalDatas = [];
}

/// <summary>The game that is shown large.</summary>
public class MainData
{
    /// <summary>Address of its page.</summary>
    public string package = "";

    public string title = "";
    public string desc = "";

    /// <summary>Address of a picture.</summary>
    public string icon = "";

    /// <summary>Name of an icon that ships with the game.</summary>
    public string iconLocalFileName = "";
}

public class NormalData
{
    /// <summary>Address of its page.</summary>
    public string package = "";

    public string title = "";

    /// <summary>Address of a picture.</summary>
    public string icon = "";

    /// <summary>Name of an icon that ships with the game.</summary>
    public string iconLocalFileName = "";

    public bool newUpdate;
}
