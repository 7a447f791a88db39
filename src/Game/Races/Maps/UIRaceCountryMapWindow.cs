using System.Collections;
using System.Globalization;
using Fernhoof.Client;
using Fernhoof.Farm;
using Fernhoof.Widgets;

namespace Fernhoof.Races;

/// <summary>The way through the countries, race by race. Here the player chooses the next one.</summary>
public partial class UIRaceCountryMapWindow : UIGameWindow
{
    private const int FirstCountry = 1;
    private const int LastCountry = 15;
    private const float GiftDelay = 0.6f;

    private UIRaceCountryProfile m_countryProfile = null!;
    private UIRaceCountryMapScrollView m_countryView = null!;
    private Label m_name = null!;
    private Label m_count = null!;
    private Image m_flag = null!;
    private Button m_previous = null!;
    private Button m_next = null!;

    /// <summary>On the way back: a gift waits there.</summary>
    private SceneObject m_giftMark = null!;

    private int m_eCountry = FirstCountry;
    private int m_highestOpenRaceId;

    /// <summary>The race that is shown.</summary>
    private int m_raceId;

    private bool m_isShown;

    /// <summary>The page of the race that is shown.</summary>
    private UIRaceCountryMap? m_curCountry;

    private static GameTableHelper tables => GameTableHelper.instance;

    public override void initialize(UIWidgetData data)
    {
        base.initialize(data);
        if (data is not UIRaceCountryMapWindowData map)
            return;

        m_messageUI.AddTransition(eMessageUI.RefreshCurrency, _ => m_countryProfile.refresh());
        m_countryProfile.cbReturnCountry = setContryData;
        setCountryAll();
        setContryData(map.eContinent, map.eCountrySelect, map.raceId);
        if (map.isAutoEntrance)
            StartRoutine(setAutoEntrance(map.raceId));
        else
            StartRoutine(coBringGift());
    }

    public override void refresh()
    {
        base.refresh();
        m_countryProfile.refresh();
        // A race that was entered at once lay over the map before it had turned to the country.
        m_countryView.selectCountry(m_raceId, isImmediately: true);
    }

    /// <summary>The player may have made room for the horse that he has won.</summary>
    public override void resume(UIWindowData data)
    {
        base.resume(data);
        if (!isClosing && ItemHelper.instance.checkHorseHouseAvailable() && m_countryView.findGiftsBefore(m_eCountry).Exists(static gift => gift.givesHorse))
            StartRoutine(coBringGift());
    }

    /// <summary>The way back to earlier countries is marked while one of their gifts waits.</summary>
    public void markGifts() => m_giftMark.SetActive(m_countryView.findGiftsBefore(m_eCountry).Count > 0);

    public void OnNext() => turn(1);

    public void OnPrev() => turn(-1);

    /// <summary>The map of all continents takes the place of this one.</summary>
    public void onWorld()
    {
        onClose();
        GameUIHelper.getInstance().openGameWindow<UIWindow>(new UIRaceWorldMapWindowData
        {
            resourceId = eResource.UIRaceWorldMapWindow,
            backRaceId = m_raceId,
        });
    }

    public void onTournaments() => GameUIHelper.getInstance().openGameWindow<UIWindow>(new UIGameWindowData
    {
        resourceId = eResource.UIRaceTournamentWindow,
        isInactiveCurrent = false,
    });

    /// <summary>Back to the farm's own view, wherever the map was opened.</summary>
    public void clickLobbyGo() => GameServer.getInstance().requestGetPlayFarmAndLoadFarmScene();

    public override void back() => clickLobbyGo();

    public override void recvMessage(object message, object? data) => advanceMessage(message, data);

    /// <summary>A race was run, or its gift taken.</summary>
    protected override void messageRefresh(object? data)
    {
        // A race that has just opened comes first. Else the player's choice stays, whatever was changed meanwhile.
        int before = m_highestOpenRaceId;
        setCountryAll();
        setCountryInfo(eItemEvent.None, m_highestOpenRaceId == before ? m_raceId : m_highestOpenRaceId);
    }

    /// <summary>Shows a race; without one, the furthest open one of the country, or else of the continent.</summary>
    private void setContryData(eContinental eContinent, int eCountrySelect, int raceId)
    {
        if (tables.getTable<TournamentTable>(eTable.Tournament).findAll((int)eContinent) is not { } countries)
            return;

        if (raceId > 0 && tables.getRow<RaceRow>(eTable.Race, raceId) is { } race)
            m_eCountry = race.tournamentId;
        else if (eCountrySelect > 0)
            m_eCountry = eCountrySelect;
        else
            m_eCountry = Math.Max(FirstCountry, GameHelper.findHighestOpenCountry(countries));
        m_eCountry = Math.Clamp(m_eCountry, FirstCountry, LastCountry);
        setCountryInfo(eItemEvent.None, raceId);
    }

    private void setCountryAll()
    {
        m_highestOpenRaceId = GameHelper.findHighestOpenRace(eRaceMode.Normal, useDefault: true);
        m_countryView.initialize(new UIRaceCountryMapScrollView.Data { country = describe(m_highestOpenRaceId), cbReturnCountryEvent = OnChange });
    }

    private UIRaceCountryMapData describe(int chosenRaceId) => new()
    {
        hightestGradeRaceId = chosenRaceId,
        hightestOpenRaceId = m_highestOpenRaceId,
        cbReturnItemEvent = setCountryInfo,
    };

    /// <summary>All ways to a race lead here: markers, arrows, pages, and races just run.</summary>
    private void setCountryInfo(eItemEvent itemEvent, object? race)
    {
        int raceId = race is int chosen and > 0 ? chosen : GameHelper.findHighestOpenRace(m_eCountry, eRaceMode.Normal, useDefault: true);
        if (tables.getRow<RaceRow>(eTable.Race, raceId) is not { } row || tables.getRow<TournamentRow>(eTable.Tournament, row.tournamentId) is not { } country)
            return;

        (m_eCountry, m_raceId) = (row.tournamentId, raceId);
        m_curCountry = m_countryView.findItem(raceId);
        m_curCountry?.initCountryNew(describe(raceId));
        m_name.Text = StringHelper.get(country.nameId);
        m_flag.Sprite = GameResourceHelper.getInstance().getSprite(country.iconId);
        m_count.Text = string.Create(CultureInfo.InvariantCulture, $"{m_eCountry - FirstCountry + 1}/{LastCountry - FirstCountry + 1}");
        Ui.setEnabled(m_previous, m_eCountry > FirstCountry);
        markGifts();
        Ui.setEnabled(m_next, m_eCountry < LastCountry);
        m_countryProfile.setCurrentRace(raceId);
        m_countryView.selectCountry(raceId, isImmediately: !m_isShown);
        m_isShown = true;
    }

    private void OnChange(int pageIndex)
    {
        m_eCountry = pageIndex + FirstCountry;
        setCountryInfo(eItemEvent.None, 0);
    }

    private void turn(int step)
    {
        if (m_eCountry + step is < FirstCountry or > LastCountry)
            return;

        m_eCountry += step;
        setCountryInfo(eItemEvent.None, 0);
    }

    /// <summary>What was not taken lies some pages back, where nobody turns to who goes on: each time one gift comes along.</summary>
    private IEnumerator coBringGift()
    {
        yield return Wait.RealSeconds(GiftDelay);
        // Whoever is on the way out would not see what it is, and a chest must be opened at once.
        if (isClosing || UISceneLoader.IsLoading)
            yield break;

        List<UIRaceCountryItem> gifts = m_countryView.findGiftsBefore(m_eCountry);
        bool hasStall = ItemHelper.instance.checkHorseHouseAvailable();
        if (gifts.Find(gift => hasStall || !gift.givesHorse) is { } gift)
            gift.onClickReward();
        else if (gifts.Count > 0 && FarmHorseController.getInstance().raceRecord?.IsPlay(m_raceId) is not true)
            gifts[0].onClickReward();    // Asks for a stall, but not before each race.
    }

    private static IEnumerator setAutoEntrance(int raceId)
    {
        yield return null;
        FarmHorseController.getInstance().requestRaceEnter(raceId, eRaceMode.Normal, eLeague.League1);
    }
}
