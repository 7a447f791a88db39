namespace Fernhoof;

/// <summary>Helps to try things out on the farm. Players never see it.</summary>
public class UIFarmMainDebug : Component
{
    private const long Exp = 1000;

    public void onAddExp()
    {
        if (GameServer.getInstance().request<S2C_AddHorseExp>(new C2S_AddHorseExp { exp = Exp }) is { isSuccess: true } s2c)
            GameMsgHelper.post(new SetHorseLevelExp(s2c.level));
    }

    public void onRaceInjuryEvent() => HorseEventHandler.instance.checkRaceInjuryEvent();

    public void onSelfPlayInjuryEvent() => HorseEventHandler.instance.checkSelfPlayInjuryEvent();

    protected override void OnWake()
    {
        base.OnWake();
        Owner.SetActive(Debugx.isActive);
    }

    internal static SceneObject build()
    {
        var debug = new UIFarmMainDebug();
        SceneObject panel = DebugButtons.build(("+1000 exp", debug.onAddExp), ("Race injury", debug.onRaceInjuryEvent), ("Play injury", debug.onSelfPlayInjuryEvent));
        RectTransform rect = panel.Rect();
        rect.AnchoredPosition = new(24f, -296f);
        panel.Add(debug);

        // The farm's buttons come and go together; this stays away by itself.
        return Ui.group("DebugPlace", RectTransform.Fill(), panel);
    }
}
