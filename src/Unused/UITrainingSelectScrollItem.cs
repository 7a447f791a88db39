/*
 * Wraps a UITrainProfile as a row of the stat list. build puts the profile and the row on one
 * object, and initialize gives the profile its horse, its stat and the callbacks for a click.
 * Events sent to the row are passed on to the profile, which does the drawing and the
 * highlighting.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Unused;

/// <summary>One stat to choose.</summary>
public class UITrainingSelectScrollItem : UIScrollItem
{
    private UITrainProfile m_trainProfile = null!;

    internal static SceneObject build()
    {
        UITrainProfile profile = new();
        var item = new UITrainingSelectScrollItem { m_trainProfile = profile };
        Box row = Ui.box("Stat", new RectTransform { SizeDelta = new(0f, 72f) }, Theme.Row);
        // The profile's fields are filled while the parts are made, and they must all be set
        // before initialize, which uses them at once.
        SceneObject[] parts =
        [
            profile.m_objSelect = Ui.box("Select", RectTransform.Fill(), Theme.RowChosen).Owner,
            profile.m_imgTrain = Ui.icon("Icon", RectTransform.At(Anchor.Left, 14f, 0f, 50f, 50f), null),
            profile.m_txtName = Ui.label("Name", RectTransform.Fill(78f, 0f, 220f), "", 24f, Theme.Ink, Anchor.Left, FontWeight.Black),
            profile.m_txtStat = Ui.label("Value", RectTransform.RightBar(110f, 0f, 0f, 120f), "", 23f, Theme.Ink, Anchor.Right),
            profile.m_objMax = Ui.box("Max", RectTransform.At(Anchor.Right, -14f, 0f, 92f, 40f), Theme.Pill, Ui.label("Text", RectTransform.Fill(6f, 0f, 6f, 2f), StringHelper.get("common_max"), 19f, Theme.Warm)).Owner,
        ];
        foreach (SceneObject part in parts)
            part.SetParent(row.Owner, keepWorld: false);
        profile.m_btnSelect = Ui.interactable(Ui.pressable(row, profile.OnClickTrain));
        // What is full can still be read.
        profile.m_btnSelect.m_texts.Clear();
        row.Owner.Add(profile);
        return row.Owner.Add(item);
    }

    public override void initialize(UIScrollView scrollView, BaseData? baseData, int itemIndex)
    {
        base.initialize(scrollView, baseData, itemIndex);
        if (baseData is not Data data)
            return;

        // The same name that the profile takes as its uuid, so that the list can find a row by the
        // stat chosen.
        itemUuid = data.eTrain.ToString();
        // Set, not added, so that a row used again drops its earlier callbacks. On a click the
        // row's own setItemEvent runs first and highlights it, then the list's callback unselects
        // the previous row.
        m_trainProfile.cbReturnHorseEvent = setItemEvent;
        m_trainProfile.cbReturnHorseEvent += data.cbReturnHorseEvent;
        m_trainProfile.initialize(data.horseUuid, data.eTrain);
    }

    /// <summary>Reads the horse anew.</summary>
    public void setTrainInfo() => m_trainProfile.refresh();

    /// <summary>
    /// Goes by the cover that setInfo last showed or hid, so it is as fresh as the last refresh.
    /// </summary>
    public bool isEnableTrain() => !m_trainProfile.objMax.ActiveSelf;

    public override void setItemEvent(eItemEvent eEvent, object? obj)
    {
        base.setItemEvent(eEvent, obj);
        // The highlight and the messages to the window live in the profile, so an event that
        // stopped at the row would not be seen.
        m_trainProfile.setItemEvent(eEvent, obj);
    }

    public sealed class Data : BaseData
    {
        public string horseUuid = "";
        public eTraining eTrain;
        public Action<eItemEvent, object?>? cbReturnHorseEvent;
    }
}
