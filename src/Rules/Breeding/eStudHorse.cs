namespace Fernhoof.Breeding;

/// <summary>Where the other horse of a mating comes from.</summary>
public enum eStudHorse
{
    None = 0,
    Own = 1,
    Buy = 2,
}
