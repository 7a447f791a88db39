/*
 * Shows the current horse's name, icon and level progress in a pill, and opens its profile window
 * on a press. build puts the widgets together and wires the press; refresh fills them whenever the
 * component is enabled. The horse is not stored here: refresh and onProfile each ask the server
 * for it, so a press opens the horse that is current then, even if the pill was filled earlier.
 */
using Fernhoof.Client;
using Fernhoof.Horses;
using Fernhoof.Widgets;

namespace Fernhoof.Home;

/// <summary>The horse that the player has chosen, and how experienced it is.</summary>
public class UIFarmHorseProfile : Component
{
    public UIHorseLevelExp m_levelExp = null!;
    public Label m_name = null!;
    public Image m_icon = null!;

    public static UIFarmHorseProfile build()
    {
        UIGauge exp = Ui.valueGauge("Exp", RectTransform.At(Anchor.BottomLeft, 62f, 8f, 150f, 16f), Theme.Endurance, UIGauge.eValueDisplay.Percentage);
        // The gauge is shared: it is added to the list in m_exp here and becomes a child of the
        // pill below, so what the level component sets is what the player sees.
        var level = new UIHorseLevelExp
        {
            m_levelText = Ui.bold("Text", RectTransform.Fill(1f, 0f, 1f, 1f), "", 15f, Color.Hex(0x1D6A2B)),
            m_exp = { exp },
        };
        var profile = new UIFarmHorseProfile
        {
            m_levelExp = level,
            m_icon = Ui.icon("Icon", RectTransform.At(Anchor.Left, 4f, 0f, 48f, 48f), "horseshoe"),
            m_name = Ui.bold("Name", RectTransform.At(Anchor.TopLeft, 62f, -5f, 150f, 24f), "", 17f, align: Anchor.Left),
        };
        Box pill = Ui.box("Horse", RectTransform.At(Anchor.TopLeft, 40f, -106f, 226f, 56f), Theme.Pill with { Radius = 20f },
            profile.m_icon, profile.m_name, exp,
            Ui.box("Level", RectTransform.At(Anchor.BottomLeft, 34f, 0f, 28f, 28f), Theme.Dot with { Top = Theme.Endurance, Bottom = Theme.Endurance, BorderWidth = 2f }, level.m_levelText));
        // Both components live on the pill's own object, so switching that object on again leads
        // to OnEnabled and thereby to refresh.
        pill.Owner.Add(level);
        pill.Owner.Add(profile);
        Ui.tip(Ui.pressable(pill, profile.onProfile), "hint_horse_level");
        return profile;
    }

    public void setLevelExp(LevelExp levelExp, bool isImmediately) => m_levelExp.set(levelExp, isImmediately);

    public void onProfile()
    {
        if (requestCurrentHorse() is { } horse)
        {
            GameUIHelper.getInstance().openGameWindow<UIWindow>(new UIHorseProfileWindowData
            {
                resourceId = eResource.UIHorseProfileWindow,
                horse_uuid = horse.uuid,
            });
        }
    }

    public void refresh()
    {
        // Without a horse in the answer the pill keeps what it showed before.
        if (requestCurrentHorse() is not { } horse)
            return;

        m_name.Text = horse.name;
        // A kind without a table row leaves the former icon in place, while name, level and
        // condition are still updated.
        if (GameTableHelper.instance.getRow<HorseTotalRow>(eTable.HorseTotalTable, horse.id) is { } kind)
            m_icon.Sprite = GameResourceHelper.getInstance().getSprite(kind.spriteId);
        setLevelExp(horse.levelExp, true);
        // The pill has no widget for the condition, so it is passed on as a message, with the uuid
        // to tell whose it is.
        GameMsgHelper.post(new SetConditionMsg(horse.condition, horse.uuid));
    }

    /// <summary>Windows that hid it may have renamed the horse.</summary>
    protected override void OnEnabled() => refresh();

    /// <summary>
    /// No answer and an unsuccessful one both become null, so callers have a single case to check.
    /// </summary>
    private static LocalMyHorse? requestCurrentHorse() =>
        GameServer.getInstance().request<S2C_GetCurrentHorse>(new C2S_GetCurrentHorse()) is { isSuccess: true } answer ? answer.horse : null;
}
