namespace Game.Battle;

// Ground strikes that stay where their shot puts them.

public class Foe5Bullet : GroundStrikeBullet;

/// <summary>A strike that faces the same way as its foe.</summary>
public sealed class Foe26Bullet : GroundStrikeBullet
{
    public override Vector2 fixtureOffset => Vector2.Zero;

    protected override void runPrepareAction()
    {
        scaleX = sourceUnit.scaleX;
        base.runPrepareAction();
    }

    protected override void PlayImpact() { }
}

/// <summary>A long cut. After a pause it marks a band that begins at the shot's offset.</summary>
public sealed class Foe27Bullet : GroundStrikeBullet
{
    private const float DrawnWidth = 9;
    private const float Pause = 0.5f;

    protected override FixAngleType Turning => FixAngleType.SkeletonOnlyScaleX;

    protected override void popNode()
    {
        base.popNode();
        sa?.scale = size.X / DrawnWidth;
    }

    protected override void runPrepareAction() => Clock.Start(Pause);

    protected override void updatePrepare(float dt) => GoOn(dt, GroundStrikeStatus.PrepareOver);

    protected override void runPrepareOverAction()
    {
        LieInWait();
        Clock.Start(bulletConfig.warningTime);
        warningObject.rangeType = FoeRangeType.rect;
        warningObject.followVec = bodyCenter + instanceData.offset;
        warningObject.targetVec = bodyCenter;
        warningObject.showWarning(Clock.Length, size.X / 2, UnitWarningFollowType.Position);
    }

    protected override void PlayImpact() { }
}

/// <summary>A strike that shakes the field.</summary>
public class Foe28Bullet : GroundStrikeBullet
{
    protected override FixAngleType Turning => FixAngleType.SkeletonOnlyScaleX;

    /// <summary>The animation for a shot in a series: the figure's six animations in turn.</summary>
    public static string AnimeOf(int turn) => $"ammo{turn % 6 + 1}";

    protected override void PlayImpact() => INodeAction.runDeadWeakShakeAction(battleNode);
}

public sealed class Foe28PercentBullet : Foe28Bullet
{
    public override UnitHurtParameters getHurtParameters(Unit unit) => ByHealth(base.getHurtParameters(unit));
}
