namespace Game.Battle;

/// <summary>No pause at all: a leader only gives orders, and needs no rest from that.</summary>
public class FoeGroupDull : FoeBaseDull
{
    public override void DidEnter(State? previous)
    {
        base.DidEnter(previous);
        stateOver();
    }
}
