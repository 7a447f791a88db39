namespace Fernhoof.Base;

/// <summary>Which bonuses raise which ability.</summary>
public static class AbilityBonus
{
    private static readonly (eTraining ability, eBuff status, eBuff potential)[] s_bonuses =
    [
        (eTraining.Speed, eBuff.StatusSpeed, eBuff.PotentialSpeed),
        (eTraining.Accel, eBuff.StatusAccel, eBuff.PotentialAccel),
        (eTraining.Gallop, eBuff.StatusGallop, eBuff.PotentialGallop),
        (eTraining.Endurance, eBuff.StatusEndurance, eBuff.PotentialEndurance),
        (eTraining.Balance, eBuff.StatusConner, eBuff.PotentialConner),
    ];

    extension(eTraining ability)
    {
        /// <summary>What gear, snacks and collections give, as a share of the ability.</summary>
        public eBuff statusBuff => Array.Find(s_bonuses, bonus => bonus.ability == ability).status;

        /// <summary>What an open potential slot gives, as points.</summary>
        public eBuff potentialBuff => Array.Find(s_bonuses, bonus => bonus.ability == ability).potential;
    }

    /// <summary>The ability that a potential slot with this bonus adds points to; null when it gives something else.</summary>
    public static eTraining? findByPotential(eBuff buff) =>
        Array.Find(s_bonuses, bonus => bonus.potential == buff) is { ability: not eTraining.None } found ? found.ability : null;
}
