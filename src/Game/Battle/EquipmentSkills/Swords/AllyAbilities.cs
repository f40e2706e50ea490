namespace Game.Battle;

/// <summary>
/// While the ally is in the field, his hits do shares of the hero's attack: a rate of its own for each hit of his series.
/// </summary>
public class EquipmentSkillAbility25010 : EquipmentSkillAbility
{
    private Npc npc = null!;

    public override void initialize(Dictionary<string, object?>? parameters)
    {
        base.initialize(parameters);
        npc = Given<Npc>(parameters, "npc");
        Scope.Listen(npc, it => it.beforeCreateNpcBulletAction += (_, hit, index) =>
        {
            if (hit != null)
                Lend(hit, index);
        });
    }

    public override void enableUpdate(float dt) => normalOver = !npc.active;

    protected virtual void Lend(UnitHurtParameters hit, int index) =>
        LendAttack(hit, SkillConfig.attackRateWithoutBulletByIndex(index));
}

/// <summary>All hits of the ally have the first rate, and leave signs.</summary>
public sealed class EquipmentSkillAbility25007 : EquipmentSkillAbility25010
{
    protected override void Lend(UnitHurtParameters hit, int index) => LendAttackAndSigns(hit);
}

/// <summary>The ally's hits have the first rate and leave signs. The ally leaves when the skill's duration is over.</summary>
public sealed class EquipmentSkillAbility25011 : EquipmentSkillAbilityByDuration
{
    private Npc? npc;

    public override void initialize(Dictionary<string, object?>? parameters)
    {
        base.initialize(parameters);
        npc = Given<Npc>(parameters, "npc");
        Scope.Listen(npc, it =>
        {
            it.pushAction += pushAction;
            it.beforeCreateNpcBulletAction += (_, hit, _) =>
            {
                if (hit != null && npc != null)
                    LendAttackAndSigns(hit);
            };
        });
    }

    public override void stop(bool dispose)
    {
        npc?.enterDisappearState();
        npc = null;
        base.stop(dispose);
    }

    private void pushAction(Unit unit) => npc = null;
}
