/*
 * Ranks quality upwards from D to S; 0 names no member.
 */
namespace Fernhoof.Base;

public enum eHorseQuality
{
    D = 1,
    C = 2,
    B = 3,
    A = 4,
    S = 5,
}
