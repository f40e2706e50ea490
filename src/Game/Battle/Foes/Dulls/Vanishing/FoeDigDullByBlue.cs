namespace Game.Battle;

/// <summary>The pause of the follower of two diggers. It keeps to its own side, and its pause ends with its partner's.</summary>
public class FoeDigDullByBlue : FoeDigDull
{
    public override bool resetDirection => false;

    public override void DidEnter(State? previous)
    {
        Scope.Listen(enemy.mainFoe, it => it.distributeSummonAction += distributeSummonAction);
        base.DidEnter(previous);
    }

    public override Vector2 getAwayTargetPos() => enemy.getAwayTargetPos(attackTarget ?? enemy, range, resetDirection);

    public void distributeSummonAction(FoeSummonMsg message)
    {
        if (message == FoeSummonMsg.EnterMove)
            baseStatus = FoeRelativeDullStatus.Over;
    }
}
