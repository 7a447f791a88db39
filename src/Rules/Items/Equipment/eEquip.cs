namespace Fernhoof.Items;

/// <summary>Child types of horse gear.</summary>
public enum eEquip
{
    None = 0,
    Head = 1,
    Saddle = 2,
    Knee = 3,
    Shoes = 4,
}
