/*
 * Scrolls sideways through the country pages and settles on one. The end of a drag and the wheel
 * both go through turnTo, which snaps to a page and reports a change; selectCountry jumps to a
 * race's country without reporting. m_itemIndex is the page last chosen, which the scroll position
 * may still be moving towards.
 */
namespace Fernhoof;

/// <summary>The countries side by side. It comes to rest with one of them in view.</summary>
public class UIRaceCountryMapScrollView : UIScrollView, IDraggable, IWheelTarget
{
    private int m_itemIndex;

    /// <summary>The player went to another page.</summary>
    public Action<int>? m_cbReturnCountryEvent { get; set; }

    /// <summary>
    /// The distance between pages when the whole scroll runs from 0 to 1: five pages give 0.25, so
    /// position 0.6 is 2.4 steps and rounds to page 2. A single page gives 1, which avoids a
    /// division by zero.
    /// </summary>
    private float step => itemCount > 1 ? 1f / (itemCount - 1) : 1f;

    public override void initialize(BaseData? baseData)
    {
        base.initialize(baseData);
        if (baseData is not Data data)
            return;

        Dispose(true);
        m_cbReturnCountryEvent = data.cbReturnCountryEvent;
        for (int i = 0; i < itemPrefabCount; i++)
        {
            addItem<UIRaceCountryMap>(new UIRaceCountryMap.Data
            {
                itemPrefabIndex = i,
                hightestOpenRaceId = data.hightestOpenRaceId,
                cbReturnItemEvent = data.cbReturnItemEvent,
            });
        }
    }

    /// <summary>The page that is nearest to the middle.</summary>
    public int GetCurrentitemCount() => Math.Clamp((int)MathF.Round(scrollRect.HorizontalPosition / step), 0, Math.Max(0, itemCount - 1));

    /// <summary>Goes to the country of a race, and marks the race.</summary>
    public void selectCountry(int raceId, bool isImmediately)
    {
        // An unknown race counts as country 0.
        int country = GameTableHelper.instance.getRow<RaceRow>(eTable.Race, raceId)?.tournamentId ?? 0;
        for (int i = 0; i < itemCount; i++)
        {
            if (getItem<UIRaceCountryMap>(i) is not { } page)
                continue;

            // Comes before the country check, so that pages of other countries drop their mark.
            page.select(raceId);
            if (page.eCountry != country)
                continue;

            m_itemIndex = i;
            snapToHorizontal(i, isImmediately);
        }
    }

    void IDraggable.OnDragBegin(PointerEvent pointer)
    {
    }

    void IDraggable.OnDrag(PointerEvent pointer)
    {
    }

    void IDraggable.OnDragEnd(PointerEvent pointer) => turnTo(GetCurrentitemCount());

    void IWheelTarget.OnWheel(PointerEvent pointer)
    {
        scrollRect.StopMoving();
        // One page for each wheel event, whatever its strength. Counting from m_itemIndex lets
        // quick turns add up while the view still moves: two downward events on page 2 lead to
        // page 4, if there is one.
        turnTo(Math.Clamp(m_itemIndex - MathF.Sign(pointer.Wheel), 0, Math.Max(0, itemCount - 1)));
    }

    private void turnTo(int index)
    {
        scrollRect.StopMoving();
        snapToHorizontal(index, false);
        // The snap above runs even for the same page, because a short drag has to slide back; the
        // callback is left for real changes.
        if (index == m_itemIndex)
            return;

        m_itemIndex = index;
        m_cbReturnCountryEvent?.Invoke(index);
    }

    public sealed class Data : BaseData
    {
        public required int hightestOpenRaceId { get; init; }
        public required Action<eItemEvent, object?> cbReturnItemEvent { get; init; }
        public required Action<int> cbReturnCountryEvent { get; init; }
    }
}
