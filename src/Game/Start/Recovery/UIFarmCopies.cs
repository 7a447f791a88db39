using System.Globalization;
using Fernhoof.Horses;
using Fernhoof.Missions;
using Fernhoof.Services;
using Fernhoof.Widgets;

namespace Fernhoof.Start;

/// <summary>Offers earlier states of a farm that would not open. It is shown before anything of the farm is read.</summary>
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
    private Action? m_done;

    /// <summary>Calls back when the player has chosen, at once when there is no reason to ask.</summary>
    public static void offer(int failedStarts, Action done)
    {
        var copies = failedStarts < FailedStarts ? [] : PreferenceStore.Current.FindCopies()
            .Select(copy => (Copy: copy, Text: describe(copy)))
            .Where(static each => each.Text is not null)
            .Take(MostRows)
            .ToList();
        if (copies.Count == 0)
        {
            done();
            return;
        }

        var view = ServiceSheet.open<UIFarmCopies>(Path);
        view.m_done = done;
        view.Owner.Find("Panel")!.Rect().SizeDelta = new(Width, Height + copies.Count * RowHeight);
        for (int i = 0; i < copies.Count; i++)
            view.addRow(i, copies[i].Copy, copies[i].Text!);
    }

    [Template(Path)]
    private static SceneObject build()
    {
        var view = new UIFarmCopies();
        view.m_rows = Ui.group("Copies", RectTransform.Fill(44f, 150f, 44f, 116f));
        var panel = Ui.window("FarmCopies", Width, Height, StringHelper.get("common_information"), close: null,
            Ui.paragraph("Text", RectTransform.TopBar(76f, 48f, 48f, 72f), StringHelper.get("copies_offer"), 24f, align: Anchor.Center),
            view.m_rows,
            Ui.button("Stay", RectTransform.At(Anchor.Bottom, 0f, 28f, 380f, 68f), StringHelper.get("copies_stay"), view.leave, eButtonLook.Quiet));
        panel.Add(view);
        return panel;
    }

    /// <summary>When the copy was saved and what is in it; null when that can't be read.</summary>
    private static string? describe(KeptCopy copy)
    {
        var user = read<UserDB>(eDB.User);
        var horses = read<HorseDB>(eDB.Horse);
        return user is null || horses is null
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
        // When it can't be stored the player is told so by the usual box, and may try another one.
        if (PreferenceStore.Current.Restore(copy))
            leave();
    }

    private void leave()
    {
        ServiceSheet.close(this);
        m_done?.Invoke();
    }
}
