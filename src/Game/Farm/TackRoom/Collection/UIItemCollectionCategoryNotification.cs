/*
 * Lights its badge when at least one of the listed categories has something to claim.
 */
using Fernhoof.Client;
using Fernhoof.Items;
using Fernhoof.Widgets;

namespace Fernhoof.Farm;

/// <summary>A collection has a reward to give.</summary>
public class UIItemCollectionCategoryNotification : UIGameNotification
{
    public List<eCollectionCategory> m_collectionCategories = [];

    public override void refresh()
    {
        base.refresh();
        // With no categories listed, the state that the base refresh left stands.
        if (m_collectionCategories.Count == 0)
            return;

        LocalItemCollection? collection = GameServer.getInstance().requestGetItemCollection();
        setActive(collection is not null && m_collectionCategories.Exists(collection.isEnableReceive));
    }
}
