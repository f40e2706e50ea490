/*
 * Adds the switch ignoreAttack to the hurt settings, false by default.
 */
namespace Game.Battle;

partial class FoeHurtConfig
{
    [Read] public bool ignoreAttack { get; private set; }
}
