/*
 * Keeps the player's mysteries, the reward pools they draw from and the mysteries reported by clan
 * members. Energy enters through addCount, which passes it to one mystery and marks the state for
 * upload when that opens it; uploadSucc then completes the status. While opening, the mystery
 * calls back into getRewardData for its equipment. updateByNtpTime ticks the open mysteries and
 * closes expired ones, but it is registered only if dataHandler is set before updateValue runs.
 */
using Messages;

namespace Game.Modes;

/// <summary>Whether the open mysteries have been reported to the server.</summary>
public enum MysteryDataSyncStatus
{
    None = 0, Upload = 1, Uploaded = 2,
}

/// <summary>The mysteries of the player and of his clan. It closes them when their time is over.</summary>
public sealed partial class MysteryDataRoot : SimpleDataRoot<MysteryConfig, MysteryData, MysteryConfigRoot>, IUpdateTimeObject
{
    public event Action<MysteryData>? reachEndTimeAction;

    /// <summary>The handler that saves this.</summary>
    public IDataHandler? dataHandler { get; set; }

    public Dictionary<int, MysteryRewardData> reward { get; private set; } = null!;

    /// <summary>By equipment id.</summary>
    public Dictionary<int, MysteryChapterData> chapter { get; private set; } = null!;

    [Saved] public MysteryDataSyncStatus status { get; private set; }

    /// <summary>The open mysteries, by the module of the trial in which they were found.</summary>
    public Dictionary<string, TrialSetQuery> queries =>
        dataList.Where(static data => data.isOpen).ToDictionary(static data => data.config.module, static data => data.query);

    public List<ClanMemMysteryData> clanMemMysteryDatas { get; private set; } = null!;

    public override void initialize()
    {
        base.initialize();
        (reward, chapter, clanMemMysteryDatas) = ([], [], []);
    }

    /// <returns>Whether this opened it.</returns>
    public bool addCount(MysteryData data, int curFloor, int energy)
    {
        // The mystery's own addCount returns nothing, so an opening is recognised by comparing
        // isOpen before and after. With 90 counted, a threshold of 100 and 15 energy, the sum of
        // 105 opens it and the result is true.
        var wasOpen = data.isOpen;
        data.addCount(this, curFloor, energy);
        if (wasOpen || !data.isOpen)
            return false;

        status = MysteryDataSyncStatus.Upload;
        return true;
    }

    public void uploadSucc() => status = MysteryDataSyncStatus.Uploaded;

    public void passChapter(int equipment, int chapter, bool passed)
    {
        if (passed)
            this.chapter.GetValueOrDefault(equipment)?.Pass(chapter);
    }

    /// <summary>
    /// Null when no branch has this quality or it lacks the weapon type; an opening mystery then
    /// stores equipment 0.
    /// </summary>
    public MysteryRewardWeaponData? getRewardData(int quality, string weaponType) =>
        reward.Values.FirstOrDefault(branch => branch.config.quality == quality)?.getWeaponData(weaponType);

    public ClanMemMysteryData addClanMemMysteryData(string userId, ClanMemMysteryTrialModel model)
    {
        // One entry is kept for each pair of user and module, so a repeated report updates the
        // entry instead of adding a second one.
        var found = clanMemMysteryDatas.Find(one => one.userId == userId && one.module == model.Module);
        if (found == null)
            clanMemMysteryDatas.Add(found = new(userId, config.configList.Find(one => one.module == model.Module)));
        found.reloadByClanMemMysteryTrialModel(model);
        found.chapter = chapter.GetValueOrDefault(model.Equipment); // found again each time: the next mystery may be for another piece
        return found;
    }

    public bool updateByNtpTime(int ntpTime)
    {
        var hasClosed = false;
        foreach (var data in dataList.Where(static data => data.isOpen))
        {
            // The end second still counts as open: with endTime 1600, time 1600 ticks and 1601
            // closes.
            if (data.endTime >= ntpTime)
            {
                data.Tick();
                continue;
            }

            data.close();
            reachEndTimeAction?.Invoke(data);
            hasClosed = true;
        }

        // The removal stands before the "or" so that it also runs when a mystery has closed; in
        // the other order it would be skipped then.
        return clanMemMysteryDatas.RemoveAll(one => one.endTime < ntpTime) > 0 || hasClosed;
    }

    protected override void updateValue()
    {
        base.updateValue();
        if (dataHandler != null)
            Global.Instance.addUpdateTime(this, dataHandler);
    }

    protected override void Load(Dictionary<string, object?>? saved)
    {
        loadUserDataByDict(saved, "reward", reward, config.reward);
        loadUserDataByDict(saved, "chapter", chapter, config.chapter);
    }
}
