namespace Game.Battle;

/// <summary>A cut through the air. It reaches everybody who stands at its height.</summary>
public class JQBullet : StandingBullet
{
    protected override string Anime => "skill1";

    public override bool checkContactUnit(Unit unit) => InBand(unit.groundCenter) && base.checkContactUnit(unit);

    protected override void popExtraParts()
    {
        moveType = UnitMoveType.Position;
        base.popExtraParts();
        moveType = UnitMoveType.Position;
        Face(0);
    }

    /// <summary>Stands still, turned by an angle from the direction of its path.</summary>
    protected void Face(float turn) => updateLinearVelocity(0, (instanceData.locus?.radian ?? 0) + turn);
}
