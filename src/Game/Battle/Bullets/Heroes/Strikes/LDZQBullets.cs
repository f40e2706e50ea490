namespace Game.Battle;

/// <summary>A fist that comes down in a circle and cracks the ground. It reaches everybody who stands at its height.</summary>
public class LDZQBullet : AreaStrikeBullet
{
    private const int GroundOrder = 10;

    private CCSprite _rangeSprite = null!;

    public override string zLayer => SortingLayer.UnitEffect;

    public virtual string ani => "skill1";

    public virtual string groundAni => "skill2";

    public virtual string groundSaKey => "eft_skill_3";

    /// <summary>The width for which the figure on the ground is drawn, in metres.</summary>
    public virtual float saWidth => 5.76f;

    protected override string Anime => ani;
    protected override bool Heavy => true;

    public override bool checkContactUnit(Unit unit) => InBand(unit.groundCenter) && base.checkContactUnit(unit);

    protected override void Place()
    {
        base.Place();
        sa?.scale = 1;
        sa?.scaleX = SourceFacing;
        _rangeSprite = AddRangeCircle();
        var ground = AddFigure(groundSaKey, SortingLayer.GroundEffect, size.X / saWidth, order: GroundOrder);
        ground?.scaleX *= SourceFacing;
        ground?.setAnimation(groundAni, false);
    }

    protected override void OnStrike()
    {
        if (!_canTriggerHurt)
            Clock.Elapsed = 0; // it hurts for a whole animation's length from here
        base.OnStrike();
        _rangeSprite.visible = false;
        GameSoundManager.playSFX("FistHitGround");
    }
}

/// <summary>Does double damage to a locked foe.</summary>
public sealed class LDZQBullet1 : LDZQBullet
{
    public override UnitHurtParameters getHurtParameters(Unit unit)
    {
        var parameters = base.getHurtParameters(unit);
        if (unit is HealthUnit { group: UnitGroup.Foe, isLock: true })
            parameters.change *= 2;
        return parameters;
    }
}

public class LDZQBullet2 : LDZQBullet
{
    public override string groundAni => "skill4";
    public override string groundSaKey => "eft_skill_110";
    public override float saWidth => 11.52f;
}

public sealed class LDZQBullet3 : LDZQBullet2
{
    public override string ani => "skill2";
}

public sealed class LDZQBullet4 : LDZQBullet2
{
    public override string ani => "skill3";
    public override string groundSaKey => "boot_print";
}
