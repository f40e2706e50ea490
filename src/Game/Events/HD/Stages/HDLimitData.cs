namespace Game.Events;

/// <summary>How often a day the player can take an offer of the dice board.</summary>
public sealed partial class HDLimitConfig : NSConfigObject
{
    [Read] public int count { get; private set; } = 1;

    /// <summary>The total of points from which the offer is made.</summary>
    [Read] public int unlockHDPoint { get; private set; }
}

/// <summary>How often the player has taken the offer today.</summary>
public sealed partial class HDLimitData : UnitSimpleData<HDLimitConfig>
{
    [Saved("targetTime")] private UpdateTimeObject timeObject { get; } = new() { name = "hddice", type = UpdateTimeType.Day };

    public HDLimitData() => timeObject.startEvent += () => SetCount(0);

    public event Action<HDLimitData>? updateCountEvent;

    [Saved] public int curCount { get; private set; }

    public int count => config.count;

    public int remainCount => count - curCount;

    public void useCount() => SetCount(curCount + 1);

    /// <returns>Whether a new day has begun.</returns>
    public bool updateByNtpTime(int ntpTime) => timeObject.updateByNtpTime(ntpTime);

    private void SetCount(int used)
    {
        curCount = used;
        updateCountEvent?.Invoke(this);
    }
}
