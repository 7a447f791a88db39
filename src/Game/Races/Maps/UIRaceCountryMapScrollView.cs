using System.Collections;
using Fernhoof.Widgets;

namespace Fernhoof.Races;

/// <summary>The countries side by side. It comes to rest with one of them in view.</summary>
public class UIRaceCountryMapScrollView : UIScrollView, IDraggable, IWheelTarget
{
    private const float Push = 1.5f;

    public SnapDirection direction = SnapDirection.Horizontal;

    /// <summary>How much of the whole strip passes in a second when a page is turned.</summary>
    public float speed = 0.25f;

    private int m_itemIndex;

    /// <summary>The player went to another page.</summary>
    public Action<int>? m_cbReturnCountryEvent { get; set; }

    private float step => itemCount > 1 ? 1f / (itemCount - 1) : 1f;

    private float position
    {
        get => direction == SnapDirection.Vertical ? scrollRect.VerticalPosition : scrollRect.HorizontalPosition;
        set
        {
            if (direction == SnapDirection.Vertical)
                scrollRect.VerticalPosition = value;
            else
                scrollRect.HorizontalPosition = value;
        }
    }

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
                country = data.country,
            });
        }
    }

    /// <summary>The page that is nearest to the middle.</summary>
    public int GetCurrentitemCount() => Math.Clamp((int)MathF.Round(scrollRect.HorizontalPosition / step), 0, Math.Max(0, itemCount - 1));

    /// <summary>Turns to the page after this one.</summary>
    public void NextSnap() => StartRoutine(coSnap(position + (step / Push)));

    public void PreviousSnap() => StartRoutine(coSnap(position - (step / Push)));

    /// <summary>For dots and other controls that turn pages.</summary>
    public void OnPageChanged(int index) => m_cbReturnCountryEvent?.Invoke(index);

    /// <summary>The country of a race; null while the strip does not have it.</summary>
    public UIRaceCountryMap? findItem(int raceId)
    {
        int country = GameTableHelper.instance.getRow<RaceRow>(eTable.Race, raceId)?.tournamentId ?? 0;
        return find<UIRaceCountryMap>(page => page.eCountry == country);
    }

    /// <summary>Gifts that wait in the countries before this one, horses first.</summary>
    public List<UIRaceCountryItem> findGiftsBefore(int country) =>
        [.. Enumerable.Range(0, itemCount).Select(i => getItem<UIRaceCountryMap>(i)!).Where(page => page.eCountry < country)
            .SelectMany(static page => page.races).Where(static race => race.isRewardWaiting).OrderByDescending(static race => race.givesHorse)];

    /// <summary>Goes to the country of a race, and marks the race.</summary>
    public void selectCountry(int raceId, bool isImmediately)
    {
        UIRaceCountryMap? country = findItem(raceId);
        for (int i = 0; i < itemCount; i++)
        {
            if (getItem<UIRaceCountryMap>(i) is not { } page)
                continue;

            page.setCountryInfo(raceId);
            if (page != country)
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
        turnTo(Math.Clamp(m_itemIndex - MathF.Sign(pointer.Wheel), 0, Math.Max(0, itemCount - 1)));
    }

    private void turnTo(int index)
    {
        scrollRect.StopMoving();
        snapToHorizontal(index, false);
        if (index == m_itemIndex)
            return;

        m_itemIndex = index;
        m_cbReturnCountryEvent?.Invoke(index);
    }

    /// <summary>Glides to the page that is nearest to a place, the first frame jumping to the place itself.</summary>
    private IEnumerator coSnap(float start)
    {
        if (itemCount == 0)
            throw new InvalidOperationException("Item count can not be zero");

        scrollRect.StopMoving();
        float end = Math.Clamp(step * MathF.Round(start / step), 0f, 1f);
        float duration = MathF.Max(MathF.Abs(end - start) / speed, float.Epsilon);
        for (float passed = 0f; ; passed = MathF.Min(1f, passed + (Time.UnscaledDelta / duration)))
        {
            position = start + ((end - start) * passed);
            yield return Wait.EndOfFrame;
            if (passed >= 1f)
                break;
        }
    }

    public sealed class Data : BaseData
    {
        public required UIRaceCountryMapData country { get; init; }
        public required Action<int> cbReturnCountryEvent { get; init; }
    }
}
