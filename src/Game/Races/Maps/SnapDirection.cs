namespace Fernhoof.Races;

/// <summary>Which way pages are turned.</summary>
public enum SnapDirection
{
    Horizontal,
    Vertical,
}
