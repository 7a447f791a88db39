namespace MurvexHelper;

/// <summary>The languages of the texts, in the order of their columns in the string table.</summary>
public enum eLanguage
{
    Kr,
    En,
    Jp,
    Cn,
    Tw,
    Vn,
    Th,
    Ru,
    Id,
    Es,
    Pt,
    De,
    Tr,
    Hi,
    Fr,
    My,
    It,
}
