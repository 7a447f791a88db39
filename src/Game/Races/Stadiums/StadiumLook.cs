namespace Fernhoof;

/// <summary>What makes a race course look like its country.</summary>
public sealed record StadiumLook
{
    /// <summary>Colour laid over the lawn; white leaves it as it is.</summary>
    public Color Lawn { get; init; } = Color.White;

    /// <summary>Models that stand around the oval, and a colour laid over them.</summary>
    public string[] Woods { get; init; } = ["grove"];
    public float WoodSize { get; init; } = 1.3f;
    public Color Leaves { get; init; } = Color.White;

    /// <summary>Single ones in the infield.</summary>
    public string[] Trees { get; init; } = ["tree-oak", "tree-blossom", "tree-oak"];

    /// <summary>Closes the view all around.</summary>
    public string Horizon { get; init; } = "hills";
    public float HorizonSize { get; init; } = 1.5f;

    /// <summary>Grandstands along the home straight, and along the back straight.</summary>
    public int Stands { get; init; } = 4;
    public int FarStands { get; init; }

    public static StadiumLook parkland { get; } = new();

    public static StadiumLook plains { get; } = new()
    {
        Lawn = Color.Hex(0xFFE3A6),
        Woods = ["tree-poplar", "rock", "bush"],
        WoodSize = 1.7f,
        Leaves = Color.Hex(0xF2E2A8),
        Trees = ["tree-poplar", "rock"],
        Horizon = "mesas",
        HorizonSize = 1.3f,
        Stands = 3,
    };

    public static StadiumLook city { get; } = new()
    {
        Woods = ["grove", "tree-blossom", "tree-oak"],
        Horizon = "city",
        HorizonSize = 0.95f,
        Stands = 7,
        FarStands = 4,
    };

    public static StadiumLook highland { get; } = new()
    {
        Lawn = Color.Hex(0xE4F6EA),
        Woods = ["tree-pine", "grove", "tree-pine"],
        WoodSize = 1.6f,
        Leaves = Color.Hex(0xD8ECE6),
        Trees = ["tree-pine", "rock"],
        Horizon = "mountains",
        HorizonSize = 1.5f,
    };
}
