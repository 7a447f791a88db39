namespace Fernhoof.Base;

/// <summary>A table of the game and the file that it is loaded from.</summary>
public record GameTable(eTable key, string name, Func<ITable> create)
{
    public string path => $"Table/{name}";
}
