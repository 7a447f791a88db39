/*
 * Shows the horse in question inside a message box. initialize lets the embedded profile fill
 * itself by uuid, and then sets mate chance and quality from the horse that it looks up.
 */
using Fernhoof.Client;
using Fernhoof.Widgets;

namespace Fernhoof.Horses;

/// <summary>A horse that may leave the farm: the player sees once more whom it is about.</summary>
public partial class UIGameMsgBoxSellHorse : UIMsgBox
{
    private readonly UIHorseProfile m_itemProfile = new();

    private UIMateChance m_mateChance = null!;
    private UIHorseQuality m_horseQuality = null!;

    public override void initialize(UIWidgetData data)
    {
        base.initialize(data);
        if (data is not UIMsgBoxData box)
            return;

        m_itemProfile.initializeOne(uuid, isActiveHelpButton: false, isActiveNamingButton: false, eProfileMode.FarmHorse, "", []);
        // An empty body hides the whole label; askToSell sends a text only for the last adult of
        // its gender.
        txtBody?.Owner.SetActive(box.body.Length > 0);
        if (ItemHelper.instance.findSelectHorseByUuid(uuid) is not { } horse)
            return;

        m_mateChance.setMateChance(horse);
        m_horseQuality.setQuality(horse.quality);
    }
}
