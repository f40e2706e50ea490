namespace Game.Battle;

// Ground strikes that leave a crater. They hit the first unit that has touched them since they began, at their own height only.

public class Foe66Bullet1 : GroundStrikeBullet
{
    protected virtual string Crater => "impact1";

    protected override DamageType DamageType => DamageType.MultipleOnce;

    protected override FixAngleType Turning => FixAngleType.SkeletonOnlyScaleX;

    public override bool checkContactUnit(Unit unit) => InBand(unit.groundCenter) && base.checkContactUnit(unit);

    internal static void LeaveCrater(Bullet strike, string anime)
    {
        GameSoundManager.playSFX("FistHitGround", 1);
        var crater = strike.parentNode.PutFigure("eft_impact_12", strike.bodyCenter, SortingLayer.GroundEffect);
        crater?.scaleX = strike.scaleX;
        crater?.runRemoveActionByAnimationAsINode(anime);
        INodeAction.runDeadWeakShakeAction(strike.battleNode);
    }

    protected override void PlayImpact() => LeaveCrater(this, Crater);
}

/// <summary>A heavy strike with one of two animations.</summary>
public sealed class Foe66Bullet3 : Foe66Bullet1
{
    protected override string Crater => "impact2";

    protected override string StrikeAnime() => $"{instanceData.ani}{IntConvert.toCCRandomIndex(2) + 1}";
}

/// <summary>A heavy strike that aims first.</summary>
public class Foe66Bullet2 : Foe60Bullet
{
    protected virtual string Crater => "impact1";

    protected override DamageType DamageType => DamageType.MultipleOnce;

    protected override FixAngleType Turning => FixAngleType.SkeletonOnlyScaleX;

    public override bool checkContactUnit(Unit unit) => InBand(unit.groundCenter) && base.checkContactUnit(unit);

    protected override void Wait(float seconds, GroundStrikeStatus next) => Clock.Start(seconds);

    protected override void PlayImpact() => Foe66Bullet1.LeaveCrater(this, Crater);
}

public sealed class Foe66PercentBullet2 : Foe66Bullet2
{
    public override UnitHurtParameters getHurtParameters(Unit unit) => ByHealth(base.getHurtParameters(unit));
}

/// <summary>A heavy strike that aims first, with one of the animations 3 to 6. Each has a crater of its own.</summary>
public sealed class Foe66Bullet4 : Foe66Bullet2
{
    private int _aniIndex;

    protected override string Crater => $"impact{_aniIndex}";

    protected override string StrikeAnime()
    {
        _aniIndex = 3 + IntConvert.toCCRandomIndex(4);
        return $"{instanceData.ani}{_aniIndex}";
    }
}
