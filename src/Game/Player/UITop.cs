/*
 * Drives the top bar of farm and race. Others push values in through the set methods, or let the
 * bar fetch gold and gems from ItemHelper or the server. Presses go out to windows through
 * GameUIHelper, FarmHorseController or posted messages. Menus sent as eMainMenu run through a
 * small state machine to the same kind of opening methods; OnStart adds its transitions, so
 * setStatusChange has nothing to open before that.
 */
using Fernhoof.Client;
using Fernhoof.Farm;
using Fernhoof.Horses;
using Fernhoof.Missions;
using Fernhoof.Online;
using Fernhoof.Scenes;
using Fernhoof.Widgets;

namespace Fernhoof.Player;

/// <summary>The bar at the top of farm and race: the player's level, the condition of the horse, gold and gems.</summary>
public partial class UITop : Component, ITopBar, IUserNameView
{
    /// <summary>
    /// The text of the button says this amount too; change both together.
    /// </summary>
    private const int CheatExp = 100;

    /// <summary>
    /// Maps a menu to the method that opens it.
    /// </summary>
    private readonly FarmMainFSM m_FarmMainTopFSM = new();

    private UIUserLevelExp m_userLevelExp = null!;
    private UIValue? m_condition;
    private SceneObject m_cheat = null!;
    private Currency m_gold = null!;
    private Currency m_gem = null!;

    /// <summary>Buttons that the farm puts beside the bar; a race hides them.</summary>
    public SceneObject? m_missionButton { get; set; }

    /// <inheritdoc cref="m_missionButton"/>
    public SceneObject? m_quest { get; set; }

    /// <summary>A race has no way to the shop and to missions.</summary>
    public void setRaceSetting()
    {
        bool isRace = WorldScene.instance() is IRaceWorld;
        m_gold.setActive(!isRace);
        m_gem.setActive(!isRace);
        // Null until the farm sets them; a button set later needs another call here to be hidden.
        m_missionButton?.SetActive(!isRace);
        m_quest?.SetActive(!isRace);
    }

    public void setUserName()
    {
        string name = PlayFabHelper.Instance.FacebookUserName;
        m_userLevelExp.setUserName(name.Length > 0 ? name : StringHelper.get("common_guest"));
        setUserAvatar();
    }

    public void setUserAvatar() => m_userLevelExp.setUserAvatar();

    /// <summary>
    /// Takes the counts from ItemHelper, where requestGetCurrency asks the server.
    /// </summary>
    public void setCurrencies()
    {
        setGold(ItemHelper.instance.getCurrencyItemCount(eCurrency.Gold));
        setGem(ItemHelper.instance.getCurrencyItemCount(eCurrency.Gem));
    }

    public void requestGetCurrency()
    {
        // On failure the old numbers stay.
        if (GameServer.getInstance().request<S2C_GetCurrency>(new C2S_GetCurrency()) is not { isSuccess: true } s2c)
            return;

        setGold(s2c.gold);
        setGem(s2c.cash);
    }

    public void setGold(long gold) => m_gold.value.setValue(gold);

    public void setGem(long gem) => m_gem.value.setValue(gem);

    /// <summary>
    /// The cast drops the fraction, so 87.9 shows as 87; without the control the call does nothing.
    /// </summary>
    public void setCondition(float condition) => m_condition?.setValue((long)condition);

    /// <summary>Where the player's horses have no part.</summary>
    public void hideCondition() => m_condition?.Owner.SetActive(false);

    /// <summary>
    /// The need for the next level comes from the rules, not from userLevel.
    /// </summary>
    public void setLevel(LevelExp userLevel) => m_userLevelExp.setImmediately(userLevel, UserLevelRules.findNeed(userLevel.level));

    /// <summary>Opens what a menu stands for, if the bar can.</summary>
    public void setStatusChange(eMainMenu menu) => m_FarmMainTopFSM.Advance(menu);

    public void onButtonSelect(int menu) => setStatusChange((eMainMenu)menu);

    public void onClickGold() => openCurrencyShopWindow();

    public void onClickGem() => openCurrencyShopWindow();

    public void onClickProfile() => GameUIHelper.getInstance().openPlayerInfoWindow();

    public void onQuest() => GameUIHelper.getInstance().openQuestWindow(isQueue: false);

    public void onMission() => GameUIHelper.getInstance().openMissionWindow(0);

    public void onOption() => GameUIHelper.getInstance().openOptionWindow(isHighlightCloud: false);

    public void onShop() => GameUIHelper.getInstance().openShop(eShopCategory.Currency, eItemShopTab.None);

    public void onNotice() => FarmHorseController.instance.openHorseManage(eProfileMode.TrainDone);

    /// <summary>Opens the missions, or tells when there will be new ones.</summary>
    public void onClickMission()
    {
        // If the request fails, the missions open all the same.
        if (GameServer.getInstance().request<S2C_GetMainMission>(new C2S_GetMainMission()) is { isSuccess: true } s2c)
        {
            if (s2c.isAllClear)
            {
                GameMsgHelper.post(new ToastMsg(StringHelper.get("system_mission_nextupdate"), true));
                return;
            }

            // Reached while not all is cleared; an empty list then means that the next missions
            // wait for lockNextLevel.
            if (s2c.mainMissions.Count == 0)
            {
                GameMsgHelper.post(new ToastMsg(StringHelper.get("system_mission_nextlevel", s2c.lockNextLevel), true));
                return;
            }
        }

        onMission();
    }

    /// <summary>For those who build the game.</summary>
    public void cheatExpAdd() => FarmHorseController.instance.requestSetUserLevel(CheatExp);

    /// <summary>
    /// Needs the fields that build has set, as setRaceSetting, setUserName and the last line all
    /// use them.
    /// </summary>
    protected override void OnStart()
    {
        m_FarmMainTopFSM.AddTransition(eMainMenu.Mission, _ => onMission());
        m_FarmMainTopFSM.AddTransition(eMainMenu.Option, _ => onOption());
        m_FarmMainTopFSM.AddTransition(eMainMenu.Store, _ => onShop());
        m_FarmMainTopFSM.AddTransition(eMainMenu.Notice, _ => onNotice());
        setRaceSetting();
        setUserName();
        // cheatExpAdd needs the controller, so the button is hidden where there is none, as well
        // as when Debugx is not active.
        m_cheat.SetActive(Debugx.isActive && !FarmHorseController.isNullInstance());
    }

    /// <summary>
    /// Posts a message instead of opening the shop itself as onShop does.
    /// </summary>
    private static void openCurrencyShopWindow() => GameMsgHelper.post(new GotoShop(eShopCategory.Currency, eItemShopTab.None));

    /// <summary>A counter, and the way to more.</summary>
    private sealed record Currency(UICurrencyValue value, Button button)
    {
        /// <summary>
        /// The counter itself stays in view; just its button goes, so a race still shows gold and
        /// gems.
        /// </summary>
        public void setActive(bool isActive)
        {
            button.Interactable = isActive;
            button.Owner.SetActive(isActive);
        }
    }
}
