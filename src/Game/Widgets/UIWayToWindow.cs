namespace Fernhoof.Widgets;

/// <summary>Greys a button out while the game lacks the window that it leads to.</summary>
public class UIWayToWindow(eResource window) : Component
{
    /// <summary>Gives the button back.</summary>
    public static Button on(Button button, eResource window)
    {
        Ui.interactable(button);
        button.Owner.Add(new UIWayToWindow(window));
        return button;
    }

    public static bool exists(eResource window) => Templates.Exists(GameTableHelper.instance.getResourcePath((int)window) ?? "");

    protected override void OnStart()
    {
        if (!exists(window))
            GetComponent<UIInteractableButton>()!.setInteractable(false);
    }
}
