namespace Game.Battle.Foes.Shapes;

/// <summary>The parts of a foe come together again.</summary>
// TODO: foes - those that fall apart
public class FoeCombine : FoeBaseState
{
    public override string sourceStateType => Combine;

    public override string _nextStateType => enemyData.prepareStateType;

    public override void DidEnter(State? previous)
    {
        base.DidEnter(previous);
        validNextStates.Add(enemyData.prepareStateType);
        stateOver();
    }
}
