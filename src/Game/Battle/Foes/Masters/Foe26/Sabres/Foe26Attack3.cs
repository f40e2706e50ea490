namespace Game.Battle;

/// <summary>A slam that hurts ahead of the place where the escort chief lands.</summary>
public sealed class Foe26Attack3 : Foe26BaseSlamAttack
{
    protected override void AimWarning()
    {
        warningObject.followVec = targetVec;
        warningObject.targetVec = targetVec + new Vector2(enemy.direction * attackRange, 0);
    }
}

public sealed class Foe26Attack3Config : FoeAttackConfig;
