using System.Runtime.InteropServices;

namespace Game.Battle;

/// <summary>An entrance that begins with a hidden foe.</summary>
public abstract class FoeBaseEntrance : FoeBasePrepare
{
    /// <summary>The foe is visible when the entrance is over.</summary>
    public virtual bool endVisible => true;

    /// <summary>Seconds until the foe comes. The foes of a formation come one after the other.</summary>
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

    protected override bool IsShownBy(string moment) => endVisible && moment == "event.show.trigger";

    /// <param name="previous">Null for a foe that is new on the field.</param>
    protected void Conceal(State? previous)
    {
        HideByState(true);
        enemy.visible = false;
        enemy.checkResetDirection = false;
        enemy.textObject.clearText();
        if (previous == null)
            enemy.triggerHealthSkill();
    }

    /// <summary>Enters a phase after a time; at once when that is 0.</summary>
    protected void WaitFor<T>(float seconds, T next) where T : struct, Enum
    {
        Clock.Start(seconds);
        GoOn(0, next);
    }

    /// <summary>Lets each of these phases end by time. The phase with the next number follows.</summary>
    protected void EndByTime<T>(params ReadOnlySpan<T> phases) where T : struct, Enum
    {
        foreach (var phase in MemoryMarshal.Cast<T, int>(phases))
            updateActions[phase] = dt => GoOn(dt, phase + 1);
    }

    /// <summary>Makes the place where an avatar has landed its place beside its leader.</summary>
    protected void KeepPlaceInCompany()
    {
        if (enemy.mainFoe is { } leader)
            enemy.avatarOffset = enemy.footCenter - leader.footCenter;
    }
}
