namespace Game.Modes;

public enum TourFriendChestStatus { Lock, Unlock, Open }

public sealed partial class TourFriendChestConfig : NSConfigObject
{
    [Read] public int unlockFriend { get; private set; }

    /// <summary>Seconds between two openings.</summary>
    [Read] public int interval { get; private set; }

    /// <summary>The number of picks for the first chests.</summary>
    [Read] public List<int> sequence { get; private set; } = [];
}

/// <summary>The chest on the island. Friends unlock it; from then on it can be opened once in every interval.</summary>
public sealed partial class TourFriendChestData : UnitSimpleData<TourFriendChestConfig>
{
    public const int NotDrawn = -1;

    public TourFriendChestData() => timeObj.startEvent += Open;

    public event Action? statusChangeAction;

    [Saved("s")] public TourFriendChestStatus status { get; private set; }
    [Saved("tt")] public UpdateTimeObject timeObj { get; } = new() { name = nameof(TourDataRoot), type = UpdateTimeType.Interval };

    /// <summary>Number of chests that were paid out and closed.</summary>
    [Saved("c")] public int count { get; private set; }

    /// <summary>The number of the pick that opens this chest.</summary>
    [Saved("moc")] public int minOpenCount { get; private set; } = NotDrawn;

    public bool unlock()
    {
        if (status != TourFriendChestStatus.Lock)
            return false;

        status = TourFriendChestStatus.Unlock;
        timeObj.start();
        return true;
    }

    /// <summary>The number of the pick that opens this chest: fixed for the first chests, then drawn once for each.</summary>
    public int PicksToOpen(int friendCount)
    {
        if (count < config.sequence.Count)
            return config.sequence[count];

        if (minOpenCount == NotDrawn && friendCount >= 1)
            minOpenCount = IntConvert.toCCRandomIndex(friendCount) + 1;
        return minOpenCount;
    }

    public void setMinOpenCount(int count) => minOpenCount = count;

    public void closeChest()
    {
        count++;
        minOpenCount = NotDrawn;
        status = TourFriendChestStatus.Unlock;
        statusChangeAction?.Invoke();
    }

    public bool updateByNtpTime(int ntpTime) => status != TourFriendChestStatus.Lock && timeObj.updateByNtpTime(ntpTime);

    protected override void updateValue() => timeObj.interval = config.interval;

    private void Open()
    {
        if (status == TourFriendChestStatus.Lock)
            return;

        status = TourFriendChestStatus.Open;
        statusChangeAction?.Invoke();
    }
}
