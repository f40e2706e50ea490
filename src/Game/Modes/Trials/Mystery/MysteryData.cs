using Messages;

namespace Game.Modes;

/// <summary>A mystery: the tickets counted for it, and the results of its last opening.</summary>
public sealed partial class MysteryData : UnitSimpleData<MysteryConfig>
{
    /// <summary>Raised once a second while it is open.</summary>
    public event Action? updateEvent;

    [Saved] public bool isOpen { get; private set; }

    /// <summary>In server seconds.</summary>
    [Saved] public int beginTime { get; private set; }

    /// <summary>The last second in which it is open.</summary>
    [Saved] public int endTime { get; private set; }

    [Saved] public int count { get; private set; }

    /// <summary>Whether the player has been told that it is open.</summary>
    [Saved] public bool isAnnounced { get; internal set; }

    /// <summary>The trial in which it is played.</summary>
    [Saved] public string trial { get; private set; } = "";

    [Saved] public string weaponType { get; private set; } = "";

    [Saved] public int equipment { get; private set; }

    /// <summary>The weapon types that are not drawn yet. None is repeated until all have been drawn.</summary>
    public List<string> weapon { get; private set; } = [];

    /// <summary>The weapon type that the menu shows, also while it is closed.</summary>
    public string wt => isOpen && weaponType.Length > 0 ? weaponType : config.weapon.FirstOrDefault("");

    /// <summary>The form in which the server shows it to the clan.</summary>
    public TrialSetQuery query =>
        new() { Module = config.module, BeginTime = beginTime, EndTime = endTime, WeaponType = weaponType, Equipment = equipment };

    public void addCount(MysteryDataRoot dataRoot, int curFloor, int energy)
    {
        if (config.disable || curFloor < config.openFloor || isOpen)
            return;

        count += energy;
        if (count >= config.count)
            open(dataRoot, curFloor);
    }

    public void open(MysteryDataRoot dataRoot, int curFloor)
    {
        (count, isOpen, isAnnounced, beginTime) = (0, true, false, NTPManager.Instance.time);
        endTime = beginTime + config.duration;
        trial = config.trial.getRandomOne()!;
        if (weapon.Count == 0)
            weapon.AddRange(config.weapon);
        weaponType = weapon.getRandomOneByRemove()!;
        var quality = config.getQualityConfig(curFloor).weights.getRandomOneByWeight()!.quality;
        equipment = dataRoot.getRewardData(quality, weaponType)?.getReward() ?? 0;
    }

    public void close() => isOpen = false;

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData.setList("weapon", weapon);
        return base.toCacheData();
    }

    internal void Tick() => updateEvent?.Invoke();

    protected override void Load(Dictionary<string, object?>? saved) =>
        weapon = saved == null ? [.. config.weapon] : saved.stringListValue("weapon").FindAll(config.weapon.Contains);
}
