/*
 * Tells whether a horse came from the shop or from mating, with 0 as the default.
 */
namespace Fernhoof.Horses;

public enum eHorseBirthPlace
{
    Default = 0,
    Shop = 1,
    Mating = 2,
}
