namespace Game.Store;

public enum FirstPayStatus
{
    /// <summary>The player has bought nothing at the till yet.</summary>
    Locked = 0,

    Unlocked = 1,
    Claimed = 2,
}

/// <summary>When the gift for the first purchase is offered after a defeat.</summary>
public sealed partial class StoreFirstPayGuideConfig : NSConfigObject
{
    [Read] public int unlockStage { get; private set; }

    /// <summary>Number of days after the registration in which it is offered.</summary>
    [Read] public int duration { get; private set; }

    /// <summary>For each offer of a day, the required number of defeats in the main line.</summary>
    [Read] public List<int> main { get; private set; } = [];

    /// <summary>The same for trials.</summary>
    [Read] public List<int> trial { get; private set; } = [];
}

/// <summary>Today's defeats, and the offers that followed.</summary>
public sealed partial class StoreFirstPayGuideData : UnitSimpleData<StoreFirstPayGuideConfig>, IUpdateTimeObject
{
    [Saved("targetTime")] private UpdateTimeObject timeObject { get; } = new() { name = "firstPayGuide" };

    public StoreFirstPayGuideData() => timeObject.startEvent += () => mainCount = trialCount = mainFailCount = trialFailCount = 0;

    [Saved] public int mainCount { get; set; }

    [Saved] public int trialCount { get; set; }

    [Saved] public int mainFailCount { get; set; }

    [Saved] public int trialFailCount { get; set; }

    public bool canMainPop() => mainCount < config.main.Count && mainFailCount >= config.main[mainCount];

    public bool canTrialPop() => trialCount < config.trial.Count && trialFailCount >= config.trial[trialCount];

    public bool updateByNtpTime(int ntpTime) => timeObject.updateByNtpTime(ntpTime);
}
