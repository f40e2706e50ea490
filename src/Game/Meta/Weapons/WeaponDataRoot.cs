/*
 * Gives the base root its weapon types and adds nothing more.
 */
namespace Game.Meta;

public sealed class WeaponDataRoot : SimpleDataRoot<WeaponConfig, WeaponData, WeaponConfigRoot>;
