/*
 * Names the collection that an item counts towards, with None for items outside them.
 */
namespace Fernhoof.Items;

public enum eCollectionCategory
{
    None = 0,
    Head = 1,
    Saddle = 2,
    Knee = 3,
    Jockey = 4,
}
