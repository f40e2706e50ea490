namespace Game.Battle;

/// <summary>A weapon skill that summons an ally during a wave, and starts an ability for him.</summary>
public class EquipmentSkillByNpcOnce : EquipmentSkillByOnce
{
    private readonly AssetsAhead ahead = new();

    public virtual string? skillAbilityClassName => null;

    private FoeConfig? Ally => mainData.npcConfigRoot?.getConfig(SkillConfig.npcId);

    /// <summary>Loads the ally's figure in the background, so that its first appearance causes no delay.</summary>
    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        if (Ally is { } ally)
            ahead.Expect([ally.basic.property.Figure], []);
        Scope.Defer(ahead.Clear);
    }

    public override void triggerEffect()
    {
        base.triggerEffect();
        if (battleObject.battleStatus == BattleStatus.WaveStay && Ally is { } ally)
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
