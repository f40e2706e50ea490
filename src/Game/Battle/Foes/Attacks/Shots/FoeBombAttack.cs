namespace Game.Battle;

/// <summary>A blow that goes where the foe looked when it began.</summary>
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
