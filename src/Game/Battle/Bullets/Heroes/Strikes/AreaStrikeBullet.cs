namespace Game.Battle;

/// <summary>An area that hits each unit inside it once, from the strike event of its animation to the animation's end.</summary>
public abstract class AreaStrikeBullet : OneAnimationBullet
{
    public override Vector2 fixtureOffset => size * BoxOffset;

    /// <summary>The middle of the bullet's box relative to its place, as shares of its size.</summary>
    protected virtual Vector2 BoxOffset => Vector2.Zero;

    /// <summary>Whether the figure faces the same way as the shooter.</summary>
    protected virtual bool Mirrored => false;

    /// <summary>Whether the strike shakes the field.</summary>
    protected virtual bool Heavy => false;

    /// <summary>Whether the bullet also hits units that cannot be attacked at the moment.</summary>
    protected virtual bool HitsAnybody => false;

    public override bool checkContactUnit(Unit unit) => _canTriggerHurt && (HitsAnybody ? unit.assailable : base.checkContactUnit(unit));

    protected override void Place()
    {
        DrawOn(SortingLayer.GroundEffect);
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
