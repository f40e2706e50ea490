namespace Game.Battle;

/// <summary>An ally: it fights on the hero's side, with all that a foe can do. Nothing hurts it.</summary>
public class Npc : Foe
{
    public const float Paleness = 0.6f;

    /// <summary>
    /// Called before a shot or a hit of the ally is made, so that its owner can change it. Gets the shot, or the hit and the
    /// number of its strike.
    /// </summary>
    public Action<BulletInstanceData?, UnitHurtParameters?, int>? beforeCreateNpcBulletAction { get; set; }

    public override string unitType => "Npc";

    public override UnitLayer originLayer => UnitLayer.Npc;

    public override int contactUnitGroup => UnitGroup.Foe;

    public override UnitStackObject stackObject => unitMgr.npcStacks[foeConfig.basic.categoryString][foeConfig.basic.characterString];

    public override CCNode parentNode => battleScene.npcNode;

    public override FoeConfigRoot? foeConfigRoot => mainData.npcConfigRoot;

    public override Bullet? createBullet(BulletInstanceData data)
    {
        beforeCreateNpcBulletAction?.Invoke(data, null, 0);
        return unitMgr.createNpcBullet(data) as Bullet;
    }

    public override void triggerHealthSkill() { }

    public override HealthUnit? findNearestTarget() => getNearestTargetUnit(float.MaxValue, UnitGroup.Foe);

    public override HealthUnit? getNearestTargetUnit(float range, int targetGroup) =>
        targetUnit = findRangeNearestTarget(targetGroup, range);

    public override IEnumerable<HealthUnit> findRangeTarget(Unit source, int targetGroup, float maxRange, float minRange = 0) =>
        (targetGroup == -1 ? unitMgr.units.SelectMany(static units => units.Array) : unitMgr.units[targetGroup].Array)
            .OfType<HealthUnit>()
            .Where(unit => IsCandidate(unit, source, targetGroup, maxRange, minRange));

    /// <summary>Draws a helper of the hero paler than the fighters, and behind them.</summary>
    public static void StepBack(Unit helper, SkeletonAnimation figure)
    {
        helper.opacityRate = Paleness;
        figure.state.FadesAsOne = true;
        figure.zLayer = SortingLayer.GroundEffect;
    }

    public void beginContactWithFoe(Contact2D contact) => beginContactWithHero(contact);

    public void endContactWithFoe(Contact2D contact) => endContactWithHero(contact);

    protected override void popExtraParts()
    {
        base.popExtraParts();
        if (sa != null)
            StepBack(this, sa);
        invincibleCount++;
    }

    protected override void pushExtraParts(bool dispose)
    {
        invincibleCount--;
        beforeCreateNpcBulletAction = null;
        base.pushExtraParts(dispose);
    }
}
