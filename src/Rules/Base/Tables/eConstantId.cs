namespace Fernhoof.Base;

/// <summary>Row ids of the constant table.</summary>
public enum eConstantId
{
    HorseSelfPlayWaitTime = 1,
}
