namespace Game.Battle;

/// <summary>An attack without a strike: the foe does something else, for as long as the animation takes.</summary>
public abstract class FoeBaseGestureAttack : FoeBaseAttack
{
    public override void DidEnter(State? previous)
    {
        base.DidEnter(previous);
        Clock.Start(runStayAction());
    }

    public override void Update(float dt)
    {
        base.Update(dt);
        if (!isStateOver && Clock.Passed(dt))
            stateOver();
    }

    /// <returns>Seconds that the action takes.</returns>
    protected abstract float runStayAction();
}
