namespace Game.Battle;

/// <summary>The follower of two diggers: it waits for its partner's word, and goes for the target itself only when it is alone.</summary>
public class FoeDigMoveByBlue : FoeDigMove
{
    private Foe? leader;

    public override bool resetDirection => false;

    public override void DidEnter(State? previous)
    {
        base.DidEnter(previous);
        leader = enemy.mainFoe;
        if (leader != null)
            leader.distributeSummonAction += distributeSummonAction;
    }

    public override void WillExit(State? next, bool disposed)
    {
        if (leader != null)
            leader.distributeSummonAction -= distributeSummonAction;
        base.WillExit(next, disposed);
    }

    public override void updateAttackAction(float dt)
    {
        if (enemy.mainFoe is { avatarFoes.Count: >= 2 })
            enemy.removeLinearVelocity();
        else
            base.updateAttackAction(dt);
    }

    public void distributeSummonAction(int message)
    {
        if (message == FoeSummonMsg.EnterAttack)
            baseStatus = FoeRelativeMoveStatus.Over;
    }
}
