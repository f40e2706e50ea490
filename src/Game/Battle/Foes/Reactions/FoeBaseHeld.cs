namespace Game.Battle;

/// <summary>
/// A hit keeps the foe from fighting for a while: it flinches, and for the rest of the time shows what holds it.
/// </summary>
public abstract class FoeBaseHeld : FoeBaseState
{
    private float rest;

    public override string _nextStateType => enemyData.moveStateType;

    public override bool needStatusObject => false;

    /// <summary>Seconds of the whole state. It always lasts at least as long as the first animation.</summary>
    protected abstract float WholeTime { get; }

    public override void Init(StateMachine machine)
    {
        base.Init(machine);
        validNextStates.Add(enemyData.moveStateType);
    }

    public override void DidEnter(State? previous)
    {
        base.DidEnter(previous);
        enemy.removeLinearVelocity();
        var length = PlayFirst();
        Clock.Start(length);
        rest = Math.Max(WholeTime - length, 0);
    }

    public override void Update(float dt)
    {
        base.Update(dt);
        if (isStateOver)
            return;

        if (!Clock.Passed(dt))
            return;

        if (rest <= 0)
        {
            stateOver();
            return;
        }

        Clock.Start(rest);
        rest = 0;
        PlayRest();
    }

    /// <returns>The length of the animation, in seconds.</returns>
    protected abstract float PlayFirst();

    protected virtual void PlayRest() { }
}
