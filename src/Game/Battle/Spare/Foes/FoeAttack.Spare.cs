/*
 * Gives the attack's settings as melee settings, or null for another type.
 */
namespace Game.Battle;

partial class FoeAttack
{
    public FoeMeleeAttackConfig? meleeConfig => config as FoeMeleeAttackConfig;
}
