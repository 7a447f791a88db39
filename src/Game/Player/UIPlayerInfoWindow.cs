/*
 * Fills the window from two sources: setUserName takes name, picture and flag from PlayFabHelper,
 * and refresh takes level and experience from the server and the rest from tables. Opening runs
 * both. Messages of an upgrade or a level-up run refresh again, while a change of name has to come
 * through setUserName.
 */
using Fernhoof.Client;
using Fernhoof.Horses;
using Fernhoof.Missions;
using Fernhoof.Online;
using Fernhoof.Widgets;

namespace Fernhoof.Player;

/// <summary>Who the player is on the farm, and how its houses stand.</summary>
public partial class UIPlayerInfoWindow : UIGameWindow, IUserNameView
{
    private Image m_imgAvatar = null!;

    /// <summary>The country that the player's boards place him in.</summary>
    private Image m_imgFlag = null!;

    private Label m_playerLevel = null!;
    private Label m_playerName = null!;
    private Label m_playerHorseCount = null!;
    private UIGauge m_exp = null!;
    private UIPlayerInfoScrollView m_scrollView = null!;

    /// <summary>Who has not signed in has no name to change.</summary>
    private SceneObject m_rename = null!;

    /// <summary>Nor a picture.</summary>
    private SceneObject m_changePicture = null!;

    private Button m_picture = null!;

    public override void initialize(UIWidgetData data)
    {
        base.initialize(data);
        setUserName();
        refresh();
    }

    public override void recvMessage(object message, object? data) => advanceMessage(message, data);

    public override void refresh()
    {
        base.refresh();
        // A failed request leaves level, houses and experience as they were.
        if (GameServer.getInstance().request<S2C_GetUserLevel>(new C2S_GetUserLevel()) is not { isSuccess: true } s2c)
            return;

        LevelExp user = s2c.nowUserLevel;
        m_playerLevel.Text = StringHelper.levelToStr(user.level);
        // Done before the table row is looked up, so the houses are shown even when that row is
        // missing.
        m_scrollView.initialize(new UIPlayerInfoScrollView.Data { userLevel = user.level });
        if (GameTableHelper.instance.getRow<PlayerRow>(eTable.PlayerTable, user.level) is not { } row)
            return;

        m_playerHorseCount.Text = StringHelper.get("system_farmhorse_num", row.horseNumber);
        // Experience above the need is cut to it: 150 of 120 shows as 120 of 120. With no need
        // above zero there is nothing left to fill, and the bar is shown full.
        if (UserLevelRules.findNeed(user.level) is > 0 and var need)
            m_exp.setValue(Math.Min(user.exp, need), need);
        else
            m_exp.showFull(StringHelper.get(eString.Max));
    }

    public void setUserName()
    {
        // An empty name means a guest, who gets a common text and no rename button.
        string name = PlayFabHelper.Instance.FacebookUserName;
        m_playerName.Text = name.Length > 0 ? name : StringHelper.get("common_guest");
        m_rename.SetActive(name.Length > 0);
        m_picture.Enabled = PlayFabHelper.Instance.IsLoggedOnPlayFab;
        m_changePicture.SetActive(m_picture.Enabled);
        setUserFlag();
        PlayFabHelper.Instance.getMyAvatar(picture =>
        {
            // The picture can arrive after the window has closed; without one the old picture
            // stays.
            if (picture is not null && this.IsAlive())
                m_imgAvatar.Sprite = picture;
        });
    }

    public void onRename() => GameUIHelper.getInstance().openHorseNamingWindow(
        "", PlayFabHelper.Instance.FacebookUserName, static name => PlayFabHelper.Instance.setPlayerName(name));

    public void onChangeProfile() => GameUIHelper.getInstance().openGameWindow<UIWindow>(new UIGameWindowData
    {
        resourceId = eResource.UIUserProfileWindow,
        isInactiveCurrent = false,
    });

    protected override void messageUpgrade(object? data) => refresh();

    protected override void messageUserLevelUp(object? data) => refresh();

    private void setUserFlag()
    {
        string country = PlayFabHelper.Instance.myLocation.ToLowerInvariant();
        // Sprites are looked up by lower-case name, so DE becomes de; a country without a sprite
        // hides the flag.
        bool isKnown = Sprites.Exists(country);
        m_imgFlag.Owner.SetActive(isKnown);
        if (isKnown)
            m_imgFlag.Sprite = GameResourceHelper.getInstance().getSpriteInAtlas(country);
    }
}
