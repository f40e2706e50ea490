/*
 * Drives a summoned helper through phases that share one clock. Setting Phase.Current runs
 * EnterPhase, which plays the phase's animation or starts its wait, and enableUpdate acts when the
 * clock has run out. The usual path is appear, search, chase, strike, removal; a target lost
 * during the chase sends him back to searching. Subclasses choose the animations, the hesitation
 * and, through FindTarget, whom he attacks.
 */
namespace Game.Battle;

/// <summary>
/// A summoned helper. He waits beside the hero, walks to a foe, strikes once and leaves. The end of the wave removes him.
/// </summary>
public abstract class RoamingStrikerBullet : HeroSkillBullet
{
    private const float SearchInterval = 0.5f;
    private const float Near = 0.5f;

    /// <summary>Raised after the helper's blow has hit.</summary>
    public event Action? hasAttackedAction;

    public RoamingStrikerStatus status => Phase.Current;

    protected override BulletType Shape => BulletType.Circle;

    protected override DamageType DamageType => DamageType.None;

    protected abstract (string Appear, string Hold, string Strike) Animations { get; }

    /// <summary>Seconds between finding a foe and setting out.</summary>
    protected virtual float Hesitation => 0;

    /// <summary>
    /// Created on first use, because a field initializer could not refer to the instance method
    /// EnterPhase.
    /// </summary>
    private Phases<RoamingStrikerStatus> Phase => field ??= new(EnterPhase, Clock);

    protected abstract Foe? FindTarget(Hero hero);

    protected override void popExtraParts()
    {
        base.popExtraParts();
        // Jumps to Over from whatever phase he is in, which removes him through EnterPhase.
        OnWaveOver(() => Phase.Current = RoamingStrikerStatus.Over);
        moveType = UnitMoveType.Position;
        if (sa != null)
            Npc.StepBack(this, sa);
        Phase.Current = RoamingStrikerStatus.Prepare;
    }

    protected override void enableUpdate(float dt)
    {
        base.enableUpdate(dt);
        // The clock is not restarted during Stay, so once the hesitation has passed, Chase runs on
        // every update.
        var waited = Clock.Passed(dt);
        if (status == RoamingStrikerStatus.PrepareOver)
            Search(waited);
        else if (waited && status == RoamingStrikerStatus.Stay)
            Chase();
        else if (waited)
            Phase.Current++;
    }

    protected override void OnStrike()
    {
        // Checked again at the beat, since the target may have moved or fallen during the swing. A
        // miss raises no event, and he still leaves when the animation ends.
        if (LiveTarget is not HealthUnit target || !inAttackRange(target, size.X, 0, size.Y / 2))
            return;

        triggerTargetDamage(target);
        hasAttackedAction?.Invoke();
    }

    private void Search(bool due)
    {
        // A new foe is looked for only every half second, but a target he already holds is checked
        // on each update and taken without waiting.
        if (due && instanceData.targetUnit == null && SourceHero is { } hero)
        {
            Clock.Elapsed = 0;
            instanceData.targetUnit = FindTarget(hero);
        }

        if (LiveTarget is { assailable: true })
        {
            Phase.Current = RoamingStrikerStatus.Stay;
            return;
        }

        // Clearing the target is what allows the next search; until one succeeds he walks back to
        // the hero.
        instanceData.targetUnit = null;
        WalkTo(sourceUnit.footCenter);
    }

    private void Chase()
    {
        if (LiveTarget is not { assailable: true } target)
        {
            // Entering PrepareOver restarts the search interval, so he heads for the hero for half
            // a second before looking again.
            instanceData.targetUnit = null;
            Phase.Current = RoamingStrikerStatus.PrepareOver;
        }
        else if (WalkTo(target.footCenter))
        {
            Phase.Current = RoamingStrikerStatus.StayOver;
        }
    }

    /// <returns>Whether the helper has arrived.</returns>
    private bool WalkTo(Vector2 goal)
    {
        // Sets only a velocity, so it must be called again as the goal moves, and he must be
        // stopped on arrival or he would walk on.
        var arrived = Vector2Convert.similar(footCenter, goal, Near);
        if (arrived)
            removeLinearVelocity();
        else
            updateLinearVelocity(instanceData.speed, goal, fixAngle: false);
        return arrived;
    }

    private void EnterPhase(RoamingStrikerStatus phase)
    {
        switch (phase)
        {
            case RoamingStrikerStatus.Prepare:
                Play(Animations.Appear);
                break;

            case RoamingStrikerStatus.PrepareOver:
                playAnime(Animations.Hold, true);
                Clock.Start(SearchInterval);
                break;

            case RoamingStrikerStatus.Stay:
                Clock.Start(Hesitation);
                break;

            case RoamingStrikerStatus.StayOver:
                Play(Animations.Strike);
                break;

            default:
                deleteDirty();
                break;
        }
    }
}

/// <summary>A helper who attacks the nearest foe.</summary>
public sealed class JLDFBullet : RoamingStrikerBullet
{
    protected override (string, string, string) Animations => ("appear", "hold", "atk");

    protected override Foe? FindTarget(Hero hero) => hero.findNearestTarget();
}

/// <summary>A helper who attacks the foe with the most health.</summary>
public sealed class LYBullet2 : RoamingStrikerBullet
{
    protected override (string, string, string) Animations => ("skill1", "skill2", "skill3");
    protected override float Hesitation => 0.3f;

    protected override Foe? FindTarget(Hero hero) => hero.findMaxHealthTarget();
}

/// <summary>
/// The order matters, because enableUpdate moves on by adding one: Prepare leads to PrepareOver,
/// and StayOver to Over.
/// </summary>
public enum RoamingStrikerStatus
{
    None = 0,
    Prepare = 1,
    PrepareOver = 2,
    Stay = 3,
    StayOver = 4,
    Over = 5,
}
