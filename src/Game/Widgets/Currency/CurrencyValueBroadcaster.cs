namespace Fernhoof.Widgets;

/// <summary>
/// Knows all counters of gold and gems on screen, and shows them what the player has. One of them can be the place that
/// coins fly to.
/// </summary>
public class CurrencyValueBroadcaster : NonMonoSingleton<CurrencyValueBroadcaster>
{
    private readonly Dictionary<eCurrency, CurrencyType> m_currencyes = [];

    public void regist(UICurrencyValue value)
    {
        if (Logx.isActive)
            Logx.assert(value.id != eCurrencyValueId.None, "Invalid currency value id {0}", value.id);
        if (!m_currencyes.TryGetValue(value.currencyType, out CurrencyType? type))
            m_currencyes[value.currencyType] = type = new CurrencyType();
        if (!type.values.TryAdd(value.id, value))
            Logx.warn("Already exist currency value id {0}", value.id);
    }

    /// <summary>Nothing for a counter whose place another one had first.</summary>
    public void unregist(UICurrencyValue value)
    {
        if (!m_currencyes.TryGetValue(value.currencyType, out CurrencyType? type))
            Logx.warn("Not exist currency type {0}", value.currencyType);
        else if (!type.values.TryGetValue(value.id, out UICurrencyValue? known))
            Logx.warn("Not exist currency value id {0}", value.id);
        else if (ReferenceEquals(known, value))
            type.values.Remove(value.id);
    }

    /// <summary>The player has another amount. Coins fly to the counter of that id; the others show it at once.</summary>
    public void startEvent(eCurrencyValueId valueId, LocalBaseItem item, SceneObject? eventStartObject, bool isPlaySfx)
    {
        if (!m_currencyes.TryGetValue((eCurrency)item.id, out CurrencyType? type))
        {
            Logx.warn("Not exist currency type {0}", item.id);
            return;
        }

        bool isGain = false;
        foreach (UICurrencyValue value in type.values.Values.ToArray())
        {
            bool isSpent = item.count < value.value;
            isGain |= !isSpent;
            if (value.id == valueId)
                runGetItemEvent(isSpent ? null : eventStartObject, value, item);
            else if (!isSpin(valueId) && !isSpin(value.id))
                value.setValue(item.count, isAnimation: false);
        }

        if (isPlaySfx)
            playEventSfx(isGain, item.id);
    }

    /// <summary>Coins fly to a counter, which begins to count when the first one arrives. Without a start it counts at once.</summary>
    public void runGetItemEvent(SceneObject? eventStartObject, UICurrencyValue value, LocalBaseItem item)
    {
        if (!eventStartObject.IsAlive() || value.icon is null)
        {
            value.setValue(item.count, isAnimation: true);
            return;
        }

        int iconId = GameTableHelper.instance.getRow<ItemRow>(eTable.Item, item.id)?.iconSpriteId ?? 0;
        runRadialThrowItemEvent(eventStartObject, value.icon.Owner, iconId, GameSettings.instance.radialGainItemEvent.eventCount, arrived =>
        {
            if (!value.IsAlive())
                return;

            value.setIconScaleEffect();
            // More may have come and gone since they set off.
            if (arrived == 1)
                value.setValue(item.count, isAnimation: true);
        });
    }

    public void playEventSfx(bool isGain, int itemId)
    {
        if (!isGain)
            GameSoundHelper.post(eSfxId.SF_Use_currency);
        else if (itemId == (int)eCurrency.Gold)
            GameSoundHelper.post(eSfxId.SF_Gold_up);
        else
            GameSoundHelper.post(eSfxId.Get_Item);
    }

    /// <summary>Icons burst out of the start and fly to the destination. The callback gets how many have arrived.</summary>
    public void runRadialThrowItemEvent(SceneObject start, SceneObject dest, int iconId, int throwItemCount, Action<int>? endCallback)
    {
        GameSettings.RadialGainItemEvent settings = GameSettings.instance.radialGainItemEvent;
        new UIGameGetRadialThrowItemEvent
        {
            startObject = start,
            destObject = dest,
            eventCount = throwItemCount,
            oneEventEndCallback = endCallback,
            iconId = iconId,
            runDelay = settings.runDelay,
            speed = settings.speed,
            radialLength = settings.radialLength,
            radialAxis = settings.radialAxis,
            radialSmoothTime = settings.radialSmoothTime,
            radialMoveEndWait = settings.radialMoveEndWait,
        }.run();
    }

    /// <summary>Icons fly to the destination in curves.</summary>
    public void runBezierThrowItemEvent(SceneObject start, SceneObject dest, int iconId, int throwItemCount, Action<int>? endCallback, Action? runDelayCallback) =>
        runBezierThrowItemEvent(flight =>
        {
            flight.startObject = start;
            flight.destObject = dest;
            flight.eventCount = throwItemCount;
            flight.iconId = iconId;
            flight.oneEventEndCallback = endCallback;
            flight.runDelayCallback = runDelayCallback;
        });

    /// <summary>A flight in curves that the caller sets up: its places, how many, and what they look like.</summary>
    public void runBezierThrowItemEvent(Action<UIGameGetBezierThrowItemEvent>? customCallback)
    {
        GameSettings.BezierGainItemEvent settings = GameSettings.instance.bezierGainItemEvent;
        var flight = new UIGameGetBezierThrowItemEvent
        {
            runDelay = settings.runDelay,
            speed = settings.speed,
            randAngle = settings.randAngle,
            centerCurveScale = settings.centerCurveScale,
            centerPositionRate = settings.centerPositionRate,
        };
        customCallback?.Invoke(flight);
        flight.run();
    }

    /// <summary>The roulette counts its own stakes.</summary>
    private static bool isSpin(eCurrencyValueId id) => id is eCurrencyValueId.SpinGold or eCurrencyValueId.SpinGem;

    /// <summary>The counters of one currency, by their places.</summary>
    private sealed class CurrencyType
    {
        public readonly Dictionary<eCurrencyValueId, UICurrencyValue> values = [];
    }
}
