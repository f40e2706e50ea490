namespace Game.Store;

/// <summary>The player's battle pass. Each period of its schedule is a season, which starts unpaid and at level 0.</summary>
public sealed partial class BPDataRoot : PassDataRoot<BPConfig, BPRewardData, BPData, BPConfigRoot, BPCycleData, BPActiveData>
{
    /// <summary>Raised while the old season's rewards and purchase can still be read.</summary>
    public event Action? SeasonEnding;

    /// <summary>The period of the season; 0 before the first.</summary>
    [Saved] public int period { get; private set; }

    // When this season and the one before have begun.
    [Saved("b")] private int begin { get; set; }
    [Saved("lb")] private int lastBegin { get; set; }

    /// <summary>The season before, as it was saved at its end.</summary>
    [Saved("ls")] private string lastSeason { get; set; } = "";

    public OpenData? openData => OpenDataHandler.Find(config.open);

    public bool isOpen => openData is { isOpen: true };

    public int RemainTime => openData?.remainTime ?? 0;

    public override int TrackCount => 2;

    public override RewardChannel rewardChannel => BPConfigRoot.rewardChannel;

    public override string module => EduModule.BattlePass;

    /// <returns>False if it was unlocked already.</returns>
    public bool unlock()
    {
        if (isUnlock)
            return false;

        isUnlock = true;
        setNextBP();
        return true;
    }

    /// <summary>Switches to the server's current period. False if it is the same, or unknown.</summary>
    public bool setNextBP()
    {
        if (openData?.model is not { } model)
            return false;
        if (model.Period == period)
            return BringBack();

        var goesOn = period == 0 && cycle.targetTime >= NTPManager.Instance.time;
        period = model.Period;
        if (!goesOn)
            reset();
        return true;
    }

    public void reset()
    {
        SeasonEnding?.Invoke();
        (lastSeason, lastBegin, begin) = (AsText(), begin, openData?.beginTime ?? 0);
        BeginCycle(cycle.getBPId(period), "setNextBP:{0} not found");
    }

    /// <summary>
    /// Returns to the last season if the machine's clock was ahead when it ended, and is right again. This one goes on in its own time.
    /// </summary>
    private bool BringBack()
    {
        if (begin == 0)
        {
            begin = openData!.beginTime; // an older save doesn't tell
            return true;
        }

        if (!openData!.BeganAt(lastBegin) || openData.BeganAt(begin) || JsonParse.DeserializeObject(lastSeason) is not { } last)
            return false;

        SeasonEnding?.Invoke(); // if the clock was ahead by more than one season, this one is never played
        var (number, text, times) = (period, AsText(), (begin, lastBegin));
        initialize();
        reloadByData(last, config);
        (period, lastSeason, (lastBegin, begin)) = (number, text, times);
        TellStart();
        return true;
    }

    private string AsText()
    {
        lastSeason = "";
        return JsonParse.SerializeObject(toCacheData());
    }
}

public sealed class BPCycleData : PassCycleData
{
    public int getBPId(int period) => TableOf(period);
}
