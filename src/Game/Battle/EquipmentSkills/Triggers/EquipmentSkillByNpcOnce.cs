namespace Game.Battle;

/// <summary>A weapon skill that summons an ally while a wave is fought, and starts an ability for it.</summary>
public class EquipmentSkillByNpcOnce : EquipmentSkillByOnce
{
    public virtual string? skillAbilityClassName => null;

    public override void triggerEffect()
    {
        base.triggerEffect();
        if (battleObject.battleStatus == BattleStatus.WaveStay && mainData.npcConfigRoot?.getConfig(SkillConfig.npcId) is { } ally)
            createNpc((FoeConfig)ally.copy());
    }

    public virtual Npc createNpc(FoeConfig config)
    {
        var npc = (Npc)unitMgr.createNpc(new FoeIns { foeConfig = config, preparePos = getNpcPoint() });
        npc.resetDirection();
        hero.createNpcAction?.Invoke(npc);
        if (skillAbilityClassName is { } className)
            StartAbility(className, className, npc);
        return npc;
    }

    public virtual Vector2 getNpcPoint() => hero.xy + new Vector2(hero.scaleX > 0 ? 1 : -1, 0);
}
