/*
 * Plays one animation during which the foe can be shielded, and ends the state when the clock runs
 * out. Subclasses supply the animation and the two protections, which DidEnter switches on and
 * WillExit takes back.
 */
namespace Game.Battle;

/// <summary>The foe goes over to another stage of its fight, and enters the field anew in it.</summary>
public abstract class FoeBaseShapeChange : FoeBaseState
{
    public override bool canMix => false;

    public override string _nextStateType => enemyData.prepareStateType;

    protected abstract bool DisablesHitFly { get; }

    protected abstract bool IsInvincible { get; }

    /// <summary>
    /// Any state may break in before the animation ends; FoeRetransform therefore checks
    /// isStateOver on exit.
    /// </summary>
    public override bool IsValidNextState(State? next) => next != null;

    public override void DidEnter(State? previous)
    {
        base.DidEnter(previous);
        if (DisablesHitFly)
            enemy.disableHitFlyByState = true;
        if (IsInvincible)
            enemy.invincibleCount++;
        Clock.Start(PlayAnime());
    }

    public override void Update(float dt)
    {
        base.Update(dt);
        if (Clock.Passed(dt) && !isStateOver)
            stateOver();
    }

    public override void WillExit(State? next, bool disposed)
    {
        // IsInvincible must answer as it did on entry, or the count stays unbalanced.
        if (IsInvincible)
            enemy.invincibleCount--;
        if (DisablesHitFly)
            enemy.disableHitFlyByState = false;
        base.WillExit(next, disposed);
    }

    /// <returns>Seconds.</returns>
    protected abstract float PlayAnime();
}
