namespace Game.Battle;

/// <summary>Keeps a list of the units that touch it, and hits them all at the strike event of its explosion.</summary>
public abstract partial class HeroExplosiveBullet : HeroBaseBullet
{
    public override string zLayer => SortingLayer.GroundEffect;

    protected override DamageType DamageType => DamageType.Multiple;

    protected override bool HitsByTouch => false;

    /// <summary>The first foe who touches the bullet and can be hit.</summary>
    protected Foe? Toucher =>
        _damageObject.damageUnits.list.Find(touched => touched.unit is Foe && checkContactUnit(touched.unit))?.unit as Foe;

    protected void Explode(string animation)
    {
        warningObject.hideWarning();
        GameSoundManager.playSFX(CommonDefine.XianjingbaozhaSFX);
        Play(animation);
    }

    protected override void OnStrike() => _canTriggerHurt = true;

    protected override void popExtraParts()
    {
        base.popExtraParts();
        scaleX = SourceFacing;
    }

    protected override void enableUpdate(float dt)
    {
        base.enableUpdate(dt);
        updateTriggerHurtByOnce();
    }
}

/// <summary>A single explosion.</summary>
public sealed class HeroSkinBombBullet : HeroExplosiveBullet
{
    protected override void popExtraParts()
    {
        base.popExtraParts();
        Play("boom");
    }

    protected override void enableUpdate(float dt)
    {
        base.enableUpdate(dt);
        if (Clock.Passed(dt))
            deleteDirty();
    }
}
