/*
 * Life stage of a horse, by which LocalMyHorses.find can filter.
 */
namespace Fernhoof.Horses;

public enum eHorseBio
{
    Baby = 0,
    Adult = 1,
}
