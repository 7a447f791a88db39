using Fernhoof.Widgets;

namespace Fernhoof.Season;

/// <summary>What rises with the points of the season pass.</summary>
public static class SeasonPassEffect
{
    extension(GameResourceHelper resources)
    {
        /// <summary>Sparks over a label of the season pass, for a moment.</summary>
        public void loadSeasonPassUpEffect(SceneObject parent)
        {
            if (resources.instantateUI<SeasonPassSparks>((int)eResource.Eff_SeasonPassUp) is not { } effect)
                return;

            UIHelper.setParent(parent, effect, SetParentOption.notFullAndReset());
            effect.Owner.Destroy(SeasonPassSparks.Seconds);
        }
    }
}
