namespace Fernhoof.Base;

/// <summary>The worlds of the race map; each has an online board of its name.</summary>
public enum eContinental
{
    None = 0,
    NorthAmerica = 1,
    SouthAmerica = 2,
    Europe = 3,
    Asia = 4,
    Oseania = 5,
    Africa = 6,
}
