/*
 * Carries the mare's id, the kinds and grades of both parents and the end of the wait, from which
 * the mating window fills itself.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Unused;

public class UIMatingResultWindowData : UIGameWindowData
{
    /// <summary>The mare.</summary>
    public string myHorseUuid = "";

    public int myHorseKindId;
    public int studHorseKindId;
    public eHorseGrade myHorseGrade;
    public eHorseGrade studHorseGrade;

    /// <summary>When the foal is due.</summary>
    public long coolTime;
}
