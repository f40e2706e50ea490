/*
 * Forwards taps and attack-button touches to the current state; the static lambdas get their
 * argument through TellCurrent, so they capture nothing.
 */
namespace Game.Battle;

partial class StateMachine
{
    public T? GetInitState<T>() where T : State => GetState<T>(initType);

    public void click() => TellCurrent(static (state, _) => state.click(), 0);

    public void attackBtnTouchBeginEvent(float direction) =>
        TellCurrent(static (state, direction) => state.attackBtnTouchBeginEvent(direction), direction);
}
