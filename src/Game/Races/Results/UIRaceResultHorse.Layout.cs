/*
 * Builds the row of one runner in two forms from a shared layout. The normal row has its gold at
 * the right; the spin row hides it and gives the room to name and time. Cap and user group lie in
 * the same place, and the race mode decides later which is seen.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Races;

public partial class UIRaceResultHorse
{
    // Eight rows fit on the board, none of them cut.
    private const float Height = 44f;

    [Template("UI/Prefab/UIRaceResultHorse")]
    private static SceneObject buildNormal() => build("UIRaceResultHorse", isSpin: false);

    [Template("UI/Prefab/UIRaceSpinResultHorse")]
    private static SceneObject buildSpin() => build("UIRaceSpinResultHorse", isSpin: true);

    private static SceneObject build(string name, bool isSpin)
    {
        // Without the gold, the time moves right by 98, from -114 to -16, and the name gains the
        // same 98, as its inset falls from 218 to 120.
        var row = new UIRaceResultHorse
        {
            m_ranking = Ui.label("Ranking", RectTransform.At(Anchor.Left, 10f, 0f, 58f, 40f), "", 23f, Theme.Ink, weight: FontWeight.Black),
            m_horseName = Ui.label("Name", RectTransform.Fill(128f, 2f, isSpin ? 120f : 218f, 2f), "", 20f, Theme.Ink, Anchor.Left),
            m_raceTime = Ui.label("Time", RectTransform.At(Anchor.Right, isSpin ? -16f : -114f, 0f, 98f, 36f), "", 18f, Theme.InkSoft, Anchor.Right),
            m_iconCap = Ui.icon("Cap", RectTransform.Fill(), null),
            m_horseNumber = Ui.bold("Number", RectTransform.At(Anchor.BottomRight, 4f, -4f, 26f, 22f), "", 16f),
            m_reward = Ui.label("Reward", RectTransform.At(Anchor.Right, -12f, 0f, 66f, 36f), "", 19f, Theme.Ink, Anchor.Right, FontWeight.Black),
            m_iconCurrency = Ui.icon("Currency", RectTransform.At(Anchor.Right, -78f, 0f, 30f, 30f), "Gold"),
            m_myIcon = Ui.box("Mine", RectTransform.Fill(), Theme.RowChosen),
            m_iconAvartar = Ui.icon("Avatar", RectTransform.At(Anchor.Left, 0f, 0f, 34f, 34f), null),
            m_iconCountry = Ui.icon("Country", RectTransform.At(Anchor.Right, 4f, -6f, 20f, 20f), null),
        };
        // Names are shown as written, not read as markup.
        row.m_horseName.HasMarkup = false;
        row.m_cap = Ui.group("CapGroup", RectTransform.At(Anchor.Left, 74f, 0f, 38f, 38f), row.m_iconCap, row.m_horseNumber);
        row.m_user = Ui.group("User", RectTransform.At(Anchor.Left, 72f, 0f, 46f, 38f), row.m_iconAvartar, row.m_iconCountry);
        // A new row starts with the cap; setUser swaps the two groups for a league race.
        row.m_user.SetActive(false);
        // The gold is hidden and not left out, so that the code that fills a row can write to
        // these fields in both forms without a null check.
        row.m_reward.Owner.SetActive(!isSpin);
        row.m_iconCurrency.Owner.SetActive(!isSpin);
        Box face = Ui.box(name, RectTransform.TopBar(Height), Theme.Row with { Radius = 14f },
            row.m_myIcon, row.m_ranking, row.m_cap, row.m_user, row.m_horseName, row.m_raceTime, row.m_iconCurrency, row.m_reward);
        face.Owner.Add(row);
        return face;
    }
}
