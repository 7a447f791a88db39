using Engine.Hosting;
using Fernhoof.Client;
using Fernhoof.Leagues;
using Fernhoof.Online;
using Fernhoof.Widgets;

namespace Fernhoof.Player;

/// <summary>Keeps a copy of the whole game in a safe place, and brings it back. After that the game starts again.</summary>
public partial class UICloudWindow : UIGameWindow
{
    private const string Title = "common_game_data";

    public Label m_savedDate = null!;
    public UIInteractableButton m_loadButton = null!;

    private SocialCloud? m_cloud;
    private Label m_folder = null!;
    private bool m_hasCopy;

    public override void initialize(UIWidgetData data)
    {
        base.initialize(data);
        m_savedDate.Text = "-:-";
        createCloud();
        setSavedTime(null);
    }

    public void onSave() => onSaveOrLoad(save);

    public void onLoad() => onSaveOrLoad(load);

    /// <summary>Shows the folder outside the game.</summary>
    public void onOpenFolder()
    {
        string folder = FolderSavedGames.folderOfPlayer;
        if (!Directory.Exists(folder) || !Desktop.ShowFolder(folder))
            tell("system_data_no", null);
    }

    public void onChangeFolder() => GameUIHelper.getInstance().openGameWindow<UIWindow>(new UIFolderWindowData
    {
        resourceId = eResource.UIFolderWindow,
        isInactiveCurrent = false,
        folder = FolderSavedGames.folderOfPlayer,
        cbReturn = folder =>
        {
            if (!FolderSavedGames.choose(folder))
                tell("cloud_folder_error", null);
            else if (this.IsAlive())
            {
                createCloud();
                setSavedTime(null);
            }
        },
    });

    private void createCloud()
    {
        m_folder.Text = UIFolderWindow.shorten(FolderSavedGames.folderOfPlayer);
        m_cloud = SocialCloud.create();
        m_cloud.initialize(GameSettings.instance.app.cloudFileName);
    }

    /// <summary>Shows when the copy was made; without one there is nothing to load.</summary>
    private void setSavedTime(Action? callback)
    {
        m_hasCopy = false;
        m_loadButton.setInteractable(false);
        if (!m_cloud!.isLoggedIn())
        {
            m_savedDate.Text = StringHelper.get("system_data_no");
            callback?.Invoke();
            return;
        }

        setActiveBlock(true);
        m_cloud.getSavedDataTime(time =>
        {
            if (!this.IsAlive())
                return;

            setActiveBlock(false);
            bool isThere = !string.IsNullOrEmpty(time);
            m_hasCopy = isThere;
            m_savedDate.Text = isThere ? StringHelper.get("common_last_saved_data", time) : StringHelper.get("system_data_no");
            m_loadButton.setInteractable(isThere);
            callback?.Invoke();
        });
    }

    private void onSaveOrLoad(Action action)
    {
        if (m_cloud!.isLoggedIn())
        {
            action();
            return;
        }

        setActiveBlock(true);
        m_cloud.login((isSuccess, _) =>
        {
            if (!this.IsAlive())
                return;

            setActiveBlock(false);
            if (isSuccess)
                action();
        });
    }

    private void save() => m_cloud!.isFromElsewhere(isFromElsewhere =>
    {
        if (this.IsAlive())
            save(isFromElsewhere ? "cloud_other_copy" : m_hasCopy ? "system_data_save" : "system_data_save_first");
    });

    private void save(string question) => ask(question, () =>
    {
        setActiveBlock(true);
        m_cloud!.save(result =>
        {
            if (!this.IsAlive())
                return;

            setActiveBlock(false);
            if (result == SocialCloud.eResult.SUCCESS)
                setSavedTime(() => tell("system_data_save_ok", onClose));
            else
                tell("system_data_save_error", null);
        });
    });

    private void load() => ask("system_data_load", () =>
    {
        setActiveBlock(true);
        m_cloud!.load(result =>
        {
            if (this.IsAlive())
                setActiveBlock(false);
            if (result != SocialCloud.eResult.SUCCESS)
            {
                tell("system_data_load_error", null);
                return;
            }

            // What is on the screen belongs to the farm that was replaced, even if this window is gone.
            CoolTimeListener.IS_STOP = true;
            signInAgain();
            // A race that goes on, as those of leagues do, would close the box and be settled on the new farm.
            tell("system_data_load_ok", onRestartWindow)?.setPause(true);
        });
    });

    /// <summary>The farm may be that of a player with another name and other points.</summary>
    private static void signInAgain()
    {
        PlayFabHelper.Instance.forgetInventory();
        SocialHelper.instance.login(eSocialMedia.Google, isDownloadProfile: true, static (isSuccess, _) =>
        {
            if (isSuccess)
                GameServer.getInstance().requestLeagueLogin();
        });
    }

    private static void onRestartWindow()
    {
        // Timers of the farm that was replaced would end in the new one.
        GameCoolTimeHelper.getInstance().initialize();
        CoolTimeListener.IS_STOP = false;
        GameUIHelper.getInstance().openGameWindow<UIWindow>(eResource.UIRestartWindow);
    }

    private void ask(string bodyCode, Action okCallback) => GameUIHelper.getInstance().openOkCancelMsgBox(
        StringHelper.get(Title), StringHelper.get(bodyCode), eResource.UIMsgBoxCommon, () =>
        {
            if (this.IsAlive())
                okCallback();
        }, null);

    private static UIMsgBox? tell(string bodyCode, Action? okCallback) => GameUIHelper.getInstance().openCenterMsgBox(
        StringHelper.get(Title), StringHelper.get(bodyCode), eResource.UIMsgBoxCommon, okCallback);
}
