/*
 * Adds a switch to the death settings, false by default.
 */
namespace Game.Battle;

partial class FoeDeathConfig
{
    [Read] public bool dropMuliGold { get; private set; }
}
