using Fernhoof.Farm;
using Fernhoof.Horses;
using Fernhoof.Widgets;

namespace Fernhoof.Jobs;

/// <summary>The interface of the stall: fresh hay for the horse, or the first hours of a foal.</summary>
public class UIStallScene : UIPartTimeJobScene, IStrokeScreen
{
    /// <summary>Where the foal's gauge is shown.</summary>
    public SceneObject m_levelGaugeParent = null!;

    /// <summary>Gold and gems; hidden while a foal is named.</summary>
    public SceneObject m_currency = null!;

    private string m_foalName = "";
    private UIFoalLevelGauge? m_levelGauge;

    public string foalName => m_foalName;

    /// <summary>0 to 1, over feeding and stroking.</summary>
    public float careProgress => m_levelGauge.OrNull()?.share ?? 0f;

    public void beginFoalNamingCase()
    {
        m_currency.SetActive(false);
        m_levelExp.Owner.SetActive(false);
        m_leave.SetActive(false);
        openFoalNamingWindow();
    }

    /// <summary>The foal comes with a name; its owner may change it later.</summary>
    public void openFoalNamingWindow()
    {
        if (WorldScene.instance<StallScene>()?.m_foalData.babyName is { Length: > 0 } name)
        {
            callbackFoalNaming(name);
            return;
        }

        var names = GameTableHelper.instance.getTable<HorseNamePoolTable>(eTable.HorseNamePoolTable);
        callbackFoalNaming(names.getRandName() ?? "");
    }

    public void callbackFoalNaming(string foalName)
    {
        m_foalName = foalName;
        WorldScene.instance()?.setStateMachineCase((int)eStallCase.FoalStanding);
    }

    public void beginFoalFeedingCase()
    {
        loadLevelGauge();
        m_leave.SetActive(true);
        showStep("foal_feed", 1, 2);
    }

    /// <summary>The foal has had all that it needs, or the player had no time.</summary>
    public void endFoalCare()
    {
        m_leave.SetActive(false);
        m_guide.Owner.SetActive(false);
        GameSoundHelper.post(eSfxId.Horse_Howling_02);
    }

    public override void back()
    {
        if (WorldScene.instance<StallScene>() is { isFoalCare: true } stall)
            stall.setStateMachineCase((int)eStallCase.FoalLevelUp);
        else
            base.back();
    }

    public void loadLevelGauge()
    {
        if (Logx.isActive)
            Logx.assert(m_levelGauge is null, "m_levelGauge must be null");
        m_levelGauge = GameUIHelper.getInstance().openPanel<UIFoalLevelGauge>(m_levelGaugeParent, eResource.UIFoalLevelGauge);
    }

    /// <summary>The foal drinks.</summary>
    public void feeding(float speed)
    {
        if (Logx.isActive)
            Logx.assert(m_levelGauge is not null, "m_levelGauge is null");
        m_levelGauge?.feeding(speed);
    }

    /// <summary>The foal is stroked.</summary>
    public void stroke(float speed)
    {
        if (Logx.isActive)
        {
            Logx.assert(speed > 0f, "Invalid speed {0}", speed);
            Logx.assert(m_levelGauge is not null, "m_levelGauge is null");
        }

        m_levelGauge?.stroke(speed);
    }
}
