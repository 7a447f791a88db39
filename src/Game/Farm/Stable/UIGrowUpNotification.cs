/*
 * Refreshes the inherited notification, first in general, then for the Child and GrowUp events.
 */
using Fernhoof.Client;

namespace Fernhoof.Farm;

/// <summary>A foal has grown up.</summary>
public class UIGrowUpNotification : UICoolTimeNotification
{
    public override void refresh()
    {
        base.refresh();
        refresh(eItemEvent.Child, eItemEvent.GrowUp);
    }
}
