namespace Game.Battle;

/// <summary>The pause of a leader that only gives orders: it ends at once.</summary>
public class FoeGroupDull : FoeBaseDull
{
    public override void DidEnter(State? previous)
    {
        base.DidEnter(previous);
        stateOver();
    }
}
