namespace Game.Battle;

/// <summary>The foe stands still until something else changes its state.</summary>
public class FoeIdleMove : FoeBaseMove
{
    public override void DidEnter(State? previous)
    {
        base.DidEnter(previous);
        enemy.playHoldAnime();
        enemy.resetDirection();
    }
}
