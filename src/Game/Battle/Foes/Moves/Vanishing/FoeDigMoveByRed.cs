namespace Game.Battle;

/// <summary>The leader of two diggers: when it is under its target, both come up.</summary>
public class FoeDigMoveByRed : FoeDigMove
{
    public override bool resetDirection => false;

    public override void runOverAction()
    {
        base.runOverAction();
        enemy.mainFoe?.distributeSummonAction.Tell(FoeSummonMsg.EnterAttack);
    }
}
