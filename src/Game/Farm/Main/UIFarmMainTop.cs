/*
 * Shows the current horse's icon, condition and level beside the player's gold and gems.
 * initialize fills both halves: the horse comes from a server request, the purse from the counts
 * in ItemHelper. The setters also work singly, so one value can change without another request.
 */
using System.Globalization;

namespace Fernhoof;

/// <summary>The chosen horse and the player's purse in a block of their own.</summary>
public class UIFarmMainTop : Component
{
    public Image m_horseIcon = null!;
    public Label m_condition = null!;
    public UIHorseLevelExp m_levelExp = null!;
    public UIValue m_gold = null!;
    public UIValue m_gem = null!;
    public UICoolTimeNotice m_coolTimeNotice = null!;
    public UIInstanceNotice m_instanceNotice = null!;

    public void initialize()
    {
        requestGetCurrentHorse();
        requestGetItemList();
    }

    public void requestGetCurrentHorse()
    {
        // When the request fails, what is shown of the horse stays as it was.
        if (GameServer.getInstance().request<S2C_GetCurrentHorse>(new C2S_GetCurrentHorse()) is not { isSuccess: true } answer)
            return;

        m_horseIcon.Sprite = GameResourceHelper.getInstance().getMyHorseIcon(answer.horse.kindId);
        setCondition(answer.horse.condition);
        setLevelExp(answer.horse.levelExp, isImmediately: true);
    }

    public void requestGetItemList()
    {
        m_gold.setValue(ItemHelper.instance.getCurrencyItemCount(eCurrency.Gold), isDigit: true, isAnimation: false);
        m_gem.setValue(ItemHelper.instance.getCurrencyItemCount(eCurrency.Gem), isDigit: true, isAnimation: false);
    }

    /// <summary>
    /// The value is already in percent, and one decimal is shown at most: 90 gives 90%, 87.5 gives
    /// 87.5% with the decimal sign of the current culture.
    /// </summary>
    public void setCondition(float condition) => m_condition.Text = string.Create(CultureInfo.CurrentCulture, $"{condition:0.#}%");

    public void setInstanceNotice(string text) => m_instanceNotice.setEvent(text);

    public void setLevelExp(LevelExp levelExp, bool isImmediately) => m_levelExp.set(levelExp, isImmediately);
}
