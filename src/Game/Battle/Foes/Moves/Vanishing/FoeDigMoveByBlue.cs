namespace Game.Battle;

/// <summary>The follower of two diggers: it waits for its partner's word, and goes for the target itself only when it is alone.</summary>
public class FoeDigMoveByBlue : FoeDigMove
{
    public override bool resetDirection => false;

    public override void DidEnter(State? previous)
    {
        base.DidEnter(previous);
        Scope.Listen(enemy.mainFoe, it => it.distributeSummonAction += distributeSummonAction);
    }

    public override void updateAttackAction(float dt)
    {
        if (enemy.mainFoe is { avatarFoes.Count: >= 2 })
            enemy.removeLinearVelocity();
        else
            base.updateAttackAction(dt);
    }

    public void distributeSummonAction(FoeSummonMsg message)
    {
        if (message == FoeSummonMsg.EnterAttack)
            baseStatus = FoeRelativeMoveStatus.Over;
    }
}
