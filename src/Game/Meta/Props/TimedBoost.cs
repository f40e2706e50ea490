namespace Game.Meta;

/// <summary>An effect that props switch on for a while. Its time runs on while the game is closed.</summary>
/// <param name="unitTime">The seconds that one unit of a prop brings.</param>
/// <param name="flagKey">Where the save says whether it is on.</param>
/// <param name="timeKey">Where the save has its end.</param>
/// <param name="updated">Hears every change of the remaining time.</param>
/// <param name="switched">Hears it go on and off.</param>
public sealed class TimedBoost(int unitTime, string flagKey, string timeKey, Action updated, Action switched)
{
    public bool IsOn { get; private set; }

    /// <summary>The server time at which it ends.</summary>
    public int TargetTime { get; private set; }

    /// <summary>In seconds, as of the last tick.</summary>
    public int RemainTime { get; private set; }

    /// <summary>Starts it, or adds to the time that it has left.</summary>
    public void Extend(int units)
    {
        var (now, wasOn) = (NTPManager.Instance.time, IsOn);

        // It may have run out since the last tick, or while the game was closed: the new time is not lost to that.
        TargetTime = (wasOn ? Math.Max(TargetTime, now) : now) + units * unitTime;
        (RemainTime, IsOn) = (TargetTime - now, true);
        updated();
        if (!wasOn)
            switched();
    }

    /// <returns>Whether it has just ended.</returns>
    public bool Tick(int ntpTime)
    {
        if (!IsOn)
            return false;

        RemainTime = Math.Max(0, TargetTime - ntpTime);
        updated();
        if (RemainTime > 0)
            return false;

        SwitchOff();
        return true;
    }

    public void SwitchOff()
    {
        IsOn = false;
        switched();
    }

    public void Load(Dictionary<string, object?>? saved)
    {
        IsOn = saved.boolValue(flagKey);
        TargetTime = IsOn ? saved.intValue(timeKey) : 0;
        RemainTime = IsOn ? Math.Max(0, TargetTime - NTPManager.Instance.time) : 0;
    }

    public void Save(Dictionary<string, object?> saved)
    {
        saved[flagKey] = IsOn;
        if (IsOn)
            saved[timeKey] = TargetTime;
    }
}
