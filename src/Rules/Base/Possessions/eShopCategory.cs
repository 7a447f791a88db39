/*
 * Numbers the groups of shop goods from 1; 0 names none.
 */
namespace Fernhoof.Base;

public enum eShopCategory
{
    Currency = 1,
    Box = 2,
    Feed = 3,
    HorseShoe = 4,
    Horse = 5,
    Growth = 6,
    Ticket = 7,
}
