using System.Globalization;
using Fernhoof.Horses;
using Fernhoof.Missions;
using Fernhoof.Services;
using Fernhoof.Widgets;

namespace Fernhoof.Start;

/// <summary>Offers earlier states of a farm that would not open, or could not be read.</summary>
public class UIFarmCopies : Component
{
    private const string Path = "UI/Prefab/UIFarmCopies";
    private const int FailedStarts = 2;
    private const int MostRows = 6;
    private const float Width = 820f;
    private const float RowHeight = 62f;

    /// <summary>Of the panel without its rows.</summary>
    private const float Height = 282f;

    private SceneObject m_rows = null!;
    private Label m_stay = null!;
    private Action<bool>? m_done;

    /// <summary>Before anything of the farm is read. Calls back when the player has chosen, at once when there is no reason to ask.</summary>
    public static void offer(int failedStarts, Action done) =>
        open(failedStarts < FailedStarts ? [] : PreferenceStore.Current.FindCopies(), "copies_stay", _ => done());

    /// <summary>There is a copy that holds a whole farm.</summary>
    public static bool isAnyWhole() => findWhole().Any(static copy => describe(copy) is not null);

    /// <summary>Before a new farm takes the place of a lost one. Tells whether the player has gone back to a copy.</summary>
    public static void offerForLostFarm(Action<bool> done) => open(findWhole(), "save_lost_new", done);

    private static IEnumerable<KeptCopy> findWhole() => PreferenceStore.Current.FindCopies().Where(LocalServer.instance.isReadable);

    private static void open(IEnumerable<KeptCopy> kept, string stayCode, Action<bool> done)
    {
        var copies = kept
            .Select(copy => (Copy: copy, Text: describe(copy)))
            .Where(static each => each.Text is not null)
            .Take(MostRows)
            .ToList();
        if (copies.Count == 0)
        {
            done(false);
            return;
        }

        var view = ServiceSheet.open<UIFarmCopies>(Path);
        view.m_done = done;
        view.m_stay.Text = StringHelper.get(stayCode);
        view.Owner.Find("Panel")!.Rect().SizeDelta = new(Width, Height + copies.Count * RowHeight);
        for (int i = 0; i < copies.Count; i++)
            view.addRow(i, copies[i].Copy, copies[i].Text!);
    }

    [Template(Path)]
    private static SceneObject build()
    {
        var view = new UIFarmCopies();
        view.m_rows = Ui.group("Copies", RectTransform.Fill(44f, 150f, 44f, 116f));
        FaceButton stay = Ui.button("Stay", RectTransform.At(Anchor.Bottom, 0f, 28f, 380f, 68f), StringHelper.get("copies_stay"), () => view.leave(false), eButtonLook.Quiet);
        view.m_stay = stay.text;
        var panel = Ui.window("FarmCopies", Width, Height, StringHelper.get("common_information"), close: null,
            Ui.paragraph("Text", RectTransform.TopBar(76f, 48f, 48f, 72f), StringHelper.get("copies_offer"), 24f, align: Anchor.Center),
            view.m_rows,
            stay);
        panel.Add(view);
        return panel;
    }

    /// <summary>When the copy was saved and what is in it; null when that can't be read, or is no farm yet.</summary>
    private static string? describe(KeptCopy copy)
    {
        var user = read<UserDB>(eDB.User);
        var horses = read<HorseDB>(eDB.Horse);
        return user is null || horses is null || horses.getHorseCountCurrent() == 0
            ? null
            : StringHelper.get("copies_content", copy.SavedAt.ToString("g", CultureInfo.CurrentCulture), user.userLevel.level, horses.getHorseCountCurrent());

        T? read<T>(eDB db) where T : LocalDB => JsonHelper.fromJson<T>(copy.GetString(db.ToString(), ""), AESSettings.instance.db);
    }

    private void addRow(int index, KeptCopy copy, string text)
    {
        SceneObject row = Ui.group($"Copy{index}", RectTransform.TopBar(RowHeight, 0f, 0f, index * RowHeight),
            Ui.label("Text", RectTransform.Fill(8f, 0f, 220f, 0f), text, 24f, align: Anchor.Left),
            Ui.button("Take", RectTransform.At(Anchor.Right, 0f, 0f, 200f, 54f), StringHelper.get("copies_take"), () => take(copy)));
        row.SetParent(m_rows, keepWorld: false);
    }

    private void take(KeptCopy copy)
    {
        if (PreferenceStore.Current.Restore(copy))
            leave(true);
        else
            SaveNotices.instance.tellFailure(parent: Owner.Parent);
    }

    private void leave(bool isTaken)
    {
        ServiceSheet.close(this);
        m_done?.Invoke(isTaken);
    }
}
