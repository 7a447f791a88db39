using Fernhoof.Items;
using Fernhoof.Widgets;

namespace Fernhoof.Farm;

/// <summary>One tab for each kind of gear that comes in sets.</summary>
public class UIItemCollectionTab : UITab
{
    public void setTab(eCollectionCategory category) => setTab((int)category);
}
