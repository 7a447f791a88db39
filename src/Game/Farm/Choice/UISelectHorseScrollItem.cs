/*
 * Shows one horse in the list and lets the player switch to it. initialize fills the row from its
 * data and sets the marks; a click asks for confirmation, then sends the choice to the server. The
 * mark of the chosen horse moves only when the answer is there, through setSelectHorse of the
 * list, so the row doesn't mark itself.
 */
using Fernhoof.Client;
using Fernhoof.Horses;
using Fernhoof.Widgets;

namespace Fernhoof.Farm;

/// <summary>A horse to choose.</summary>
public partial class UISelectHorseScrollItem : UIScrollItem
{
    private Image m_icon = null!;
    private Label m_name = null!;
    private Label m_level = null!;
    private Label m_grown = null!;
    private UIHorseGrade m_grade = null!;
    private SceneObject m_select = null!;
    private SceneObject m_grownUpComplete = null!;
    private SceneObject m_matingComplete = null!;
    private Button m_choose = null!;
    private string m_horseUuid = "";

    public string horseUuid => m_horseUuid;

    public override void initialize(UIScrollView scrollView, BaseData? baseData, int itemIndex)
    {
        base.initialize(scrollView, baseData, itemIndex);
        // Without a horse in the data the row is left as it is.
        if (baseData is not Data { horse: { } horse } data)
            return;

        m_horseUuid = horse.uuid;
        m_icon.Sprite = GameResourceHelper.getInstance().getItemSprite(horse.id);
        m_name.Text = horse.name;
        m_level.Text = StringHelper.levelToStr(horse.levelExp.level);
        setGrown(horse.horseBio == eHorseBio.Baby);
        // A foal stays with its mare.
        Ui.setEnabled(m_choose, horse.isAdult());
        m_grade.initialize(horse.grade);
        setActiveGrownUpComplete(horse.uuid, data.alarmType, data.alaramHorseUuid);
        // 0 hides the heart. It appears when the method is called again with an end that has
        // passed.
        setMatingComplete(0);
    }

    public void setGrown(bool isFoal) => m_grown.Text = StringHelper.get(isFoal ? "label_foal" : "label_adult");

    /// <summary>Marks the foal that has just grown up.</summary>
    public void setActiveGrownUpComplete(string horseUuid, UISelectHorseWindow.eAlaram alarmType, string alaramHorseUuid) =>
        m_grownUpComplete.SetActive(alarmType == UISelectHorseWindow.eAlaram.GrownUp && horseUuid == alaramHorseUuid);

    /// <summary>Marks a mare whose time is over.</summary>
    /// <param name="matingCoolTime">The end, in ticks; 0 for none.</param>
    public void setMatingComplete(long matingCoolTime) => m_matingComplete.SetActive(matingCoolTime > 0 && !TimeHelper.isCoolTime(matingCoolTime));

    public void setSelect(bool isSelected) => m_select.SetActive(isSelected);

    public override void onClick()
    {
        // The horse is chosen already, so neither a question nor a request is needed.
        if (m_select.ActiveSelf)
            return;

        GameUIHelper.getInstance().openOkCancelMsgBox(StringHelper.get("label_horses"), StringHelper.get("label_load_select_horse", m_name.Text), () =>
            GameServer.getInstance().requestCallback<S2C_SelectHorse>(new C2S_SelectHorse { horseUuid = m_horseUuid }, _ =>
            {
                // The farm has to hear of the new horse even if this row is gone by now. The list
                // is told only while the row is alive, as the window may have been closed during
                // the request.
                GameMsgHelper.post(new RefreshFarmHorseMsg());
                if (this.IsAlive())
                    (scrollView as UISelectHorseScrollView)?.setSelectHorse(m_horseUuid);
            }));
    }

    public sealed class Data : BaseData
    {
        public LocalMyHorse? horse;
        public UISelectHorseWindow.eAlaram alarmType;
        public string alaramHorseUuid = "";
    }
}
