/*
 * Opens message boxes with one button or with OK and Cancel. The overloads peel off one layer at a
 * time: string codes and eString ids become text through StringHelper.get, a missing resource
 * becomes UIMsgBox, and getPath turns the resource into the path that the last overload takes.
 * Those that return a UIMsgBox may return null, so code that sets up the box afterwards has to
 * allow for that; the void ones drop the box.
 */
namespace Fernhoof.Widgets;

// The questions and notices that several screens show.
public partial class GameUIHelper
{
    /// <summary>
    /// Takes finished text, not codes. Use the overload with a resource if the box is needed
    /// afterwards.
    /// </summary>
    public void openCenterMsgBox(string title, string body, Action? okCallback = null) =>
        openCenterMsgBox(title, body, eResource.UIMsgBox, okCallback);

    public UIMsgBox? openCenterMsgBox(string title, string body, eResource resourceId, Action? okCallback) =>
        openCenterMsgBox(title, body, getPath(resourceId), okCallback);

    /// <summary>Over the windows of the top layer.</summary>
    public UIMsgBox? openCenterMsgBoxTop(string title, string body, eResource resourceId, Action? okCallback) =>
        openMsgBoxTop(title, body, UIMsgBox.eType.Center, getPath(resourceId), okCallback, null);

    /// <summary>
    /// Both strings are codes to look up; finished text belongs in openCenterMsgBox, which has the
    /// same parameter types, so the compiler won't catch a mix-up.
    /// </summary>
    public void openCenterMsgBoxFromCode(string titleCode, string bodyCode, Action? okCallback = null) =>
        openCenterMsgBoxFromCode(titleCode, bodyCode, eResource.UIMsgBox, okCallback);

    public void openCenterMsgBoxFromCode(string titleCode, string bodyCode, eResource resourceId, Action? okCallback) =>
        openCenterMsgBox(StringHelper.get(titleCode), StringHelper.get(bodyCode), resourceId, okCallback);

    public void openCenterMsgBox(eString titleId, eString bodyId, Action? okCallback = null) =>
        openCenterMsgBox(StringHelper.get(titleId), StringHelper.get(bodyId), okCallback);

    /// <summary>
    /// Only the title is looked up. The body is shown as given, which suits text that was put
    /// together with names or numbers.
    /// </summary>
    public void openCenterMsgBox(eString titleId, string body, Action? okCallback = null) =>
        openCenterMsgBox(StringHelper.get(titleId), body, okCallback);

    public void openOkCancelMsgBox(string title, string body, Action? okCallback, Action? cancelCallback = null) =>
        openOkCancelMsgBox(title, body, eResource.UIMsgBox, okCallback, cancelCallback);

    /// <summary>
    /// Both callbacks may be null, and cancelCallback may be left out.
    /// </summary>
    public void openOkCancelMsgBox(eString titleId, eString bodyId, Action? okCallback, Action? cancelCallback = null) =>
        openOkCancelMsgBox(StringHelper.get(titleId), StringHelper.get(bodyId), okCallback, cancelCallback);

    public UIMsgBox? openOkCancelMsgBox(string title, string body, eResource resourceId, Action? okCallback, Action? cancelCallback) =>
        openOkCancelMsgBox(title, body, getPath(resourceId), okCallback, cancelCallback);

    /// <summary>A question at the start, behind which there is nothing yet.</summary>
    public void openStartMsgBox(string bodyCode, string okCode, Action okCallback, string cancelCode, Action cancelCallback)
    {
        // The title is fixed and the body is looked up here, but the button codes go to setButtons
        // as they are. If no box opened, the two lines below do nothing and neither callback is
        // tied to a button.
        UIMsgBox? box = openOkCancelMsgBox(StringHelper.get("common_information"), StringHelper.get(bodyCode), eResource.UIMsgBoxCommon, okCallback, cancelCallback);
        box?.isOnlyWay = true;
        box?.setButtons(okCode, cancelCode);
    }

    /// <summary>
    /// OK opens the market at this app's own identifier; Cancel has no callback.
    /// </summary>
    public void openReviewMsgBox() =>
        openCommonMsgBox("common_reivew", StringHelper.get("system_reivew_game"), () => SystemHelper.openMarket(Engine.Hosting.AppInfo.Identifier));

    /// <summary>The game was minimised: time stands still until the player is back.</summary>
    protected override UIWindow? openPauseMsgBox()
    {
        // Before the game tables are ready there is no pause box, and the caller gets null.
        if (!GameTableHelper.isReady)
            return null;

        UIMsgBox? box = openCenterMsgBox(StringHelper.get("common_pause"), StringHelper.get("system_pause02"), eResource.UIMsgBoxCommon, null);
        // The pause hangs on the box, so if none opened, nothing is paused.
        box?.setPause(true);
        return box;
    }

    /// <summary>OK and Cancel.</summary>
    public UIMsgBox? openCommonMsgBox(string titleCode, string body, Action okCallback) =>
        openOkCancelMsgBox(StringHelper.get(titleCode), body, eResource.UIMsgBoxCommon, okCallback, null);

    /// <summary>A window before all bars of the farm.</summary>
    public void openOverFarm(eResource resourceId) =>
        openGameWindow<UIWindow>(new UIGameWindowData { resourceId = resourceId, posLayer = eUIPos.MiddleTop, isInactiveCurrent = false });
}
