namespace Game.State;

/// <summary>Hidden trials, which spent tickets bring to light.</summary>
// TODO: mystery trials - count tickets on exitTrialEvent; addTrialObjByMystery and removeTrialObjByMystery as they come and go
partial class EducationData
{
    public MysteryDataRoot mysteryDataRoot => MysteryDataHandler.Instance.dataRoot;

    /// <summary>A hidden trial that the player just found.</summary>
    public TrialDataRoot? getNewMysteryTrial(string module) => null;

    /// <summary>The chips that it announces.</summary>
    public SimpleRewardListConfig getMysteryTrialReward(MysteryData mysteryData) =>
        [new SimpleRewardConfig(SimpleRewardType.EquipmentChip, mysteryData.equipment, 1)];
}
