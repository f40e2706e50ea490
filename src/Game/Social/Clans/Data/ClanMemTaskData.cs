using Messages;

namespace Game.Social;

public enum ClanMemTaskStatus
{
    None = 0, // not in a clan
    Lock = 1,
    Unlock = 2, // the goal is reached, and the reward waits
    Claim = 4,
    Over = 5, // the goal was reached without him
}

/// <summary>This week's goal of the whole clan. Its counts only change with the server's records.</summary>
public sealed partial class ClanMemTaskData : UnitSimpleData<ClanMemTaskConfig>
{
    public event Action<ClanMemTaskData>? lockAction;

    public event Action<ClanMemTaskData>? unlockAction;

    public event Action<ClanMemTaskData>? claimAction;

    public event Action<ClanMemTaskData>? overAction;

    public event Action<ClanMemTaskData>? updateAction;

    public event Action<ClanMemTaskData>? resetAction;

    [Saved("st")] public ClanMemTaskStatus status { get; private set; }

    public string key { get; private set; } = "";

    public DescObject descObj { get; private set; } = null!;

    public string desc => descObj.getResult();

    public ClanMemTaskModel? model { get; private set; }

    /// <summary>The contributions of all members.</summary>
    [Saved("c")] public int count { get; private set; }

    /// <summary>The player's contributions.</summary>
    [Saved("huc")] public int hadUploadCount { get; private set; }

    public string redPointKey => $"ClanMemTask{id}";

    public bool canUploadCount => status <= ClanMemTaskStatus.Lock && hadUploadCount < config.eachLimit;

    public void joinClan() => reset();

    public void reset()
    {
        (count, hadUploadCount) = (0, 0);
        Become(ClanMemTaskStatus.Lock, resetAction);
    }

    public void quitClan() => (count, hadUploadCount, status) = (0, 0, ClanMemTaskStatus.None);

    public void updateByModel(ClanMemTaskModel model, ClanData clanData)
    {
        (this.model, count, hadUploadCount) = (model, model.Count, model.UploadCount);
        updateAction?.Invoke(this);
        var isReached = count >= config.maxLimit;
        if (status == ClanMemTaskStatus.Unlock && !isReached)
            Become(ClanMemTaskStatus.Lock, lockAction);
        if (status != ClanMemTaskStatus.Lock || !isReached)
            return;

        if (hadUploadCount < 1)
            Become(ClanMemTaskStatus.Over, overAction);
        else if (clanData.HasClaimed(this))
            Become(ClanMemTaskStatus.Claim, claimAction);
        else
            Become(ClanMemTaskStatus.Unlock, unlockAction);
    }

    /// <summary>How much an action of the player contributes to this task.</summary>
    /// <param name="pending">Earlier contributions that are not in a record of the server yet.</param>
    public double statCount(TaskParameters ps, double pending = 0)
    {
        if (!canUploadCount || ps.type != config.type || (ps.type == TaskType.CQBX && !config.chestId.Contains(ps.chestId)))
            return 0;

        var room = Math.Min(config.eachLimit - hadUploadCount, config.maxLimit - count) - pending;
        return Math.Max(0, Math.Min(Math.Truncate(ps.cnt), room));
    }

    public bool setClaim()
    {
        if (status != ClanMemTaskStatus.Unlock)
            return false;

        Become(ClanMemTaskStatus.Claim, claimAction);
        return true;
    }

    protected override void updateValue()
    {
        key = config.CountKey;
        descObj = new DescObject(config.desc).Whole("[count]", () => config.maxLimit);
    }

    private void Become(ClanMemTaskStatus next, Action<ClanMemTaskData>? tell)
    {
        status = next;
        tell?.Invoke(this);
    }
}
