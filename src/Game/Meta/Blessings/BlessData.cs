namespace Game.Meta;

/// <summary>What has given a blessing.</summary>
public static class BlessSourceType
{
    public const string WeekHD = "weekHD";
}

/// <summary>The player's data of one blessing: whether it is active, and until when.</summary>
public sealed partial class BlessData : UnitSimpleData<BlessConfig>, IWeightObject
{
    public event Action? blessActiveChangeEvent;

    /// <summary>Raised every second while the blessing is active, and at every change.</summary>
    public event Action? blessEffectUpdateEvent;

    [Saved] public bool active { get; private set; }

    /// <summary>The server time at which it ends.</summary>
    [Saved("et")] public int effectTime { get; private set; }

    public int weight => config.weight;

    public string name => config.localizedName;

    public int remainTime => effectTime - NTPManager.Instance.time;

    /// <summary>Starts the blessing. If it is already active, it lasts longer.</summary>
    public void addBless(int count)
    {
        // A blessing that ended while the game was closed is still marked as active.
        effectTime = Math.Max(active ? effectTime : 0, NTPManager.Instance.time) + count * config.effectTime;
        if (active)
            blessEffectUpdateEvent?.Invoke();
        else
            SetActive(true);
    }

    public void resetBless()
    {
        effectTime = 0;
        SetActive(false);
    }

    /// <returns>Whether the blessing has ended.</returns>
    public bool updateByNtpTime(int ntpTime)
    {
        var ends = active && ntpTime >= effectTime;
        if (ends)
            SetActive(false);
        else if (active)
            blessEffectUpdateEvent?.Invoke();
        return ends;
    }

    private void SetActive(bool value)
    {
        active = value;
        blessActiveChangeEvent?.Invoke();
        blessEffectUpdateEvent?.Invoke();
    }
}
