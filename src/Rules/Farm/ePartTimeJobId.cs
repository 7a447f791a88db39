/*
 * Identifies the part-time jobs; LocalPartTimeJob serializes these values, so existing numbers
 * must keep their meaning.
 */
namespace Fernhoof.Farm;

public enum ePartTimeJobId
{
    HorseHoofChange = 1,
    HayChange = 2,
    Washing = 3,
}
