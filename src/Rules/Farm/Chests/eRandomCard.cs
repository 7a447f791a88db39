/*
 * Numbers the card kinds that ItemRandomCardRow reads from its table.
 */
namespace Fernhoof.Farm;

public enum eRandomCard
{
    Normal = 1,
    Rare = 2,
    Epic = 3,
    Legend = 4,
}
