namespace Fernhoof.Care;

/// <summary>What a horse event raises.</summary>
public enum eItemEventStatusReward
{
    Exp = 1,
    Condition = 2,
}
