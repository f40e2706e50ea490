namespace Game.Battle;

/// <summary>Stands there until others make it do something.</summary>
public class FoeIdleMove : FoeBaseMove
{
    public override void DidEnter(State? previous)
    {
        base.DidEnter(previous);
        enemy.playHoldAnime();
        enemy.resetDirection();
    }
}
