namespace Game.Battle;

/// <summary>
/// The tools from which the masters' attacks are built, and the code that undoes all of them at the end. See docs/battle/masters.md.
/// </summary>
public abstract partial class FoeBaseAttack
{
    private readonly List<AttackRoutine> routines = [];
    private readonly HashSet<string> beats = [];
    private AttackShots? shots;
    private AttackBlink? blink;
    private AttackDig? dig;

    /// <summary>
    /// False for attacks that only summon, heal or hide, and for those that are meant to spare a hero who stands still.
    /// </summary>
    public virtual bool IsHarmful => true;

    protected AttackShots Shots => shots ??= new AttackShots(this);

    protected AttackBlink Blink => blink ??= new AttackBlink(this);

    protected AttackDig Dig => dig ??= new AttackDig(this);

    /// <summary>Whether the foe stays hidden when this attack ends, as a copy does that waits for its next turn.</summary>
    public virtual bool StaysHidden(State? next) => false;

    public override void AnimationEvent(AnimationTrack track, AnimationEvent happened)
    {
        base.AnimationEvent(track, happened);
        beats.Add(happened.Name);
        if ((blink != null || dig != null) && happened.Name is "event.show.trigger" or "event.appear.trigger")
            HideByState(false);
    }

    /// <summary>Begins a routine at once. Several may run side by side; all end with the attack.</summary>
    protected AttackRoutine Perform(IEnumerable<AttackStep> steps) => Perform(AttackStep.Of(steps));

    protected AttackRoutine Perform(AttackStep step)
    {
        var routine = new AttackRoutine();
        routines.Add(routine);
        routine.Start(step);
        return routine;
    }

    /// <summary>Waits for the next animation event with that name.</summary>
    protected AttackStep UntilBeat(string name, float atMost)
    {
        beats.Remove(name);
        return AttackStep.Until(() => beats.Contains(name), atMost);
    }

    /// <summary>The foe stands still while something goes on, such as its shots.</summary>
    protected AttackStep HoldWhile(Func<bool> goesOn)
    {
        const float Patience = 15;
        enemy.playHoldAnime();
        return AttackStep.Until(() => !goesOn(), Patience);
    }

    /// <summary>Plays an animation once.</summary>
    /// <param name="seconds">Seconds that it shall take; 0 for its own length.</param>
    /// <returns>Seconds to wait for it.</returns>
    protected float Play(string anime, float seconds = 0)
    {
        var length = enemy.playAnime(anime, false);
        FitAnimation(length, seconds);
        return seconds > 0 ? seconds : length;
    }

    /// <summary>Index of the pattern that is shot. The first copy of a split draws it for all of them.</summary>
    protected int SharedPattern(int count)
    {
        if (enemyData.splitIndexObj is not { } siblings)
            return IntConvert.toCCRandomIndex(count);

        if (siblings.bulletIndex == IC.NotFound)
            siblings.bulletIndex = IntConvert.toCCRandomIndex(count);
        return siblings.bulletIndex;
    }

    /// <summary>Lifts the foe above its place. It stays above the same ground until <see cref="Land"/>.</summary>
    protected void TakeOff(float height)
    {
        var ground = enemy.groundCenter;
        enemy.groundCenter = ground;
        enemy.xyType = UnitXYType.Air;
        enemy.footCenter = ground + new Vector2(0, height);
    }

    protected void Land()
    {
        if (enemy.xyType != UnitXYType.Air)
            return;

        INodeAction.stopAllActions(enemy.node);
        enemy.footCenter = enemy.groundCenter;
        enemy.xyType = UnitXYType.Ground;
        enemy.airByState = false;
    }

    private void StartKit()
    {
        shots?.Forget();

        // The state machine reports this and ends the state, before any subclass has read the lists.
        if (config.BrokenLimit is { } broken)
            throw new InvalidOperationException($"foe {enemyData.foeConfig.id}, {config.attackKey}: {broken}");
    }

    private void UpdateRoutines(float dt)
    {
        for (var i = 0; i < routines.Count; i++) // a routine may begin another
            routines[i].Update(dt);
    }

    /// <summary>
    /// However an attack ends, the foe is on the ground afterwards, at its usual speed, visible, and can be hit.
    /// </summary>
    private void StopKit(State? next, bool disposed)
    {
        routines.ForEach(static routine => routine.Stop());
        routines.Clear();
        dig?.StopTrail();
        enemy.timeScaleRate = 1;
        enemy.isCounter = enemy.disableHitFlyByState = false;
        enemy.checkResetDirection = true;
        if (disposed)
            return;

        if (next is not Battle.FoeLeave) // a foe that leaves does so from the air
            Land();
        if (StaysHidden(next))
            return;

        HideByState(false);
        enemy.opacity = 1;
        enemy.currentLayer = enemy.originLayer;
    }
}
