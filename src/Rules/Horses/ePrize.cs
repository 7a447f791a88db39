/*
 * The kinds of prize a LocalPrize counts; they start at 1, so an unset value matches none.
 */
namespace Fernhoof.Horses;

public enum ePrize
{
    Gold = 1,
    Silver = 2,
    Bronze = 3,
}
