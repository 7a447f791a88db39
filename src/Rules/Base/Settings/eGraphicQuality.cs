/*
 * Ranks graphic quality upward from 1, so an unset value, 0, matches no member.
 */
namespace MurvexHelper;

public enum eGraphicQuality
{
    Low = 1,
    Medium,
    High,
}
