using Game.Data;

namespace Game.Meta.Weapons;

public sealed class WeaponDataRoot : SimpleDataRoot<WeaponConfig, WeaponData, WeaponConfigRoot>;
