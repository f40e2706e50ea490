namespace Game.Battle;

/// <summary>
/// A leader strikes back when its company was hit often enough, with its attacks in turn. Further hits count for the next time.
/// </summary>
public sealed class FoeGroupCounterSkill : FoeBaseCounterSkill
{
    private int currentAttackCount;
    private int attackCount;
    private int curAttackIndex;
    private string? attack;

    public FoeGroupCounterConfig counterConfig => enemyData.foeConfig.groupCounter!;

    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        currentAttackCount = attackCount = curAttackIndex = 0;
        Scope.Listen(enemy, it => it.avatarUnitOnAttackEvent += OnCompanyAttacked);
    }

    protected override void Rearm()
    {
        currentAttackCount = Math.Max(currentAttackCount - attackCount, 0);
        attackCount = counterConfig.attackCount.Cycled(curAttackIndex);
        attack = counterConfig.attack.Cycled(curAttackIndex++);
        Check();
    }

    private void OnCompanyAttacked(Unit attacker, UnitHurtParameters hit)
    {
        if (!hit.IsNormalAttack)
            return;

        currentAttackCount++;
        Check();
    }

    private void Check()
    {
        if (Armed && !Triggered && currentAttackCount >= attackCount)
            Trigger(attack);
    }
}
