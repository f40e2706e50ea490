namespace Game.Battle;

/// <summary>
/// The foe runs at its target at a slant, in a new direction whenever it is hurt, and strikes back only a few times.
/// </summary>
public class FoeEscapeMove2 : FoeEscapeMove
{
    public override bool needMoveObject => true;

    protected override bool Tires => true;
    protected override bool FleesLeft => enemy.footCenter.X > attackTarget?.footCenter.X;

    public override void enterPrepareAction(State? previous)
    {
        findTarget();
        RunOff();
    }
}
