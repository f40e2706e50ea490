namespace Game.Store;

/// <summary>The player's battle pass. Each period of its schedule is a season, which starts unpaid and at level 0.</summary>
public sealed partial class BPDataRoot : PassDataRoot<BPConfig, BPRewardData, BPData, BPConfigRoot, BPCycleData, BPActiveData>
{
    private readonly OtherSeasons seasons = new();

    /// <summary>Raised while the old season's rewards and purchase can still be read.</summary>
    public event Action? SeasonEnding;

    /// <summary>The period of the season; 0 before the first.</summary>
    [Saved] public int period { get; private set; }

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
        if (openData?.model is not { } model || model.Period == period && !seasons.Has(openData.beginTime))
            return false;

        var goesOn = period == 0 && cycle.targetTime >= NTPManager.Instance.time;
        period = model.Period;
        if (!goesOn)
            reset();
        return true;
    }

    public void reset()
    {
        SeasonEnding?.Invoke();
        var number = period;
        var isKnown = seasons.GoTo(this, openData?.beginTime ?? 0);
        period = number;
        if (isKnown)
            TellStart();
        else
            BeginCycle(cycle.getBPId(period), "setNextBP:{0} not found");
    }

    protected override void Load(Dictionary<string, object?>? parameters)
    {
        base.Load(parameters);
        seasons.Load(this, parameters, openData?.beginTime ?? 0, before: JsonParse.DeserializeObject(parameters.stringValue("ls", null)));
    }
}

public sealed class BPCycleData : PassCycleData
{
    public int getBPId(int period) => TableOf(period);
}
