namespace Fernhoof.Base;

/// <summary>Child types of growth items: what a foal gains from them.</summary>
public enum eGrowth
{
    Grade = 1,
    Track = 2,
    Quality = 3,
}
