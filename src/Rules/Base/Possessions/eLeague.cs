/*
 * Numbers three leagues and a Total from 1; 0 names none.
 */
namespace Fernhoof.Base;

public enum eLeague
{
    League1 = 1,
    League2 = 2,
    League3 = 3,
    Total = 4,
}
