/*
 * Lists the pictures of s_pictures and keeps one of them framed. Each item calls the owner's
 * callback and then select, which moves the frame.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Player;

/// <summary>Pictures to choose from. One is chosen.</summary>
public class UIUserProfileScrollView : UIScrollView
{
    private static readonly string[] s_pictures =
        ["avatar_01", "npc_tilly", "npc_juniper", "npc_bram", "npc_mabel", "npc_postman", "npc_mayor", "npc_rival"];

    public override void initialize(BaseData? baseData)
    {
        base.initialize(baseData);
        if (baseData is not Data data)
            return;

        base.Dispose(true);
        foreach (string picture in s_pictures)
            addItem<UIUserProfileScrollItem>(new UIUserProfileScrollItem.Data { profileName = picture, cbSelect = data.cbSelect + select });
        // An unknown name gives -1, raised to 0 for the first picture. Selecting it here also runs
        // the caller's callback, so cbSelect must be ready to be called while the list is still
        // being initialized.
        getItem<UIUserProfileScrollItem>(Math.Max(0, Array.IndexOf(s_pictures, data.profileName)))!.onSelect();
    }

    private void select(string profileName)
    {
        // Item i must hold picture i, so the items are added in the order of s_pictures.
        for (int i = 0; i < itemCount; i++)
            getItem<UIUserProfileScrollItem>(i)!.setEnableSelect(s_pictures[i] == profileName);
    }

    public sealed class Data : BaseData
    {
        /// <summary>Chosen at first; any other name stands for the first picture.</summary>
        public string profileName = "";

        public Action<string> cbSelect = null!;
    }
}
