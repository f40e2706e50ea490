namespace Game.Events;

public enum HDSfPhaseDataStatus
{
    Locked = 0, Unlocked = 1, Claimed = 2,
}

/// <summary>A saying: which of its words are lit, and whether its reward is claimed.</summary>
public sealed class HDSfPhaseData : StatusData<HDSfPhaseConfig, HDSfPhaseDataStatus>, IGoal
{
    public event Action<HDSfPhaseData>? unlockEvent, claimEvent;

    public HDContentData parent { get; internal set; } = null!;

    public List<HDSfWordData> wordList { get; private set; } = [];

    public int rewardId { get; private set; } = IC.NotFound;

    public HDSfPhaseRewardConfig? reward => parent.config.sfPhaseReward.GetValueOrDefault(rewardId);

    public bool IsReady => status == HDSfPhaseDataStatus.Unlocked;

    public SimpleRewardListConfig Reward => reward?.reward ?? [];

    public void setReward(int rewardId) => this.rewardId = rewardId;

    /// <summary>Lights the first dark word with that id; the last one completes the saying.</summary>
    /// <returns>Whether there was one.</returns>
    public bool Light(int wordId)
    {
        if (wordList.Find(word => !word.unlocked && word.config.id == wordId) is not { } dark)
            return false;

        dark.unlock();
        if (wordList.TrueForAll(static word => word.unlocked))
            unlock();
        return true;
    }

    public void unlock() => Move(HDSfPhaseDataStatus.Locked, HDSfPhaseDataStatus.Unlocked, unlockEvent);

    public bool claim() => Move(HDSfPhaseDataStatus.Unlocked, HDSfPhaseDataStatus.Claimed, claimEvent);

    public void reset()
    {
        wordList.ForEach(static word => word.reset());
        (status, rewardId) = (HDSfPhaseDataStatus.Locked, IC.NotFound);
    }

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData["word"] = wordList.ConvertAll<object?>(static word => word.toCacheData());
        cacheData.setInt("status", (int)status);
        cacheData.setInt("rewardId", rewardId);
        return base.toCacheData();
    }

    protected override void reloadDataByConfig()
    {
        base.reloadDataByConfig();
        LoadWords([]);
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        (id, status, rewardId) = (config.id, (HDSfPhaseDataStatus)parameters.intValue("status"), parameters.intValue("rewardId"));
        LoadWords(parameters.dictionaryListValue("word"));
    }

    private void LoadWords(List<Dictionary<string, object?>?> saved)
    {
        wordList = config.wordList.ConvertAll(static _ => new HDSfWordData());
        foreach (var (index, word) in wordList.Index())
            word.reloadData(saved.ElementAtOrDefault(index), config.wordList[index]);
    }
}

/// <summary>One word of a saying.</summary>
public sealed partial class HDSfWordData : UnitSimpleData<HDSfWordConfig>
{
    [Saved("u")] public bool unlocked { get; private set; }

    public void unlock() => unlocked = true;

    public void reset() => unlocked = false;
}
