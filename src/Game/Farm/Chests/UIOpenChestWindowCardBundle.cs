/*
 * Shows the cards of a chest one at a time and reports once when they are done. createCards stacks
 * them and spreads the fan; from then on onTap, called by the player or by the timer in m_next,
 * opens the top card or closes the open one. m_curCard tells which of the two is due. The tap area
 * is off while something moves and comes back through the callbacks. allCardOpen ends it, whether
 * by skipping or after the last card. initialize has to run first, as it hides the bundle and
 * stores the callback.
 */
using System.Collections;
using Fernhoof.Items;
using Fernhoof.Widgets;

namespace Fernhoof.Farm;

/// <summary>The cards out of a chest, fanned out face down. A tap turns the first one. The next tap puts it away, or a look at it.</summary>
public partial class UIOpenChestWindowCardBundle : Component
{
    private const float LookTime = 1.1f;

    /// <summary>For something that the player had never seen.</summary>
    private const float FirstLookTime = 2.4f;

    public SceneObject m_cardParent = null!;
    public SceneObject m_tapObject = null!;

    /// <summary>Degrees a second.</summary>
    public float m_spreadSpeed = 130f;

    /// <summary>Degrees from one card to the next.</summary>
    public float m_spreadUnitAngle = -11f;

    public Label m_lastCardCount = null!;
    public Label m_openItemCount = null!;
    public SceneObject m_openItemCountObject = null!;

    private readonly Stack<UICard> m_cards = [];
    /// <summary>
    /// The latest turn of a card, kept so that turnTo can stop it before it starts another.
    /// </summary>
    private readonly Dictionary<UICard, Routine> m_turns = [];
    private Action m_allCardOpenCallback = static () => { };
    private UICard? m_curCard;
    private Routine? m_next;

    public int cardCount => m_cards.Count;

    public void initialize(Action allCardOpenCallback)
    {
        Owner.SetActive(false);
        m_tapObject.SetActive(false);
        m_openItemCountObject.SetActive(false);
        m_allCardOpenCallback = allCardOpenCallback;
    }

    /// <summary>The first entry comes to lie on top.</summary>
    public void createCards(IReadOnlyList<ProtocolGetBoxItem.Data> items)
    {
        Owner.SetActive(true);
        // Pushed in reverse, so that the first entry is the last one on the stack and the first to
        // be popped.
        foreach (ProtocolGetBoxItem.Data item in items.Reverse())
            loadCard(toCard(item));
        spread(() => m_tapObject.SetActive(true));
    }

    public void onTap()
    {
        // A tap ahead of time must cancel the timer, or it would fire later and act on the next
        // card.
        m_next?.Stop();
        m_tapObject.SetActive(false);
        if (m_curCard is null)
            openCard();
        else
            closeCard();
    }

    public void onSkip() => allCardOpen();

    /// <summary>Goes on to the end; cards that were not turned are shown there.</summary>
    public void allCardOpen()
    {
        // Skipping and the end of a closing card can both arrive here. Whoever comes second finds
        // the bundle hidden, so the callback runs once.
        if (!Owner.ActiveSelf)
            return;

        Owner.SetActive(false);
        m_allCardOpenCallback();
    }

    internal static UICard.Data toCard(ProtocolGetBoxItem.Data item) => new()
    {
        itemUuid = item.itemUuid,
        itemId = item.itemId,
        itemCount = item.itemCount,
        oldItemCount = item.oldItemCount,
        isNew = item.isNew,
    };

    private void loadCard(UICard.Data data)
    {
        // A card that can't be spawned is left out of the fan, but the result still lists its
        // item, as it works from the data.
        if (GameResourceHelper.spawn<UICard>(eResource.UICard) is not { } card)
            return;

        UIHelper.setParent(m_cardParent, card.Owner, SetParentOption.fullAndReset());
        (card.m_restPlace, card.m_openPlace) = (new(0f, RestHigh), new(0f, OpenHigh));
        card.initialize(data);
        m_cards.Push(card);
    }

    private void openCard()
    {
        // Reached with an empty stack when the chest gave no cards at all; then the result follows
        // at once.
        if (!m_cards.TryPop(out UICard? card))
        {
            allCardOpen();
            return;
        }

        m_curCard = card;
        GameSoundHelper.post(eSfxId.SF_Card_open);
        m_openItemCountObject.SetActive(false);
        turnTo(card, 0f);
        card.open(() => leaveLater(card.m_cardData.data.isNew ? FirstLookTime : LookTime), data => UICard.showCount(data, m_openItemCountObject, m_openItemCount));
        // The open card is off the stack by now, so the fan closes up without it and the count
        // shows those still face down.
        spread(null);
    }

    private void leaveLater(float lookTime)
    {
        m_tapObject.SetActive(true);
        m_next = After(lookTime, onTap);
    }

    private void closeCard()
    {
        m_openItemCountObject.SetActive(false);
        // After the last card this goes straight to the result. Otherwise it waits for a tap, as
        // no timer runs between two cards.
        m_curCard!.close(() =>
        {
            if (m_cards.Count == 0)
                allCardOpen();
            else
                m_tapObject.SetActive(true);
        });
        m_curCard = null;
    }

    /// <summary>Arranges the cards that are left like a hand of cards.</summary>
    private void spread(Action? callback)
    {
        // Centres the fan on 0. Five cards at -11 degrees start at -11 * 4 * -0.5 = 22 and go on
        // with 11, 0, -11 and -22, the top card first. A single card stands at 0.
        float angle = m_spreadUnitAngle * (m_cards.Count - 1) * -0.5f;
        foreach (UICard card in m_cards)
        {
            turnTo(card, angle);
            angle += m_spreadUnitAngle;
        }

        m_lastCardCount.Text = StringHelper.toCount(m_cards.Count);
        if (callback is not null)
            After(0.5f, callback);
    }

    private void turnTo(UICard card, float angle)
    {
        // Two turns at once would both write the angle of the card, so the old one is stopped
        // first.
        if (m_turns.Remove(card, out Routine? turning))
            turning.Stop();
        m_turns[card] = StartRoutine(coTurn(card, angle));
    }

    private IEnumerator coTurn(UICard card, float angle)
    {
        float from = card.Transform.LocalEuler.Z;
        // An angle may be read back as 0 to 360. A card at -11 then reads 349, and without this it
        // would go nearly all the way round to reach 0.
        if (from > 180f)
            from -= 360f;
        yield return CoroutineHelper.coChangeValue(from, angle, m_spreadSpeed, (value, _) =>
        {
            // The card may be destroyed while its turn is still running.
            if (card.IsAlive())
                card.Transform.LocalEuler = new(0f, 0f, value);
        }, isScaledTime: false);
    }
}
