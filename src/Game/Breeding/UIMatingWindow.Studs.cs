/*
 * Lets a hired stud stand in for the player's own stallion. The stud window answers through
 * selectStudCallback, which notes the stud together with his id; sendStudHome clears both. The
 * player's own stallion stays in the right profile meanwhile and is back once the stud has gone.
 * In both cases show runs first and then showGuest, which ends in eventChange, where odds, price
 * and button are worked out anew.
 */
using Fernhoof.Client;
using Fernhoof.Horses;
using Fernhoof.Items;
using Fernhoof.Widgets;

namespace Fernhoof.Breeding;

// The father may come from another farm, for a fee.
public partial class UIMatingWindow
{
    private SceneObject m_guest = null!;
    private Label m_studName = null!;
    private UIHorseGrade m_studGrade = null!;

    /// <summary>A hired one; null while the player's own is shown.</summary>
    private LocalMyHorse? m_stud;

    private int m_studHorseId;

    public void openStudWindow() => GameUIHelper.getInstance().openGameWindow<UIWindow>(new UIStudWindowData
    {
        resourceId = eResource.UIStudWindow,
        isInactiveCurrent = false,
        mare = mare,
        selectCallback = selectStudCallback,
    });

    public void selectStudCallback(LocalMyHorse? horse, eStudHorse type, int studId)
    {
        if (horse is null || !this.IsAlive() || isClosing)
            return;

        (m_stud, m_studHorseId) = type == eStudHorse.Buy ? (horse, studId) : (null, 0);
        // This turns the right card on even when a stud is hired, and showGuest hides it again; in
        // the other order both cards would be seen.
        show(eGender.Male, type == eStudHorse.Own ? horse : m_HorseProfileRight.horse);
        showGuest();
    }

    public void sendStudHome()
    {
        (m_stud, m_studHorseId) = (null, 0);
        show(eGender.Male, m_HorseProfileRight.horse);
        showGuest();
    }

    /// <summary>What the foal of a hired stud may become, and his fee.</summary>
    private void setPredict(LocalMyHorse female, LocalMyHorse stud)
    {
        m_predictionGrade.setProbability(female.grade, stud.grade);
        GameServer.calcMatingCost(female, stud, eStudHorse.Buy, m_studHorseId, out int gold, out int gem);
        m_matingGold.Text = StringHelper.getCommaInt(gold);
        m_gemPrice.SetActive(gem > 0);
        m_matingGem.Text = StringHelper.getCommaInt(gem);
        checkEnoughCost(gold, gem);
    }

    private void checkEnoughCost(int gold, int gem)
    {
        // Gold and gems are judged apart, so that the player sees which is short: with enough gold
        // but too few gems, only the gems turn to the warning colour, and the button is off.
        bool isGold = isEnough(eCurrency.Gold, gold), isGem = isEnough(eCurrency.Gem, gem);
        m_matingGold.Color = isGold ? Theme.Ink : Theme.Bad;
        m_matingGem.Color = isGem ? Theme.Ink : Theme.Bad;
        setMatingEnabled(isGold && isGem && isEnableMating(mare, stallion));
    }

    private static bool isEnough(eCurrency currency, int amount) => GameServer.getInstance().requestIsEnough(eItem.Currency, (int)currency, amount);

    private void showGuest()
    {
        m_guest.SetActive(m_stud is not null);
        if (m_stud is { } stud)
        {
            m_HorseProfileRight.Owner.SetActive(false);
            m_btnHorseRight.SetActive(false);
            m_studName.Text = stud.name;
            m_studGrade.initialize(stud.grade);
        }

        m_fail.SetActive(m_stud is null);
        // The gems are hidden before eventChange, because setPredict shows them again if the fee
        // has any.
        m_gemPrice.SetActive(false);
        eventChange(null);
    }
}
