using Game.Modes;

namespace Game.State;

/// <summary>Entering and leaving trials.</summary>
// TODO: trials
partial class EducationData
{
    /// <summary>The kind of trial that the player left last.</summary>
    public string prevTrialMode { get; private set; } = "";

    public void enterTrial(TrialDataRoot root, int level) { }

    public void exitTrial(TrialDataRoot root, int energy) { }

    public void claimTrialFirstReward(TrialData trial) { }

    /// <summary>It has just opened, and he has not looked at it yet.</summary>
    public void setTrialNew(TrialDataRoot root) { }

    /// <summary>A hidden trial that the player just found.</summary>
    public TrialDataRoot? getNewMysteryTrial(string module) => null;
}
