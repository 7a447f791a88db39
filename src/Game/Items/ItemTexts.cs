using System.Globalization;
using Fernhoof.Widgets;

namespace Fernhoof.Items;

/// <summary>How items speak of their bonuses.</summary>
public static class ItemTexts
{
    extension(StringHelper)
    {
        /// <summary>The bonus with its amount; null for one without a name.</summary>
        public static string? get(eBuff buff, float value)
        {
            int nameId = GameTableHelper.instance.getTable<BuffTable>(eTable.Buff).getNameId(buff);
            return nameId == 0 ? null : StringHelper.get(nameId, value.ToString("N0", CultureInfo.CurrentCulture));
        }
    }
}
