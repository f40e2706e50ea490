namespace Game.Battle;

/// <summary>An area that hits each unit in it once, from the strike event of its animation to the end of it.</summary>
public abstract class AreaStrikeBullet : OneAnimationBullet
{
    public override Vector2 fixtureOffset => size * BoxOffset;

    /// <summary>The middle of its box, as shares of its size.</summary>
    protected virtual Vector2 BoxOffset => Vector2.Zero;

    /// <summary>Looks where its source looks.</summary>
    protected virtual bool Mirrored => false;

    /// <summary>Its strike shakes the field.</summary>
    protected virtual bool Heavy => false;

    /// <summary>Also hits those who are safe from attacks for the moment.</summary>
    protected virtual bool HitsAnybody => false;

    public override bool checkContactUnit(Unit unit) => _canTriggerHurt && (HitsAnybody ? unit.assailable : base.checkContactUnit(unit));

    protected override void Place()
    {
        DrawOn(SortingLayer.UnitEffect);
        if (Mirrored)
            scaleX = SourceFacing;
    }

    protected override void OnStrike()
    {
        _canTriggerHurt = true;
        Arm();
        if (Heavy)
            ShakeField();
    }
}
