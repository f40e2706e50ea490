/*
 * A step back sets isEffect, and the next normal hit spends it, so several steps back before one
 * hit still strengthen only that hit.
 */
namespace Game.Battle;

/// <summary>The first normal hit after a step back is stronger.</summary>
public sealed class BookSkill39 : BookSkill
{
    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        Scope.Listen(hero, it => it.heroBackStartEvent += () => isEffect = true);
    }

    public override void calExtraDamageRateByHurtParametersAction(UnitHurtParameters ps)
    {
        if (!isEffect || !IsNormalHit(ps))
            return;

        ps.extraRate += bookData.finalRate;
        isEffect = false;
    }
}
