/*
 * Numbers the weathers, None being the default; Clear2 is distinct from Clear.
 */
namespace Fernhoof.Base;

public enum eWeatherStatus
{
    None = 0,
    Clear = 1,
    Sunset = 2,
    Night = 3,
    Rain = 4,
    Snow = 5,
    Violet = 6,
    Clear2 = 7,
}
