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
        Scope.Listen(enemy, it => it.hurtUnitEvent += OnHurtUnit);
        Scope.Listen(battleObject, it => it.waveStayEvent += hurtIds.Clear);
    }

    /// <summary>Hits on the hero's doubles don't count.</summary>
    protected virtual bool Counts(UnitHurtParameters hit) => hit.targetUnit is not Hero { isNormal: false };

    protected abstract void OnCounted();

    /// <summary>Marks a shot as an effect instead of a strike, so that its hit doesn't count towards further shots.</summary>
    protected static void AsEffect(BulletInstanceData shot) => shot.addHurtType(UnitHurtType.Effect);

    private void OnHurtUnit(UnitHurtParameters hit)
    {
        if (!Armed || hit is not { isDamage: true, effect: false, id: not 0 } || !Counts(hit) || !hurtIds.Add(hit.id))
            return;

        currentAttackCount++;
        OnCounted();
    }
}
