namespace Game.Battle;

/// <summary>The states of one unit, of which it is in one.</summary>
// TODO: states
public class StateMachine
{
    public Unit? unit { get; set; }

    public State? currentState { get; private set; }

    public void Update(float dt) { }

    public void FixUpdate(float dt) { }

    public void LateUpdate(float dt) { }

    public void End(bool disposed = true) => currentState = null;
}
