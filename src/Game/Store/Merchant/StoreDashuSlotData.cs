namespace Game.Store;

/// <summary>A slot of the merchant's shelf.</summary>
public sealed partial class DashuSlotConfig : NSConfigObject
{
    /// <summary>The best stage at which it opens; 0 if it is always open.</summary>
    [Read] public int stage { get; private set; }

    /// <summary>Gems for opening it earlier; negative if that is impossible.</summary>
    [Read("gem")] public double cost { get; private set; }

    [Read] public int pool { get; private set; }

    /// <summary>1 or 2 forces that way to pay for its item; with -1 the shelf decides.</summary>
    [Read] public int costIndex { get; private set; } = IC.NotFound;
}

/// <summary>Whether the player has opened a slot of the merchant's shelf.</summary>
public sealed class StoreDashuSlotData : UnitSimpleData<DashuSlotConfig>
{
    public event Action<EducationData, StoreDashuSlotData>? unlockEvent;

    public bool isUnlock { get; private set; }

    public int stage => config.stage;

    public double cost => config.cost;

    /// <returns>Whether it was locked.</returns>
    public bool unlock(EducationData educationData)
    {
        if (isUnlock)
            return false;

        isUnlock = true;
        unlockEvent?.Invoke(educationData, this);
        return true;
    }

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData["isUnlock"] = isUnlock;
        return base.toCacheData();
    }

    protected override void Load(Dictionary<string, object?>? saved) => isUnlock = saved.boolValue("isUnlock", stage == 0);
}
