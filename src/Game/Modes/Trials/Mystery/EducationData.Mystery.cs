using Messages;

namespace Game.State;

/// <summary>What others ask of the <see cref="Mysteries"/>.</summary>
partial class EducationData
{
    private Mysteries mysteries => field ??= new(this);

    public event Action<MysteryData>? openMysteryTrialEvent;

    public event Action<MysteryData>? endMysteryTrialEvent;

    public MysteryDataRoot mysteryDataRoot => mysteries.Data;

    /// <summary>A new mystery trial of that module that the player has not heard of yet.</summary>
    public TrialDataRoot? getNewMysteryTrial(string module) => trialModuleObject3.trialList
        .Select(static trial => (TrialDataRoot)trial.dataRoot)
        .FirstOrDefault(root => root.isNew && root.mysteryData is { isAnnounced: false } mystery && mystery.config.module == module);

    public void MarkAnnounced(MysteryData mystery)
    {
        mystery.isAnnounced = true;
        addCacheData("mystery");
    }

    /// <summary>The chips that it offers, without an amount.</summary>
    public SimpleRewardListConfig getMysteryTrialReward(MysteryData mysteryData) =>
        getMysteryTrialRewardByEquipmentId(mysteryData.equipment);

    public SimpleRewardListConfig getMysteryTrialRewardByEquipmentId(int id) =>
        [new SimpleRewardConfig(SimpleRewardType.EquipmentChip, id, 0)];

    public void addTrialEnterCount(string module, int curFloor, int energy) => mysteries.addTrialEnterCount(module, curFloor, energy);
    public void ResumeMystery(SimpleChapterObject trial, int equipment) => mysteries.ResumeMystery(trial, equipment);
    public void passMystery(int equipment, int chapter, bool passed) => mysteries.passMystery(equipment, chapter, passed);

    public ClanMemMysteryData addClanMemMysteryData(string userId, ClanMemMysteryTrialModel model) =>
        mysteryDataRoot.addClanMemMysteryData(userId, model);

    private void startMystery() => mysteries.Start();
    private void updateMystery() => mysteries.Update();
}
