namespace Game.Battle;

// Ground strikes that leave a crater. They hit the first who has touched them since they began, at their own height only.

public class Foe66Bullet1 : GroundStrikeBullet
{
    protected virtual string Crater => "impact1";

    public override bool checkContactUnit(Unit unit) => InBand(unit.groundCenter) && base.checkContactUnit(unit);

    internal static void LeaveCrater(Bullet strike, string anime)
    {
        GameSoundManager.playSFX("FistHitGround", 1);
        var crater = FoeEffects.Put("eft_impact_12", strike.parentNode, strike.bodyCenter, SortingLayer.GroundEffect);
        crater?.scaleX = strike.scaleX;
        crater?.runRemoveActionByAnimationAsINode(anime);
        INodeAction.runDeadWeakShakeAction(strike.battleNode);
    }

    protected override void popPrepare()
    {
        base.popPrepare();
        fixAngleType = FixAngleType.SkeletonOnlyScaleX;
        _damageObject.damageType = DamageType.MultipleOnce;
    }

    protected override void PlayImpact() => LeaveCrater(this, Crater);
}

/// <summary>In one of two looks.</summary>
public sealed class Foe66Bullet3 : Foe66Bullet1
{
    protected override string Crater => "impact2";

    protected override string StrikeAnime() => $"{instanceData.ani}{IntConvert.toCCRandomIndex(2) + 1}";
}

/// <summary>Aims first.</summary>
public class Foe66Bullet2 : Foe60Bullet
{
    protected virtual string Crater => "impact1";

    public override bool checkContactUnit(Unit unit) => InBand(unit.groundCenter) && base.checkContactUnit(unit);

    protected override void popPrepare()
    {
        base.popPrepare();
        fixAngleType = FixAngleType.SkeletonOnlyScaleX;
        _damageObject.damageType = DamageType.MultipleOnce;
    }

    protected override void Wait(float seconds, GroundStrikeStatus next) => _delay = seconds;

    protected override void PlayImpact() => Foe66Bullet1.LeaveCrater(this, Crater);
}

public sealed class Foe66PercentBullet2 : Foe66Bullet2
{
    public override UnitHurtParameters getHurtParameters(Unit unit) => ByHealth(base.getHurtParameters(unit));
}

/// <summary>Aims, and comes in one of the looks 3 to 6, each with a crater of its own.</summary>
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
