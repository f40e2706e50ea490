namespace Game.Battle;

/// <summary>A slam that reaches ahead from where he lands.</summary>
public sealed class Foe26Attack3 : Foe26BaseSlamAttack
{
    protected override void AimWarning()
    {
        warningObject.followVec = targetVec;
        warningObject.targetVec = targetVec + new Vector2(enemy.direction * attackRange, 0);
    }
}

public sealed class Foe26Attack3Config : FoeAttackConfig;
