namespace Game.Meta;

/// <summary>A temporary effect that props start. Its time also runs while the game is closed.</summary>
/// <param name="unitTime">The seconds that one unit of a prop gives.</param>
/// <param name="flagKey">The key in the saved data that says whether the boost is active.</param>
/// <param name="timeKey">The key in the saved data for its end.</param>
/// <param name="updated">Called at every change of the remaining time.</param>
/// <param name="switched">Called when the boost starts or ends.</param>
public sealed class TimedBoost(int unitTime, string flagKey, string timeKey, Action updated, Action switched)
{
    public bool IsOn { get; private set; }

    /// <summary>Server time at which the boost ends.</summary>
    public int TargetTime { get; private set; }

    /// <summary>The remaining seconds at the last update.</summary>
    public int RemainTime { get; private set; }

    /// <summary>Starts the boost, or extends it.</summary>
    public void Extend(int units)
    {
        var (now, wasOn) = (NTPManager.Instance.time, IsOn);

        // Starts from now if the boost has ended since the last update, so that none of the new time is lost.
        TargetTime = (wasOn ? Math.Max(TargetTime, now) : now) + units * unitTime;
        (RemainTime, IsOn) = (TargetTime - now, true);
        updated();
        if (!wasOn)
            switched();
    }

    /// <returns>Whether the boost has just ended.</returns>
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
