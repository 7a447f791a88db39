using Fernhoof.Widgets;

namespace Fernhoof.Horses;

/// <summary>How horses are spoken of.</summary>
public static class HorseTexts
{
    extension(StringHelper)
    {
        public static string getHorseKindName(int kindId)
        {
            if (Logx.isActive)
                Logx.assert(kindId > 0, "Invalid kind id {0}", kindId);
            return GameTableHelper.instance.getRow<HorseKindRow>(eTable.HorseKind, kindId) is { } row ? StringHelper.get(row.nameId) : "";
        }
    }
}
