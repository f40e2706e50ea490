namespace Game.Battle;

/// <summary>Shots that a foe earns with its own hits. A strike counts once, however many it hurts.</summary>
public abstract class FoeBaseHitVolleySkill : FoeBaseVolleySkill
{
    private HashSet<int> hurtIds = null!;

    /// <summary>Strikes that have hit.</summary>
    protected int currentAttackCount { get; set; }

    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        hurtIds = [];
        currentAttackCount = 0;
        enemy.hurtUnitEvent += OnHurtUnit;
        battleObject.waveStayEvent += hurtIds.Clear;
    }

    public override void stop(bool dispose)
    {
        enemy.hurtUnitEvent -= OnHurtUnit;
        battleObject.waveStayEvent -= hurtIds.Clear;
        base.stop(dispose);
    }

    /// <summary>Hits on the hero's doubles are worth nothing.</summary>
    protected virtual bool Counts(UnitHurtParameters hit) => hit.targetUnit is not Hero { isNormal: false };

    protected abstract void OnCounted();

    /// <summary>An effect is no strike: these shots don't earn more of their kind.</summary>
    protected static void AsEffect(BulletInstanceData shot) => shot.addHurtType(UnitHurtType.Effect);

    private void OnHurtUnit(UnitHurtParameters hit)
    {
        if (!Armed || hit is not { isDamage: true, effect: false, id: not 0 } || !Counts(hit) || !hurtIds.Add(hit.id))
            return;

        currentAttackCount++;
        OnCounted();
    }
}
