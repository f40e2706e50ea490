namespace Game.Battle;

/// <summary>A strike during which the foe doesn't turn to its target.</summary>
public class FoeBombAttack : FoeAttack
{
    public override void DidEnter(State? previous)
    {
        base.DidEnter(previous);
        enemy.checkResetDirection = false;
    }

    public override void WillExit(State? next, bool disposed)
    {
        enemy.checkResetDirection = true;
        base.WillExit(next, disposed);
    }
}
