namespace Game.Battle;

/// <summary>A ground strike that hurts whoever touches it between its beat and the end of its animation.</summary>
public class Foe5Bullet1 : GroundStrikeBullet
{
    /// <summary>Below 0, the figure faces left.</summary>
    public int facing { get; set; }

    public override void fixAngle(float radian, UnitNode node) => Face(node, facing);

    internal static void Face(UnitNode node, int facing) => node.scaleX = MathF.Abs(node.scaleX) * (facing < 0 ? -1 : 1);

    protected override bool HitsByTouch => true;

    protected override void runStayAction() => PlayStrike();

    protected override void Strike() => Arm();

    protected override void runOverAction()
    {
        warningObject.hideWarning();
        base.runOverAction();
    }
}
