namespace Game.Social;

public enum ClanPerTaskStatus
{
    None = 0, // not in a clan
    Start = 1, // ready to be started
    Cooldown = 2, // running
    CanClaim = 3,
    Refresh = 4, // resting
}

/// <summary>A task of the player's own: he starts it, waits and claims its reward. After some claims there is a rest.</summary>
public sealed partial class ClanPerTaskData : UnitSimpleData<ClanPerTaskConfig>
{
    public event Action<ClanPerTaskData>? prepareAction;

    public event Action<ClanPerTaskData>? cooldownAction;

    public event Action<ClanPerTaskData>? cooldownUpdateAction;

    public event Action<ClanPerTaskData>? canClaimAction;

    public event Action<ClanPerTaskData>? claimAction;

    public event Action<ClanPerTaskData>? refreshAction;

    public event Action<ClanPerTaskData>? refreshUpdateAction;

    [Saved("st")] public ClanPerTaskStatus status { get; private set; }

    /// <summary>Number of claims since the last rest.</summary>
    [Saved("cc")] public int claimCount { get; private set; }

    /// <summary>The end of the task or the rest, in server seconds.</summary>
    [Saved("tt")] public int targetTime { get; private set; }

    public string redPointKey => $"ClanPerTask{id}";

    public void joinClan()
    {
        if (status == ClanPerTaskStatus.None)
            setStart();
    }

    public void quitClan() => (status, claimCount, targetTime) = (ClanPerTaskStatus.None, 0, 0);

    public void setStart() => Become(ClanPerTaskStatus.Start, 0, prepareAction);

    public void setCooldown() => Become(ClanPerTaskStatus.Cooldown, NTPManager.Instance.time + config.cooldown, cooldownAction);

    public void setCanClaim() => Become(ClanPerTaskStatus.CanClaim, 0, canClaimAction);

    public bool setClaim()
    {
        if (status != ClanPerTaskStatus.CanClaim)
            return false;

        claimCount++;
        claimAction?.Invoke(this);
        if (config.refreshTime >= 1 && claimCount >= config.claimCount)
            setRefresh();
        else
            setStart();
        return true;
    }

    public void updateByNtpTime(int ntpTime)
    {
        if (targetTime - ntpTime > NTPManager.LongestSetBack + Math.Max(config.cooldown, config.refreshTime))
            targetTime = ntpTime; // a wrong clock was far ahead
        switch (status)
        {
            case ClanPerTaskStatus.Cooldown when ntpTime < targetTime: cooldownUpdateAction?.Invoke(this); break;
            case ClanPerTaskStatus.Cooldown: setCanClaim(); break;
            case ClanPerTaskStatus.Refresh when ntpTime < targetTime: refreshUpdateAction?.Invoke(this); break;
            case ClanPerTaskStatus.Refresh: setCooldownByRefresh(ntpTime); break;
        }
    }

    private void setRefresh()
    {
        claimCount = 0;
        Become(ClanPerTaskStatus.Refresh, NTPManager.Instance.time + config.refreshTime, refreshAction);
    }

    /// <summary>Starts the task automatically at the end of the rest, also if the game was closed then.</summary>
    private void setCooldownByRefresh(int ntpTime)
    {
        if (ntpTime - targetTime < config.cooldown)
            Become(ClanPerTaskStatus.Cooldown, targetTime + config.cooldown, cooldownAction);
        else
            setCanClaim();
    }

    private void Become(ClanPerTaskStatus next, int until, Action<ClanPerTaskData>? tell)
    {
        (status, targetTime) = (next, until);
        tell?.Invoke(this);
    }
}
