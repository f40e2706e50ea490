namespace Game.Store;

/// <summary>The equipment that the player may wish for from a chest.</summary>
public sealed partial class StoreItemWishConfig : NSConfigObject
{
    /// <summary>True for weapons, false for gear.</summary>
    [Read] public bool isWeapon { get; private set; }

    /// <summary>Limits it to a <see cref="WeaponCategory"/>; 0 for any.</summary>
    [Read] public int weaponType { get; private set; }

    public bool Allows(EquipmentConfig kind) =>
        kind is { isMaterial: false, quality.id: EquipmentQuality.Q5 } && kind.type == Equipment.Weapon == isWeapon
        && (weaponType == 0 || weaponType == (isWeapon ? kind.weaponType : kind.showWeaponCategory));
}

/// <summary>
/// The chance that a five-star piece is replaced by the chosen one. It rises with each miss, and is 1 once a week.
/// </summary>
public sealed partial class StoreItemWishData : UnitSimpleData<StoreItemWishConfig>, IUpdateTimeObject
{
    private const float Step = 0.1f;

    public StoreItemWishData() => timeObject.startEvent += () => SetRate(1);

    public event Action? changeSelectedEquipmentEvent, succRateChangeEvent;

    /// <summary>-1 for none.</summary>
    [Saved("e")] public int selectedEquipment { get; private set; } = IC.NotFound;

    [Saved("s")] public float succRate { get; private set; } = Step;

    [Saved("t")] public UpdateTimeObject timeObject { get; } = new() { name = "StoreItemWishData.refreshObject", type = UpdateTimeType.Week };

    public void selectEquipment(int equipment)
    {
        selectedEquipment = equipment;
        changeSelectedEquipmentEvent?.Invoke();
    }

    public bool checkSucc()
    {
        var comesTrue = succRate >= 1 || FloatConvert.toCCRandom01(1) < succRate; // a draw can be exactly 1
        SetRate(comesTrue ? Step : Math.Min(succRate + Step, 1));
        return comesTrue;
    }

    public void reset() => SetRate(Step);

    public bool updateByNtpTime(int ntpTime) => timeObject.updateByNtpTime(ntpTime);

    private void SetRate(float rate)
    {
        succRate = rate;
        succRateChangeEvent?.Invoke();
    }
}
