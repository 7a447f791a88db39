using Fernhoof.Client;
using Fernhoof.Widgets;

namespace Fernhoof.Horses;

/// <summary>A horse's hidden gifts: awaken them, draw them anew, and see how many races the next one takes.</summary>
public class UIPotentialControl : Component
{
    public UIPotentialStat[] m_potential = [];
    public Image? m_currencyIcon;
    public Label? m_txtCurrencyValue;

    /// <summary>Takes the place of the bar when there is nothing left to reach.</summary>
    public Label? m_txtEnd;

    public UIHorseLevelExp? m_potentialBar;

    private string m_itemUuid = "";

    public string itemUuid => m_itemUuid;

    /// <summary>Told after every change made here.</summary>
    public Action<eItemEvent, object?>? cbReturnHorseEvent { get; set; }

    public void initPotential(string horseUuid)
    {
        m_itemUuid = horseUuid;
        if (ItemHelper.instance.findSelectHorseByUuid(horseUuid) is not { } horse || GameTableHelper.instance.findHorseGradeRow(horse) is not { } row)
            return;

        for (int i = 0; i < m_potential.Length; i++)
        {
            m_potential[i].initPotential(horseUuid, i);
            m_potential[i].cbReturnHorseEvent = setItemEvent;
        }

        bool isEnd = (int)horse.potential >= row.potentialCount;
        m_potentialBar?.Owner.SetActive(!isEnd);
        m_potentialBar?.setImmediately(horse.enterPotenCount, getNeededRaces(horse));
        // The last one has come, but still waits to be awakened.
        m_txtEnd?.Owner.SetActive(isEnd && horse.subEvent != eItemEvent.ReadyPotential);
        if (m_currencyIcon is not null)
            m_currencyIcon.Sprite = GameResourceHelper.getInstance().getSprite(row.potential_GenerateCostType);
        if (m_txtCurrencyValue is not null)
            m_txtCurrencyValue.Text = StringHelper.getCommaInt(row.potential_GenerateCost);
    }

    public void setItemEvent(eItemEvent itemEvent, object? horseUuid)
    {
        initPotential(horseUuid as string ?? m_itemUuid);
        cbReturnHorseEvent?.Invoke(itemEvent, horseUuid);
    }

    private static int getNeededRaces(LocalMyHorse horse)
    {
        if (GameTableHelper.instance.getRow<HorseDefaultRow>(eTable.HorseDefault, 1) is not { } row)
            return 0;

        bool isReady = horse.subEvent == eItemEvent.ReadyPotential;
        return horse.potential switch
        {
            ePotential.First => isReady ? row.race_Potential1 : row.race_Potential2,
            ePotential.Second => isReady ? row.race_Potential2 : row.race_Potential3,
            ePotential.Third => isReady ? row.race_Potential3 : row.race_Potential4,
            _ => row.race_Potential1,
        };
    }
}
