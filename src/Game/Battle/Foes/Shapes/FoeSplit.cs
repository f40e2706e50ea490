namespace Game.Battle.Foes.Shapes;

/// <summary>The foe falls apart into several.</summary>
// TODO: foes - those that fall apart
public class FoeSplit : FoeBaseState
{
    public override string sourceStateType => Split;

    public override string _nextStateType => enemyData.moveStateType;

    public override void DidEnter(State? previous)
    {
        base.DidEnter(previous);
        stateOver();
    }
}
