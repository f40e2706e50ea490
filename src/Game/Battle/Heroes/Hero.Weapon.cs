namespace Game.Battle;

/// <summary>What the hero fights with, and how that makes him strike.</summary>
public partial class Hero
{
    /// <summary>Weapons whose own looks say how he strikes, also under a costume.</summary>
    private static readonly HashSet<int> StrikingTheirOwnWay = [2304, 3305];

    private static readonly Dictionary<int, int> WeaponSources = new()
    {
        [WeaponCategory.Fist] = UnitHurtSource.FistNormal,
        [WeaponCategory.Sword] = UnitHurtSource.SwordNormal,
        [WeaponCategory.Blade] = UnitHurtSource.BladeNormal,
        [WeaponCategory.Stick] = UnitHurtSource.StickNormal,
    };

    /// <summary>The weapon in use; none when his hands are empty.</summary>
    public EquipmentInstance? curWeaponData =>
        isNormal ? tryUseWeapon ?? (tryUseSuitData ?? ins.data.suitData)?.weapon : ins.data.weaponInstance;

    public bool needWeaponDots => curWeaponData?.needWeaponDots == true;

    /// <summary>Bare hands strike like fists.</summary>
    public int weaponType => curWeaponData?.config.weaponType ?? WeaponCategory.Fist;

    public bool hasFist => hasWeapon(WeaponCategory.Fist);

    public bool hasSword => hasWeapon(WeaponCategory.Sword);

    public bool hasBlade => hasWeapon(WeaponCategory.Blade);

    public bool hasStick => hasWeapon(WeaponCategory.Stick);

    /// <summary>What his plain strikes count as, one of <see cref="UnitHurtSource"/>; 0 for bare hands.</summary>
    public int weaponSource => curWeaponData is { } weapon ? WeaponSources.GetValueOrDefault(weapon.config.weaponType) : 0;

    public bool getSkinParamsByWeapon => curWeaponData is { } weapon && StrikingTheirOwnWay.Contains(weapon.config.id);

    /// <summary>So many strikes take turns.</summary>
    public int aniMax => skinIns.config.Attack?.AniMax ?? 1;

    /// <summary>Seconds of the first phase of a strike.</summary>
    public float aniDelay => StrikingSkin.Attack?.AniDelay ?? 0;

    /// <summary>Seconds of the second phase.</summary>
    public float overDelay => StrikingSkin.Attack?.OverDelay ?? 0;

    /// <summary>The distance that he keeps to his target.</summary>
    public float moveGap => StrikingSkin.melee?.MoveGap ?? 0;

    public float range => StrikingSkin.melee?.Range ?? 0;

    private SkinConfig StrikingSkin => getSkinParamsByWeapon && weaponSkinIns is { } weapon ? weapon.config : skinIns.config;

    public bool hasWeapon(int category) => curWeaponData?.config.weaponType == category;
}
