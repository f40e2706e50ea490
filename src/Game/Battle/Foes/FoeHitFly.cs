namespace Game.Battle.Foes;

/// <summary>A blow has knocked the foe into the air.</summary>
// TODO: foes - what blows do to them
public partial class FoeHitFly : FoeBaseState
{
    /// <summary>It was on its feet again when the state was left.</summary>
    public bool exitWhenGetUp { get; private set; }

    public override string _nextStateType => enemyData.moveStateType;

    public override void DidEnter(State? previous)
    {
        base.DidEnter(previous);
        exitWhenGetUp = true;
        stateOver();
    }
}
