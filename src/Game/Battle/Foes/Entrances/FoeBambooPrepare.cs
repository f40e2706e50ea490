namespace Game.Battle;

/// <summary>No entrance at all: the foe is there unseen, and what it does next shows it.</summary>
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
