namespace Game.Battle;

/// <summary>
/// Heals the hero at every so many normal hits, up to a limit in each wave. All amounts are shares of his maximum health.
/// </summary>
public sealed class LifeSteal
{
    /// <summary>Less than this is neither healed nor left of the limit: sums of shares never reach it exactly.</summary>
    private const double Least = 0.001;

    private int hits;
    private double healed;
    private bool toldOfLimit;

    public void BeginWave() => (healed, toldOfLimit) = (0, false);

    /// <returns>Whether this hit has healed him.</returns>
    public bool Count(Hero hero, UnitHurtParameters hit, int everyHits, double share, double limit)
    {
        if (!hit.normal || !hit.normalSource || ++hits < everyHits)
            return false;

        hits = 0;
        var left = limit - healed;
        if (left <= Least)
        {
            if (!toldOfLimit)
                hero.damageTextObject.addText(LocalizedUtils.StringForKey("本关吸血已达上限"), DamageTextType.heal, isNews: true);
            toldOfLimit = true;
            return false;
        }

        var missing = 1 - hero.healthIns.healthObj.floatProgress;
        var gain = Math.Min(Math.Min(share * (1 + hero.xixueRate), missing), left);
        if (gain <= Least)
            return false;

        healed += gain;
        hero.cure(hero.healthIns.maxHealth * gain);
        return true;
    }
}
