namespace Game.Battle;

/// <summary>The hero's weapon, and the values of his strikes that depend on it.</summary>
public partial class Hero
{
    /// <summary>Ids of weapons whose own skin defines the strikes even under a costume.</summary>
    private static readonly HashSet<int> StrikingTheirOwnWay = [2304, 3305];

    private static readonly Dictionary<int, UnitHurtSource> WeaponSources = new()
    {
        [WeaponCategory.Fist] = UnitHurtSource.FistNormal,
        [WeaponCategory.Sword] = UnitHurtSource.SwordNormal,
        [WeaponCategory.Blade] = UnitHurtSource.BladeNormal,
        [WeaponCategory.Stick] = UnitHurtSource.StickNormal,
    };

    /// <summary>The weapon in use; null with bare hands.</summary>
    public EquipmentInstance? curWeaponData =>
        !isNormal ? ins.data.weaponInstance
        : tried != null ? tried.weapon
        : tryUseWeapon ?? (tryUseSuitData ?? ins.data.suitData)?.weapon;

    public bool needWeaponDots => curWeaponData?.needWeaponDots == true;

    /// <summary>One of <see cref="WeaponCategory"/>. Bare hands count as fists.</summary>
    public int weaponType => curWeaponData?.config.weaponType ?? WeaponCategory.Fist;

    public bool hasFist => hasWeapon(WeaponCategory.Fist);

    public bool hasSword => hasWeapon(WeaponCategory.Sword);

    public bool hasBlade => hasWeapon(WeaponCategory.Blade);

    public bool hasStick => hasWeapon(WeaponCategory.Stick);

    /// <summary>The source of normal strikes with this weapon; 0 for bare hands.</summary>
    public UnitHurtSource weaponSource => curWeaponData is { } weapon ? WeaponSources.GetValueOrDefault(weapon.config.weaponType) : UnitHurtSource.Normal;

    public bool getSkinParamsByWeapon => curWeaponData is { } weapon && StrikingTheirOwnWay.Contains(weapon.config.id);

    /// <summary>The number of strikes that take turns.</summary>
    public int aniMax => skinIns.config.Attack?.AniMax ?? 1;

    /// <summary>Length of a strike's first phase in seconds.</summary>
    public float aniDelay => StrikingSkin.Attack?.AniDelay ?? 0;

    /// <summary>Length of a strike's second phase in seconds.</summary>
    public float overDelay => StrikingSkin.Attack?.OverDelay ?? 0;

    /// <summary>The distance that the hero keeps from his target.</summary>
    public float moveGap => StrikingSkin.melee?.MoveGap ?? 0;

    private SkinConfig StrikingSkin => getSkinParamsByWeapon && weaponSkinIns is { } weapon ? weapon.config : skinIns.config;

    public bool hasWeapon(int category) => curWeaponData?.config.weaponType == category;
}
