namespace Game.Battle;

/// <summary>Bursts out of the ground under the shot's target, with one of two animations.</summary>
public sealed class Foe90Bullet : GroundStrikeBullet
{
    /// <summary>Below 0, the figure faces left.</summary>
    public int facing { get; set; }

    public override void fixAngle(float radian, UnitNode node) => Foe5Bullet1.Face(node, facing);

    internal static string AnyLook() => $"skill{IntConvert.toCCRandomIndex(2) + 1}";

    protected override string StrikeAnime() => AnyLook();

    protected override void runPrepareAction()
    {
        bodyCenter = instanceData.targetUnit?.footCenter ?? bodyCenter;
        base.runPrepareAction();
    }
}

/// <summary>The same burst, but it hurts by touch, for the row's <c>duration</c> if there is one.</summary>
public class Foe90Bullet1 : Foe5Bullet1
{
    protected override string StrikeAnime() => Foe90Bullet.AnyLook();

    protected override void runPrepareAction()
    {
        bodyCenter = instanceData.targetUnit?.footCenter ?? bodyCenter;
        base.runPrepareAction();
    }

    protected override void runStayAction()
    {
        base.runStayAction();
        if (bulletConfig.duration > 0)
            Clock.Start(bulletConfig.duration);
    }
}

public sealed class Foe90PercentBullet1 : Foe90Bullet1
{
    public override UnitHurtParameters getHurtParameters(Unit unit) => ByHealth(base.getHurtParameters(unit));
}
