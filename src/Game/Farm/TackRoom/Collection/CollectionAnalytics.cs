/*
 * Adds to FirebaseAnalytics a call that logs one claimed step of a collection, with its grade and
 * level in invariant format.
 */
using System.Globalization;
using Fernhoof.Items;
using Fernhoof.Services;

namespace Fernhoof.Farm;

/// <summary>What the collections tell of themselves.</summary>
public static class CollectionAnalytics
{
    extension(FirebaseAnalytics)
    {
        public static void logItemCollectionEvent(eCollectionCategory category, int itemGrade, int level)
        {
            if (category == eCollectionCategory.None)
                return;
            // Letters count up from Head, so Head gives A and the enum value after it B.
            char letter = (char)('A' + (int)category - (int)eCollectionCategory.Head);
            FirebaseAnalytics.logEvent(nameof(eAnalystics.Collection_Category), $"{nameof(eAnalystics.Collection_Category)}_{letter}",
                string.Create(CultureInfo.InvariantCulture, $"{letter}_Grade_{itemGrade}_Level_{level}"));
        }
    }
}
