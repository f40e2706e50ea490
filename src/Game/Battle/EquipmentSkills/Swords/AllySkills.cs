namespace Game.Battle;

/// <summary>Calls an ally, who faces the same way as the hero.</summary>
public sealed class EquipmentSkill25010 : EquipmentSkillByNpcOnce
{
    public override string skillAbilityClassName => nameof(EquipmentSkillAbility25010);

    public override Npc createNpc(FoeConfig config)
    {
        var npc = base.createNpc(config);
        npc.resetDirection(hero.xy + new Vector2(2 * Facing, 0));
        return npc;
    }
}

/// <summary>Calls an ally to the place where the hero stands.</summary>
public sealed class EquipmentSkill25011 : EquipmentSkillByNpcOnce
{
    public override string skillAbilityClassName => nameof(EquipmentSkillAbility25011);

    public override Vector2 getNpcPoint() => hero.xy;
}

/// <summary>Bursts the signs on every foe. If an ally is in the field, the nearest foe gets more signs first.</summary>
public sealed class EquipmentSkill25012 : EquipmentSkill6
{
    public override void triggerEffect()
    {
        if (unitMgr.activeUnits(UnitGroup.Npc).GetEnumerator().MoveNext())
            hero.addSignToUnit(hero.findNearestTarget(), skillIns.instance.finalSignCount, SignSource.EquipmentSkill);
        base.triggerEffect();
    }
}
