using Game.Meta.Weapons;

namespace Game.Battle.Heroes;

/// <summary>One number for how strong he is. It is worked out at the end of a frame in which something changed.</summary>
// TODO: weapon skills - their share of it
public partial class Hero
{
    private bool _powerDirty;

    public double power { get; private set; }

    public Action<double>? changePowerAction { get; set; }

    public void setPowerDirty() => _powerDirty = true;

    public double getPower() => getBasePower();

    /// <summary>What 50 strikes do.</summary>
    public double getBasePower()
    {
        var rate = normalDamageRate + weaponTypeRate();
        return ins.attackObj.baseValueResult * (1 + rate) * 50;
    }

    private double weaponTypeRate() => curWeaponData?.config.weaponType switch
    {
        WeaponCategory.Fist => fistNormalDamageRate,
        WeaponCategory.Sword => swordNormalDamageRate,
        WeaponCategory.Blade => bladeNormalDamageRate,
        WeaponCategory.Stick => stickNormalDamageRate,
        _ => 0,
    };

    private void startPower() => setPowerDirty();

    private void updatePower()
    {
        if (!_powerDirty)
            return;

        _powerDirty = false;
        power = getPower();
        changePowerAction?.Invoke(power);
    }

    private void stopPower() => _powerDirty = false;
}
