namespace Fernhoof.Base;

/// <summary>How the effect of a building applies.</summary>
public enum eValueType
{
    Constant = 1,
    Percent = 2,
}
