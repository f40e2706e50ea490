/*
 * Fills in the wind-up and slash phases of a ground strike for two slashing figures.
 * SlashStrikeBullet turns the figure, disarms it, starts the clock and then calls WindUp, which
 * shows the mark and plays the first animation. When the clock runs out, the phases inherited from
 * GroundStrikeBullet lead to runStayAction, which restarts it with the length of the slash.
 */
namespace Game.Battle;

/// <summary>A figure that is visible while it winds up, and then slashes at its own height.</summary>
public abstract class SlashStrikeBullet : GroundStrikeBullet
{
    protected override FixAngleType Turning => FixAngleType.SkeletonOnlyScaleX;

    public override bool checkContactUnit(Unit unit) => InBand(unit.groundCenter) && base.checkContactUnit(unit);

    protected override void runPrepareAction()
    {
        // Without a target, the slash takes over the foe's own facing.
        var left = instanceData.targetUnit is { } target ? LooksLeftAt(target) : !sourceUnit.isFaceRight;
        fixAngle(left ? MathF.PI : 0);
        Disarm();
        // Has to come before WindUp, which reads Clock.Length to time the mark.
        Clock.Start(WarningTime);
        WindUp();
    }

    protected abstract bool LooksLeftAt(Unit target);

    protected abstract void WindUp();
}

/// <summary>Slashes along a band ahead of it.</summary>
public sealed class Foe24Bullet : SlashStrikeBullet
{
    private const float DrawnWidth = 6;
    private const float SmallestScale = 0.7f;

    public override Vector2 fixtureOffset => new(size.X / 2, 0);

    protected override bool LooksLeftAt(Unit target) => bodyCenter.X > target.footCenter.X;

    protected override void WindUp()
    {
        // A width of 9 gives a scale of 1.5; a width of 3 would give 0.5 and is held at 0.7.
        sa?.scale = Math.Max(size.X / DrawnWidth, SmallestScale);
        warningObject.rangeType = FoeRangeType.rect;
        warningObject.targetVec = bodyCenter + new Vector2(scaleX * size.X, 0);
        warningObject.barHeight = size.Y;
        warningObject.showWarning(Clock.Length, size.X / 2, UnitWarningFollowType.Unit);
        PlayFor("skill1", Clock.Length);
    }

    protected override void runStayAction()
    {
        warningObject.hideWarning();
        ShowFigure(true);
        // Armed as the slash begins, ahead of the beat at which Strike lets it hurt.
        Arm();
        timeScaleRate = 1;
        Clock.Start(playAnime("skill2", false));
    }
}

/// <summary>Slashes around itself. Touches only count from its animation's beat on.</summary>
public sealed class Foe24Bullet1 : SlashStrikeBullet
{
    public override Vector2 fixtureOffset => Vector2.Zero;

    protected override bool LooksLeftAt(Unit target) => instanceData.direction < 0;

    protected override void WindUp()
    {
        warningObject.showWarning(Clock.Length, size.X, UnitWarningFollowType.Unit);
        playAnime("atkpre1", false);
    }

    protected override void runStayAction() => Clock.Start(playAnime("atk1", false));

    protected override void Strike()
    {
        base.Strike();
        Arm();
    }
}
