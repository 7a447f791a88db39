/*
 * Shows a horse's remaining matings and, when they are used up, offers the window that grants new
 * ones. setMateChance copies the counts from the horse's record and updates the parts that are
 * present; the button's visibility and its click ask the same condition. After new chances are
 * granted, the record is read again and hearts rise from the number.
 */
using System.Globalization;
using Fernhoof.Client;
using Fernhoof.Widgets;

namespace Fernhoof.Horses;

/// <summary>How many matings a horse has left; at none, once in its life, the way to new ones.</summary>
public partial class UIMateChance : Component
{
    private const float EffectTime = 2f;

    public Label? m_title;
    public Label? m_mateChance;
    public SceneObject? m_mateChanceZeroNotice;

    /// <summary>The button to new chances.</summary>
    public SceneObject? m_openInitMateChance;

    /// <summary>
    /// Set by the owner before setMateChance, which reads it to show or hide the button.
    /// </summary>
    public bool m_isEnableInitMateChance;

    private string m_horseUuid = "";
    private int m_mateChanceCount;
    private int m_initMateChanceCount;

    public void setMateChance(string uuid)
    {
        // An unknown uuid, such as that of a horse sold meanwhile, leaves the last display
        // standing.
        if (ItemHelper.instance.findSelectHorseByUuid(uuid) is { } horse)
            setMateChance(horse);
    }

    public void setMateChance(LocalMyHorse horse)
    {
        m_horseUuid = horse.uuid;
        m_mateChanceCount = horse.mateChance;
        m_initMateChanceCount = horse.initMateChanceCount;
        bool isNone = m_mateChanceCount == 0;
        if (m_mateChance is not null)
            m_mateChance.Text = m_mateChanceCount.ToString(CultureInfo.InvariantCulture);
        if (m_title is not null)
            m_title.Color = isNone ? Theme.Bad.Lighter(0.3f) : Color.White;
        m_mateChanceZeroNotice?.SetActive(isNone);
        m_openInitMateChance?.SetActive(isEnableOpenMateChanceInitWindow());
    }

    /// <summary>
    /// With no matings left and no renewal so far the way is open; after one renewal it stays shut,
    /// even when the count is 0 again.
    /// </summary>
    public bool isEnableOpenMateChanceInitWindow() =>
        m_isEnableInitMateChance && m_openInitMateChance is not null && m_initMateChanceCount <= 0 && m_mateChanceCount == 0;

    public void onOpenMateChanceInitWindow()
    {
        if (isEnableOpenMateChanceInitWindow())
            openMateChanceInitWindow();
    }

    /// <summary>
    /// Needs an earlier setMateChance, which stores the uuid.
    /// </summary>
    public void refresh() => setMateChance(m_horseUuid);

    private void openMateChanceInitWindow() => GameUIHelper.getInstance().openOnTop<UIWindow>(new UIMateChanceInitWindowData
    {
        resourceId = eResource.UIMateChanceInitWindow,
        isInactiveCurrent = false,
        horseUuid = m_horseUuid,
        useItemCallback = () =>
        {
            // The other window may outlast this component, so its callback checks first.
            if (!this.IsAlive())
                return;

            refresh();
            loadInitMateChanceEffect();
        },
    });

    private void loadInitMateChanceEffect()
    {
        // The label is checked before the effect is made, so no effect is left without a parent.
        if (m_mateChance is null || GameResourceHelper.getInstance().instantateNotPool<CanvasGroup>((int)eResource.Eff_BreedOpportunity) is not { } effect)
            return;

        UIHelper.setParent(m_mateChance.Owner, effect, SetParentOption.create(false, true, false, false));
        // Lasts as long as the clip built for it, so it goes when the hearts have faded.
        effect.Owner.Destroy(EffectTime);
    }
}
