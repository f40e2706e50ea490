namespace Game.Battle;

/// <summary>An entrance before which nothing is seen of the foe.</summary>
public abstract class FoeBaseEntrance : FoeBasePrepare
{
    /// <summary>For the phase that it is in.</summary>
    protected PhaseTimer timer;

    /// <summary>The foe is seen when the entrance is over.</summary>
    public virtual bool endVisible => true;

    /// <summary>Those of a formation come one after the other.</summary>
    protected float FormationDelay => enemyData.shapeObj?.config.interval * enemyData.foeIndex ?? 0;

    public override void WillExit(State? next, bool disposed)
    {
        enemy.checkResetDirection = true;
        if (!disposed && endVisible)
        {
            HideByState(false);
            enemy.visible = true;
        }

        base.WillExit(next, disposed);
    }

    public override void AnimationEvent(AnimationTrack track, AnimationEvent happened)
    {
        base.AnimationEvent(track, happened);
        if (endVisible && happened.Name == "event.show.trigger")
            HideByState(false);
    }

    public virtual void runOverAction()
    {
        enemy.playHoldAnime();
        enemy.onPrepareStateOver();
        stateOver();
    }

    /// <param name="previous">None for a foe that is new on the field.</param>
    protected void Conceal(State? previous)
    {
        HideByState(true);
        enemy.visible = false;
        enemy.checkResetDirection = false;
        enemy.textObject.clearText();
        if (previous == null)
            enemy.triggerHealthSkill();
    }

    /// <summary>Goes on at once when there is nothing to wait for.</summary>
    protected void WaitFor(float seconds, int next)
    {
        timer.Start(seconds);
        GoOn(ref timer, 0, next);
    }

    /// <summary>Lets each of these phases be followed by the next number when its time is up.</summary>
    protected void EndByTime(params ReadOnlySpan<int> phases)
    {
        foreach (var phase in phases)
            updateActions[phase] = dt => GoOn(ref timer, dt, phase + 1);
    }

    /// <summary>One of a company keeps the place where it has landed.</summary>
    protected void KeepPlaceInCompany()
    {
        if (enemy.mainFoe is { } leader)
            enemy.avatarOffset = enemy.footCenter - leader.footCenter;
    }
}
