using Game.Data;
using Game.Data.Chapters;
using Game.Events.TDSHD;
using Game.Events.TrialHD;
using Game.Events.WeekHD;

namespace Game.Modes;

// TODO: trials
public sealed class TrialDataRoot : SimpleChapterDataRoot<TrialConfig, TrialData, TrialConfigRoot>
{
    /// <summary>Saves this.</summary>
    public IDataHandler? dataHandler { get; set; }

    /// <summary>What its rewards are booked under.</summary>
    public string channel { get; internal set; } = "";

    /// <summary>What it is about: "gold", "iron", "pvp".</summary>
    public string trialKey { get; internal set; } = "";

    public TrialData? curTrialData => currentChapterData as TrialData;

    /// <summary>A friend of the clan found it and lets others in.</summary>
    public bool isClanMemMystery { get; private set; }

    /// <summary>It is still open.</summary>
    public bool hasClanMemMystery { get; private set; }

    // The events that some trials belong to.
    public TrialHDData? trialHDData { get; private set; }

    public TDSHDData? tdsHDData { get; private set; }

    public WeekHDData? weekHDData { get; private set; }

    protected override void updateValue()
    {
        base.updateValue();
        foreach (var trial in dataList)
            trial.dataRoot = this;
    }
}
