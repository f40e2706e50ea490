namespace Game.Battle;

/// <summary>No entrance: the foe is on the field at once, hidden until its next state shows it.</summary>
public class FoeBambooPrepare : FoeBaseEntrance
{
    public override bool endVisible => false;

    public override void DidEnter(State? previous)
    {
        base.DidEnter(previous);
        Conceal(previous);
        if (previous == null)
            resetPos();
        runOverAction();
    }
}
