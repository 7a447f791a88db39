namespace Fernhoof.Widgets;

// Parts of several objects that behave as one.
public static partial class Ui
{
    /// <summary>Lets a button be switched off, in grey.</summary>
    public static UIInteractableButton interactable(Button button)
    {
        Graphic[] parts = [.. button.Owner.GetComponentsInChildren<Graphic>(includeInactive: true)];
        return button.Owner.Add(new UIInteractableButton
        {
            m_images = [.. parts.Where(static part => part is not Label)],
            m_texts = [.. parts.OfType<Label>()],
            m_notInteractableColor = Color.Hex(0xD8DCEA),
        });
    }

    /// <summary>Light around a button that comes and goes: this is the next step. It lies below the button, a little larger.</summary>
    public static SceneObject glow(string name, RectTransform rect)
    {
        Box light = box(name, rect, new BoxStyle { Radius = 28f, Top = Theme.Star });
        light.IsTarget = false;
        Color dim = Color.White.WithAlpha(0.15f);
        light.Owner.Add(new StateAnimator
        {
            DefaultState = "Glow",
            States = { ["Glow"] = new Clip(1.4f) { Loops = true }.Track(time => light.Color = Color.Lerp(dim, Color.White, 0.5f - (0.5f * MathF.Cos(time * MathF.Tau / 1.4f)))) },
        });
        return light.Owner;
    }

    /// <summary>Lets a part of fixed size turn and swell about its middle; it stays where it is.</summary>
    public static SceneObject centred(SceneObject part)
    {
        RectTransform rect = part.Rect();
        rect.AnchoredPosition += (new System.Numerics.Vector2(0.5f) - rect.Pivot) * rect.SizeDelta;
        rect.Pivot = new(0.5f);
        return part;
    }

    /// <summary>A value on its way to a maximum, with its text on the bar.</summary>
    public static UIGauge valueGauge(string name, RectTransform rect, Color color, UIGauge.eValueDisplay display)
    {
        Box track = gauge(name, rect, color, 0f, out Box fill);
        Label value = bold("Value", RectTransform.Fill(8f, 0f, 8f, 0f), "", rect.SizeDelta.Y > 0f ? rect.SizeDelta.Y * 0.62f : 20f);
        add(track, value);
        return track.Owner.Add(new UIGauge { m_gauge = fill.Owner.Add(new UIGaugeImage { m_type = UIGaugeImage.eType.FillAmount }), m_value = value, m_valueDisplay = display });
    }

    /// <summary>A counter of gold or gems that follows what the player has.</summary>
    public static UICurrencyValue currencyValue(string name, RectTransform rect, eCurrency currency, eCurrencyValueId id, Action? plus)
    {
        Box pill = Ui.currency(name, rect, currency == eCurrency.Gem ? "Cash" : "Gold", "0", plus, out Label value);
        tip(pill, currency == eCurrency.Gem ? "item_gem" : "item_gold");
        SceneObject icon = centred(pill.Owner.Find("Icon")!);
        return pill.Owner.Add(new UICurrencyValue
        {
            m_currencyType = currency,
            m_id = id,
            m_icon = icon.GetComponent<Image>(),
            m_valueText = value,
            m_scaleEffect = icon.Add(new UIPoundingScaleEffect { m_destScale = 1.25f, m_speed = 4f }),
        });
    }
}
