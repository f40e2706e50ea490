namespace Game.Battle;

/// <summary>In place of a blow the foe does something else, which takes as long as its figure needs for it.</summary>
public abstract class FoeBaseGestureAttack : FoeBaseAttack
{
    private PhaseTimer timer;

    public override void DidEnter(State? previous)
    {
        base.DidEnter(previous);
        timer.Start(runStayAction());
    }

    public override void Update(float dt)
    {
        base.Update(dt);
        if (!isStateOver && timer.Passed(dt))
            stateOver();
    }

    /// <returns>Seconds that it takes.</returns>
    protected abstract float runStayAction();
}
