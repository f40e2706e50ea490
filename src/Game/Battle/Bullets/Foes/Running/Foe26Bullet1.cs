namespace Game.Battle;

/// <summary>A whirlwind that bounces off the walls. It hits each fighter once, with the hit box of its figure.</summary>
public sealed class Foe26Bullet1 : FoeBaseBullet
{
    private MeleeBullet? _meleeBullet;

    public override string zLayer => SortingLayer.Unit;

    public override UnitLayer originLayer => UnitLayer.FoeGroundBullet;

    public override bool needSkeletonBody => false;

    protected override BulletType Shape => BulletType.Capsule;

    protected override DamageType DamageType => DamageType.None;

    protected override FixAngleType Turning => FixAngleType.SkeletonOnlyScaleX;

    public override bool sensor(string userData) => false;

    public override void arriveTarget() => EndStrike();

    protected override void popExtraParts()
    {
        base.popExtraParts();
        moveType = UnitMoveType.Speed;
        startLocus(nameof(TornadoLocus));
        if (instanceData.locus is not { } way || sourceUnit is not HealthUnit foe)
            return;

        _meleeBullet = foe.createMeleeBullet(way.moveTime, DamageType.MultipleOnce, isNormal: false, instanceAttackRate, sa);
        _meleeBullet?.instanceData.ignoreColliderName = Lowercase.LandBody;
    }

    protected override void pushExtraParts(bool dispose)
    {
        EndStrike(); // it follows this figure, which goes back to its pool
        base.pushExtraParts(dispose);
    }

    private void EndStrike()
    {
        if (_meleeBullet is { active: true })
            _meleeBullet.deleteDirty();
        _meleeBullet = null;
    }
}
