namespace Game.State;

/// <summary>The player's levels in the weapon types.</summary>
public partial class EducationData
{
    public event Action<WeaponData>? weaponNewStatusChangeEvent;

    public WeaponDataRoot? weaponDataRoot => WeaponDataHandler.Instance.dataRoot;

    public void addWeaponExp(WeaponData weapon, double amount)
    {
        if (weapon.addExp(amount))
        {
            if (weapon.getSkillByLevel(weapon.level) is { passive: true } skill && mainNode is { hadStartBattleOver: true })
                GuideAnimeManager.Instance.addPassiveSkillUnlockAnime(weapon, skill);
            unlockVanityHalfCost(weapon);
        }

        saveWeapon();
    }

    /// <summary>Adds the experience that this many levels take.</summary>
    public void addWeaponLevel(WeaponData weapon, int levels)
    {
        var exp = 0.0;
        var last = Math.Min((long)weapon.level + levels, weapon.config.maxLevel);
        for (var level = weapon.level; level < last; level++)
            exp += weapon.getNeedExpByLevel(level);
        addWeaponExp(weapon, exp);
    }

    public void viewWeapon(WeaponData weapon)
    {
        if (weapon.newStatus != WeaponDataStatus.Unlocked)
            return;

        weapon.newStatus = WeaponDataStatus.Viewed;
        saveWeapon();
        weaponNewStatusChangeEvent?.Invoke(weapon);
    }

    public void viewWeaponLevel(WeaponData weapon) => SaveIf(weapon.viewWeaponLevel(), saveWeapon);

    private void addWeaponExp(int weapon, double exp)
    {
        if (weaponDataRoot?.getData(weapon) is { } data)
            addWeaponExp(data, exp);
    }

    public void saveWeapon() => addCacheData("weapon");
}
