namespace Game.Battle;

/// <summary>The foe comes up from below the ground and strikes. However the attack ends, the foe is above the ground then.</summary>
public abstract class FoeBaseDigAttack : FoeAttack
{
    protected FoeSurfacing Surfacing { get; private set; } = null!;

    public override void Init(StateMachine machine)
    {
        base.Init(machine);
        Surfacing = new FoeSurfacing(ThrowUpEarth, Appear, OnSurface);
    }

    public override void WillExit(State? next, bool disposed)
    {
        if (!disposed)
            StandAbove();
        Surfacing.start(0);
        base.WillExit(next, disposed);
    }

    /// <summary>Called when the foe is above the ground and can strike.</summary>
    protected abstract void OnSurface();

    private void Appear()
    {
        enemy.resetDirection();
        enemy.playHoldAnime();
        StandAbove();
    }

    private void StandAbove()
    {
        enemy.currentLayer = enemy.originLayer;
        enemy.opacity = 1;
        HideByState(false);
    }
}
