/*
 * Fills a scroll list with one row for each horse in the requested order and marks the row of the
 * current horse. initialize puts the rows in, and setSelectHorse and snapToGrownUp only search the
 * rows that are there, so they find nothing before it has run.
 */
using Fernhoof.Horses;
using Fernhoof.Widgets;

namespace Fernhoof.Farm;

public class UISelectHorseScrollView : UIScrollView
{
    private string m_alaramHorseUuid = "";

    public override void initialize(BaseData? baseData)
    {
        base.initialize(baseData);
        if (baseData is not Data data)
            return;

        // Kept for snapToGrownUp, which the window calls later without handing over the data
        // again.
        m_alaramHorseUuid = data.alaramHorseUuid;
        Dispose(true);
        foreach (LocalMyHorse horse in data.horses.sorting(data.sortingType) ?? [])
        {
            addItem<UISelectHorseScrollItem>(new UISelectHorseScrollItem.Data
            {
                horse = horse,
                alarmType = data.alarmType,
                alaramHorseUuid = data.alaramHorseUuid,
            });
        }

        setSelectHorse(data.curHorseUuid);
    }

    public void setSelectHorse(string horseUuid)
    {
        // Visits the whole list, so the former selection is cleared in the same pass. A uuid that
        // matches no row leaves none selected.
        for (int i = 0; i < itemCount; i++)
        {
            if (getItem<UISelectHorseScrollItem>(i) is { } item)
                item.setSelect(item.horseUuid == horseUuid);
        }
    }

    /// <summary>Shows the horse that the window is about.</summary>
    public void snapToGrownUp()
    {
        if (find<UISelectHorseScrollItem>(item => item.horseUuid == m_alaramHorseUuid) is { } item)
            snapToVertical(getItemIndex(item), isImmediately: true);
    }

    public sealed class Data : BaseData
    {
        public required LocalMyHorses horses { get; init; }
        public string curHorseUuid = "";
        public LocalMyHorses.eSorting sortingType;
        public UISelectHorseWindow.eAlaram alarmType;
        public string alaramHorseUuid = "";
    }
}
