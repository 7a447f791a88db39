/*
 * Builds the options window and hands its widgets to the fields of UIOptionWindow. Widgets that
 * need their own setup are made first, then the tree is put together from eight rows, the button
 * strips, the links and the language grid. Switches and buttons call methods of the window, while
 * the volume sliders write straight to OptionHelper. The helpers row, volume, link and languages
 * hold the shared measures, which depend on the window's size.
 */
using Engine.Audio;
using Fernhoof.Widgets;

namespace Fernhoof.Player;

public partial class UIOptionWindow
{
    /// <summary>
    /// The places below are worked out for this size. The height also decides where the debug
    /// buttons go.
    /// </summary>
    internal static readonly System.Numerics.Vector2 s_size = new(690f, 646f);

    /// <summary>
    /// Distance from the top of one row to the top of the next; the row itself is 5 less, which
    /// leaves the gap.
    /// </summary>
    private const float RowHeight = 56f;

    [Template("UI/Prefab/UIOptionWindow")]
    [Layer(eUIPos.Top)]
    private static SceneObject build()
    {
        // Made before its tree, so that the widgets can be bound to its methods and stored in its
        // fields.
        var window = new UIOptionWindow();
        FaceButton signIn = Ui.button("SignIn", RectTransform.At(Anchor.Right, -16f, 0f, 150f, 48f), "", window.onGpgGameCenter, eButtonLook.Calm);
        window.m_gpgGameCenterText = signIn.text;
        Button cloud = Ui.button("Cloud", RectTransform.At(Anchor.Right, -174f, 0f, 210f, 48f), StringHelper.get("common_game_data"), window.onCloud, eButtonLook.Quiet);
        window.m_cloud = Ui.interactable(cloud);
        // The tabs carry the enum's values as their numbers, so their order on the screen does not
        // decide which quality is meant. The field has to be set before the tree is built, because
        // the Graphics row takes it as a child.
        window.m_graphicQualityTab = Ui.tabs(new UITab(), "Quality", RectTransform.At(Anchor.Right, -12f, 0f, 380f, 48f),
            Ui.tabItem(new UITabItem(), (int)eGraphicQuality.Low, StringHelper.get("option_quality_low"), null, null),
            Ui.tabItem(new UITabItem(), (int)eGraphicQuality.Medium, StringHelper.get("option_quality_medium"), null, null),
            Ui.tabItem(new UITabItem(), (int)eGraphicQuality.High, StringHelper.get("option_quality_high"), null, null));
        FaceButton language = Ui.button("Language", RectTransform.At(Anchor.Right, -12f, 0f, 380f, 48f), "", window.openLanguages, eButtonLook.Quiet);
        window.m_language = language.text;

        // Gives only a size; the surrounding row sets the position. The four widths and three
        // gaps, 190 + 116 + 116 + 158 + 30, fill the strip's 610 exactly, so a wider button needs
        // a narrower neighbour.
        RectTransform place(float wide) => new() { SizeDelta = new(wide, 62f) };
        window.m_farm = Ui.row("Farm", RectTransform.BottomBar(64f, 40f, 40f, 50f), 10f, Anchor.Center,
            Ui.button("Records", place(190f), StringHelper.get("service_achievements"), window.openGpgGameCenterWindow, eButtonLook.Calm),
            window.m_moreGames = Ui.button("MoreGames", place(116f), StringHelper.get("more_games"), window.onMoreGames, eButtonLook.Quiet).Owner,
            window.m_edition = Ui.button("Edition", place(116f), StringHelper.get("edition_title"), window.onEdition, eButtonLook.Quiet).Owner,
            Ui.button("Exit", place(158f), StringHelper.get("label_quit"), window.onExit, eButtonLook.Bad));
        // Takes the same strip as the Farm row, so only one of the two can be shown at a time. Two
        // buttons of 290 leave 30 between them in the 610.
        window.m_race = Ui.group("Race", RectTransform.BottomBar(64f, 40f, 40f, 50f),
            Ui.button("GiveUp", RectTransform.At(Anchor.Left, 0f, 0f, 290f, 62f), StringHelper.get("option_leave_race"), window.onEndRace, eButtonLook.Bad),
            Ui.button("Continue", RectTransform.At(Anchor.Right, 0f, 0f, 290f, 62f), StringHelper.get("option_go_on"), window.onClose));

        SceneObject tree = Ui.asWindow(window, Ui.window("UIOptionWindow", s_size.X, s_size.Y, StringHelper.get("label_settings"), window.onClose,
            row(0, "Music", "mark_music", "label_music", volume(window, AudioGroup.Music), window.m_bgm = Ui.toggle("Toggle", RectTransform.At(Anchor.Right, -20f, 0f, 92f, 46f), window.onBgm)),
            row(1, "Sound", "mark_sound", "label_sound", volume(window, AudioGroup.Effects), window.m_sfx = Ui.toggle("Toggle", RectTransform.At(Anchor.Right, -20f, 0f, 92f, 46f), window.onSfx)),
            row(2, "Announcer", "mark_sound", "label_announcer", volume(window, AudioGroup.Speech)),
            row(3, "RaceCamera", "mark_camera", "option_race_camera", window.m_raceCamera = Ui.toggle("Toggle", RectTransform.At(Anchor.Right, -20f, 0f, 92f, 46f), window.onRaceCamera)),
            row(4, "FullScreen", "mark_search", "option_full_screen", window.m_fullScreen = Ui.toggle("Toggle", RectTransform.At(Anchor.Right, -20f, 0f, 92f, 46f), window.onFullScreen)),
            row(5, "Graphics", "mark_settings", "option_quality", window.m_graphicQualityTab),
            row(6, "Language", "mark_info", "label_language", language),
            window.m_social = row(7, "Account", "mark_home", "option_account", cloud, signIn),
            window.m_farm, window.m_race,
            link("Privacy", -226f, "option_privacy", app.privacyUrl.Length > 0, window.onPrivacy),
            window.m_umpPrivacyOptionsForm = link("Consent", -108f, "option_consent", false, window.onShowUmpPrivacyOptionsForm).Owner,
            link("News", 226f, "option_news", app.facebookUrl.Length > 0, window.onFacebook),
            window.m_version = Ui.label("Version", RectTransform.BottomBar(24f, 40f, 40f, 22f), "", 17f, Theme.InkSoft, Anchor.Center, FontWeight.Medium),
            window.m_languages = languages(window),
            window.m_debug = DebugButtons.build(("Saved data", window.onDebugSaveData), ("Reset consent", window.onDebugResetUmp), ("Breaks", window.onDebugMax))));
        // Finds the label by the names given in row and in the tree; First throws if either is
        // changed in one place only. A row is 690 - 72 = 618 wide, so the tabs start at 618 - 12 -
        // 380 = 226. The usual label ends at 70 + 186 = 256, the narrowed one at 70 + 154 = 224.
        window.m_graphics = tree.Find("Panel")!.GetComponentsInChildren<Label>(true).First(static label => label.Owner is { Name: "Name", Parent.Name: "Graphics" });
        // Its second line must not reach under the tabs.
        window.m_graphics.Rect().SizeDelta = window.m_graphics.Rect().SizeDelta with { X = 154f };
        // Moves the debug buttons down by the window's whole height, 646, and so follows s_size.
        window.m_debug.Rect().AnchoredPosition = new(150f, -s_size.Y);
        window.m_title = tree.Find("Panel")!.Find("Ribbon")!;
        return tree;
    }

    /// <summary>Lies over the rest until one is chosen.</summary>
    private static SceneObject languages(UIOptionWindow window)
    {
        const int columns = 3;
        const float width = 202f, height = 62f, gap = 8f;
        // Fills the grid from left to right, then downwards. Number 4 stands in column 1 of row 1,
        // at x = 10 + 210 = 220 and y = -20 - 78 = -98. Three columns take 3 * 202 + 2 * 8 = 622,
        // which leaves 10 on either side of the 642 wide box.
        return Ui.box("Languages", RectTransform.Fill(24f, 40f, 24f, 44f), Theme.Row, GameLanguage.all.Select((language, i) => (SceneObject)Ui.button(
            language.ToString(), RectTransform.At(Anchor.TopLeft, 10f + (i % columns * (width + gap)), -20f - (i / columns * (height + (2f * gap))), width, height),
            GameLanguage.nameOf(language), () => window.setLanguage(language), eButtonLook.Quiet)));
    }

    private static BaseGameSettings.App app => GameSettings.instance.app;

    /// <summary>Beside the version, for what is seldom needed and not always there.</summary>
    private static Label link(string name, float x, string textCode, bool isShown, Action clicked)
    {
        // The x counts from the middle of the window's lower edge. Privacy at -226 and Consent at
        // -108 are 118 apart, so these 114 wide links leave 4 between them.
        Label text = Ui.label(name, RectTransform.At(Anchor.Bottom, x, 16f, 114f, 32f), StringHelper.get(textCode), 18f, Theme.Calm);
        text.IsTarget = true;
        Ui.pressable(text, clicked);
        // Privacy and News are hidden when the settings hold no address for them. Consent starts
        // hidden, and build keeps its object so that it can be shown later.
        text.Owner.SetActive(isShown);
        return text;
    }

    private static SceneObject volume(UIOptionWindow window, AudioGroup group)
    {
        // Ends at 618 - 130 = 488, short of the switch that starts at 506. The Announcer row has
        // no switch but keeps the same place, so the three sliders line up.
        UISlider slider = Ui.slider("Volume", RectTransform.At(Anchor.Right, -130f, 0f, 262f, 46f), value => OptionHelper.instance.setVolume(group, value));
        // The group's enum value is the index, so m_volumes needs a slot for each group that build
        // passes in.
        window.m_volumes[(int)group] = slider;
        return slider.Owner;
    }

    /// <summary>
    /// Rows count from 0. Number 7 starts at 62 + 7 * 56 = 454 and ends at 505, above the button
    /// strip at 646 - 50 - 64 = 532. A ninth row would end at 561 and run into it, unless the
    /// window grows.
    /// </summary>
    private static Box row(int number, string name, string icon, string textCode, params IEnumerable<SceneObject> children)
    {
        Image mark = Ui.icon("Icon", RectTransform.At(Anchor.Left, 18f, 0f, 38f, 38f), icon);
        mark.Color = Theme.Ink;
        // The label's name, Name, is what build searches for in the Graphics row.
        return Ui.box(name, RectTransform.TopBar(RowHeight - 5f, 36f, 36f, 62f + (number * RowHeight)), Theme.Row,
            [mark, Ui.label("Name", RectTransform.LeftBar(186f, left: 70f), StringHelper.get(textCode), 24f, align: Anchor.Left), .. children]);
    }
}
