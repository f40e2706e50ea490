/*
 * Fills ignorePrevState from the data key ignorePreviousState, so the two names differ.
 */
namespace Game.Battle;

partial class FoePrepareConfig
{
    [Read("ignorePreviousState")] public bool ignorePrevState { get; private set; }
}
