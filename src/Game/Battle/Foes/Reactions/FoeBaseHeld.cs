namespace Game.Battle;

/// <summary>
/// A hit keeps the foe from fighting for a while: it flinches, and for the rest of the time shows what holds it.
/// </summary>
public abstract class FoeBaseHeld : FoeBaseState
{
    private float _currentDelay;
    private float _delay;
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
        _currentDelay = 0;
        _delay = PlayFirst();
        rest = Math.Max(WholeTime - _delay, 0);
    }

    public override void Update(float dt)
    {
        base.Update(dt);
        if (isStateOver)
            return;

        _currentDelay += dt;
        if (_currentDelay < _delay)
            return;

        if (rest <= 0)
        {
            stateOver();
            return;
        }

        _currentDelay = 0;
        _delay = rest;
        rest = 0;
        PlayRest();
    }

    /// <returns>The length of the animation, in seconds.</returns>
    protected abstract float PlayFirst();

    protected virtual void PlayRest() { }
}
