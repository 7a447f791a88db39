namespace Fernhoof.Farm;

/// <summary>Every state of a horse that no topic has a rule for: it takes no time and costs nothing.</summary>
public class OtherHorseCoolTime : HorseCoolTime
{
    protected override bool isFor(LocalBaseItem item, eItemEvent itemEvent) => item.parentsType == (int)eItem.Horse;
}
