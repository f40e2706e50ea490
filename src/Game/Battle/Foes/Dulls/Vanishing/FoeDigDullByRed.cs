namespace Game.Battle;

/// <summary>The pause of the leader of two diggers. Its partner's ends with it.</summary>
public class FoeDigDullByRed : FoeDigDull
{
    public override bool resetDirection => false;

    public override void runOverAction()
    {
        base.runOverAction();
        enemy.mainFoe?.distributeSummonAction.Tell(FoeSummonMsg.EnterMove);
    }
}
