namespace Game.Battle;

/// <summary>A strike that stuns the hero instead of hurting him.</summary>
public abstract class FoeBaseStunAttack : FoeBombAttack
{
    /// <summary>Seconds.</summary>
    protected abstract float HeroStunTime { get; }

    public override bool FoeAttackAtkObject_TriggerAttackEvent()
    {
        if (attackTarget is not { } target || !enemy.inAttackRange(target, attackRange / 2))
            return false;

        (target as Hero)?.enterStunState(HeroStunTime);
        return true;
    }
}
