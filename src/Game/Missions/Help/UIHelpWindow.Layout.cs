/*
 * Builds the object tree of the help window in code: the topic pages, a title ribbon, a
 * description and the arrows that turn the pages. The page method wraps a picture in a group,
 * attaches the page component to it and sets its string codes. The builders of the pages with
 * choices also fill the lists that those pages later walk to colour the chosen one. Title and
 * description start empty and are written when a page is selected.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Missions;

public partial class UIHelpWindow
{
    // The pages, in the order of ePage.
    [Template("UI/Prefab/UIHelpWindow")]
    [Layer(eUIPos.Top)]
    private static SceneObject build()
    {
        var window = new UIHelpWindow();
        // The pages come before the window tree because the Ground box below takes in their Owner
        // objects, which they have only once the page method has attached them.
        window.m_pages.AddRange([
            page("Track", new UIHelpWindowTrack(), "help_track", cards(["Icon_track_grass", "Icon_track_sand", "Icon_track_road"], ["horse_track_01", "horse_track_02", "horse_track_03"])),
            positions(),
            page("Quality", new UIHelpWindowPage(), "help_quality", Ui.row("Badges", RectTransform.Fill(), 14f, Anchor.Center,
                Enumerable.Range(1, 5).Select(static i => (SceneObject)Ui.icon($"Quality{i}", new RectTransform { SizeDelta = new(92f) }, $"Icon_Quality_0{i}")))),
            stats(),
            page("Mating", new UIHelpWindowPage(), "help_mating", Ui.row("Family", RectTransform.Fill(), 22f, Anchor.Center,
                sign("IconFeMale"), sign("icon_event_heart", 72f), sign("IconMale"), sign("mark_next", 48f), sign("icon_foal_barn"))),
            horseshoes()]);
        SceneObject tree = Ui.window("UIHelpWindow", 760f, 560f, "", window.onClose,
        [
            Ui.ribbon("Ribbon", RectTransform.At(Anchor.Top, 0f, 30f, 460f, 70f), "", out window.m_title),
            Ui.box("Ground", RectTransform.TopBar(236f, 92f, 92f, 58f), Theme.Hollow, window.m_pages.Select(static page => page.Owner)),
            Ui.iconButton("Previous", RectTransform.At(Anchor.TopLeft, 20f, -146f, 60f, 60f), "mark_back", window.onPevPage, eButtonLook.Calm),
            Ui.iconButton("Next", RectTransform.At(Anchor.TopRight, -20f, -146f, 60f, 60f), "mark_next", window.onNextPage, eButtonLook.Calm),
            window.m_description = Ui.paragraph("Description", RectTransform.Fill(56f, 312f, 56f, 36f), "", 25f, align: Anchor.Center),
        ]);
        // The lesson step is attached to this panel later, so the tree has to contain an object of
        // that name.
        window.m_popUp = tree.Find("Panel")!;
        return Ui.asWindow(window, tree);
    }

    /// <summary>
    /// Returns the page as its own type, so that a caller can keep using its special fields. The
    /// code gives both texts: "help_track" is the description and "help_track_title" the title.
    /// </summary>
    private static T page<T>(string name, T page, string code, SceneObject picture)
        where T : UIHelpWindowPage
    {
        page.m_titleStringCode = $"{code}_title";
        page.m_descriptionStringCode = code;
        Ui.group(name, RectTransform.Fill(14f, 14f, 14f, 14f), picture).Add(page);
        return page;
    }

    /// <summary>
    /// Captions are matched to icons by index, so there must be at least as many captions as icons.
    /// Their text is looked up while the window is built, not when the page is selected.
    /// </summary>
    private static SceneObject cards(string[] icons, string[] captions) => Ui.row("Cards", RectTransform.Fill(), 16f, Anchor.Center,
        icons.Select((icon, i) => (SceneObject)card(icon, StringHelper.get(captions[i]), 164f)));

    private static Box card(string icon, string caption, float width) => Ui.box(icon, new RectTransform { SizeDelta = new(width, 176f) }, Theme.Row,
        Ui.icon("Icon", RectTransform.At(Anchor.Top, 0f, -14f, 96f, 96f), icon),
        Ui.label("Caption", RectTransform.BottomBar(44f, 8f, 8f, 8f), caption, 21f));

    private static SceneObject sign(string icon, float size = 96f)
    {
        Image sign = Ui.icon(icon, new RectTransform { SizeDelta = new(size) }, icon);
        // Only the pictures with this prefix are tinted: "mark_next" takes the calm colour, while
        // "IconMale" keeps its own. The comparison is case-sensitive.
        if (icon.StartsWith("mark_", StringComparison.Ordinal))
            sign.Color = Theme.Calm;
        return sign;
    }

    /// <summary>
    /// Builds the four choices and records each in the page. The horse's horizontal offset falls by
    /// 16 a step: 24, 8, -8 and -24 for numbers 1 to 4.
    /// </summary>
    private static UIHelpWindowPreference positions()
    {
        var page = new UIHelpWindowPreference();
        // Select is lazy, so the lambda runs, and m_positions is filled, only while the row goes
        // through its children. Going through them twice would record each choice twice.
        SceneObject choices = Ui.row("Positions", RectTransform.Fill(), 12f, Anchor.Center, Enumerable.Range(1, 4).Select(number =>
        {
            // The horse stands where it likes to be in the field, the leaders at the right.
            float place = 24f - ((number - 1) * 16f);
            Box horse = Ui.box("HorseGround", RectTransform.TopBar(78f, 6f, 6f, 6f), Theme.Plain with { Radius = 12f });
            // The ground lies inside the choice and must not catch the touch that is meant for it.
            horse.IsTarget = false;
            Box choice = Ui.box($"Position{number}", new RectTransform { SizeDelta = new(126f, 150f) }, Theme.Row,
                horse,
                Ui.icon("Horse", RectTransform.At(Anchor.Top, place, -14f, 62f, 62f), "icon_horse_bay"),
                Ui.box("Track", RectTransform.TopBar(10f, 14f, 14f, 82f), Theme.bar(Theme.Go)),
                Ui.label("Caption", RectTransform.BottomBar(44f, 6f, 6f, 6f), StringHelper.get($"horse_preference_0{number}"), 20f));
            // The order of adding matters: setPosition finds a choice at its number less one, so
            // position 2 has to be entry 1.
            page.m_positions.Add(new($"help_position_0{number}", choice, horse));
            // Each handler keeps the number of its own lambda call, so the choices don't share
            // one.
            Ui.pressable(choice, () => page.onClick(number));
            return (SceneObject)choice;
        }));
        // The class name is needed because the local variable page hides the method.
        return UIHelpWindow.page("Preference", page, "help_preference", choices);
    }

    private static UIHelpWindowStat stats()
    {
        // Icon and name stay blank here; setStat fills them when the page is selected, and again
        // at each choice.
        var page = new UIHelpWindowStat
        {
            m_stageIcon = Ui.icon("Stage", RectTransform.At(Anchor.TopLeft, 130f, 0f, 84f, 84f), null),
            m_statName = Ui.label("Name", RectTransform.At(Anchor.TopLeft, 230f, -14f, 280f, 56f), "", 34f, Theme.Ink, Anchor.Left, FontWeight.Black),
        };
        SceneObject choices = Ui.row("Stats", RectTransform.BottomBar(108f), 12f, Anchor.Center, Enumerable.Range(1, 5).Select(number =>
        {
            // The member's name becomes part of the picture's name, as in "Stat_Speed", so
            // renaming a member of eTraining also changes which picture is asked for.
            var stat = (eTraining)number;
            Box choice = Ui.box(stat.ToString(), new RectTransform { SizeDelta = new(96f) }, Theme.Row, Ui.icon("Icon", RectTransform.Fill(14f, 14f, 14f, 14f), $"Stat_{stat}"));
            // As with the positions, setStat looks for a stat at its number less one, so these
            // must be added in rising order.
            page.m_statTypes.Add(new($"help_stat_0{number}", choice));
            Ui.pressable(choice, () => page.onClick(number));
            return (SceneObject)choice;
        }));
        return UIHelpWindow.page("Stat", page, "help_stat", Ui.group("Picture", RectTransform.Fill(), page.m_stageIcon, page.m_statName, choices));
    }

    private static UIHelpWindowHorseShoe horseshoes()
    {
        // The label is handed to the page empty; its initialize writes the effect.
        var page = new UIHelpWindowHorseShoe { m_stat = Ui.label("Effect", RectTransform.BottomBar(50f), "", 32f, Theme.Go, Anchor.Center, FontWeight.Black) };
        return UIHelpWindow.page("Horseshoe", page, "help_horseshoe", Ui.group("Picture", RectTransform.Fill(),
            Ui.icon("Icon", RectTransform.At(Anchor.Top, 0f, 0f, 148f, 148f), "horseshoe"), page.m_stat));
    }
}
