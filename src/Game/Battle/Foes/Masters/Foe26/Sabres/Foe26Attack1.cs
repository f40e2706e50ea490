namespace Game.Battle;

/// <summary>A slam that hurts around the place where the ground bursts, not around the escort chief.</summary>
public sealed class Foe26Attack1 : Foe26BaseSlamAttack
{
    public override bool FoeAttackAtkObject_TriggerAttackEvent() => StrikeIf(target => enemy.inAttackRange(attackVec, target));

    protected override void AimWarning() => warningObject.followVec = attackVec;
}

public sealed class Foe26Attack1Config : FoeAttackConfig;
