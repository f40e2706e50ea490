namespace Game.Modes;

/// <summary>The player's state in one trial. The hub saves it after each change.</summary>
public sealed partial class TrialDataRoot : SimpleChapterDataRoot<TrialConfig, TrialData, TrialConfigRoot>, IUpdateTimeObject
{
    public TrialDataRoot() => timeObject.startEvent += () => currentGemStackCount = currentAdsStackCount = 0;

    public event Action<TrialDataRoot>? energyChangeEvent;

    public event Action<TrialDataRoot>? newStatusChangeEvent;

    /// <summary>The handler that saves this.</summary>
    public IDataHandler? dataHandler { get; set; }

    public string channel => config.channel;

    /// <summary>One of <see cref="TrialKey"/>.</summary>
    public string trialKey => config.trialKey;

    /// <summary>The rewards of the current level.</summary>
    public SimpleRewardListConfig reward => getData(currentChapter)?.config.reward ?? [];

    /// <summary>Whether it was just unlocked, and the player has not looked at it yet.</summary>
    [Saved] public bool isNew { get; private set; }

    /// <summary>From 0.</summary>
    [Saved] public int lastEnterLevel { get; set; }

    /// <summary>How often the player has entered it.</summary>
    [Saved] public int enterCount { get; set; }

    /// <summary>The chosen multiplier of cost and rewards: 1 or 2.</summary>
    [Saved] public int rewardTime { get; private set; } = 1;

    public EnergyData? energyData { get; private set; }

    /// <summary>The address of the picture that its card, entrance and introduction show.</summary>
    public string Picture => trialKey == TrialKey.Mystery && (mysteryData?.wt ?? weaponType) is { Length: > 0 } weapon
        ? $"ui://TrialUI/cave-{weapon}"
        : $"ui://TrialUI/card-{trialKey}";

    public EnergyBasicData? energyBasicData => energyData?.basic;

    public EnergyAddData? energyAddData => energyData?.add;

    /// <summary>Its opening times; null if it is always open.</summary>
    public OpenData? openData { get; set; }

    public bool isOpen => openData?.isOpen ?? true;

    /// <summary>When it closes, in seconds of server time; 0 for never.</summary>
    public int endTime => isClanMemMystery ? clanMemMysteryData?.endTime ?? 0 : mysteryData?.endTime ?? openData?.endTime ?? 0;

    // The equipment of a mystery trial.
    public string? weaponType { get; set; }

    public int equipment { get; set; }

    /// <summary>The mystery that the player has found himself.</summary>
    public MysteryData? mysteryData
    {
        get;
        set
        {
            field = value;
            if (value != null)
                (weaponType, equipment) = (value.weaponType, value.equipment);
        }
    }

    /// <summary>The mystery that a member of his clan has found and shares.</summary>
    public ClanMemMysteryData? clanMemMysteryData
    {
        get;
        set
        {
            field = value;
            if (value != null)
                (weaponType, equipment) = (value.weaponType, value.equipment);
        }
    }

    /// <summary>Whether the member's mystery is being played.</summary>
    public bool isClanMemMystery { get; set; }

    // The events to which some trials belong.
    public TrialHDData? trialHDData { get; set; }

    public TDSHDData? tdsHDData { get; set; }

    public WeekHDData? weekHDData { get; set; }

    // The offers to raise a result for gems or for a tea break. Both counts are reset each day.
    public int maxGemStackCount => 5;

    public int gemStackCost => 20;

    public double gemStackRewardRate => 2;

    public int maxAdsStackCount => 3;

    public double adsStackRewardRate => 1.5;

    [Saved] public int currentGemStackCount { get; set; }

    [Saved] public int currentAdsStackCount { get; set; }

    public int gemStackRemainCount => maxGemStackCount - currentGemStackCount;

    public int adsStackRemainCount => maxAdsStackCount - currentAdsStackCount;

    [Saved("tt")] public UpdateTimeObject timeObject { get; } = new() { name = "TrialDataRoot.timeObject" };

    public bool updateByNtpTime(int ntpTime) => timeObject.updateByNtpTime(ntpTime);

    /// <returns>Whether that changed anything, as for <see cref="view"/>.</returns>
    public bool setNew() => Mark(true);

    public bool view() => Mark(false);

    public void setRewardTime(int value) => rewardTime = value;

    public override void reset(int chapter, bool passed)
    {
        base.reset(chapter, passed);
        (enterCount, isNew, lastEnterLevel) = (0, true, Math.Max(chapter - 1, 0));
    }

    protected override void updateValue()
    {
        base.updateValue();
        foreach (var trial in dataList)
            trial.dataRoot = this;

        energyBasicData?.onChangeCountEvent -= RaiseEnergyChange;
        energyAddData?.changeCountEvent -= RaiseEnergyChange;
        energyData = EnergyDataHandler.Instance.dataRoot?.getData(config.energy);
        energyBasicData?.onChangeCountEvent += RaiseEnergyChange;
        energyAddData?.changeCountEvent += RaiseEnergyChange;
        openData = OpenDataHandler.Find(config.open);
        if (dataHandler != null)
            Global.Instance.addUpdateTime(this, dataHandler);
    }

    protected override void Load(Dictionary<string, object?>? saved)
    {
        if (saved == null)
            timeObject.start(); // or the first tick would save every trial of a new player
        (mysteryData, clanMemMysteryData, isClanMemMystery) = (null, null, false); // this root may have served another player
    }

    private bool Mark(bool asNew)
    {
        if (isNew == asNew)
            return false;

        isNew = asNew;
        newStatusChangeEvent?.Invoke(this);
        return true;
    }

    private void RaiseEnergyChange() => energyChangeEvent?.Invoke(this);
}
