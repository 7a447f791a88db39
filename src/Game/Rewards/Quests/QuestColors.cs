using Fernhoof.Widgets;

namespace Fernhoof.Rewards;

/// <summary>The grounds of gifts and missions by their state.</summary>
internal static class QuestColors
{
    internal static readonly Color Complete = Color.Hex(0xB9C3E2);
    internal static readonly Color Active = Theme.Star;
    internal static readonly Color Wait = Color.Hex(0x8FB8F5);
}
