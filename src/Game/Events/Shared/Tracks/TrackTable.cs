/*
 * Builds the player's rows from the config and the save, and merges the four events of each row
 * into RowChanged. initialize has to run before Load, which clears the dictionary made there.
 * Reach and reset walk rewardList, so they do nothing until Load has filled it.
 */
namespace Game.Events;

/// <summary>The player's rows of one <see cref="TrackTableConfig"/>, saved under "reward".</summary>
public class TrackTable<TConfig, TRow> : UnitSimpleData<TConfig> where TConfig : TrackTableConfig where TRow : TrackRow, new()
{
    /// <summary>A row was reached or claimed.</summary>
    public event Action? RowChanged;

    public Dictionary<int, TRow> rewards { get; private set; } = null!;

    /// <summary>Ascending by id.</summary>
    public List<TRow> rewardList { get; private set; } = [];

    public override void initialize()
    {
        base.initialize();
        rewards = [];
    }

    /// <summary>
    /// Each newly reached row raises RowChanged by itself: on fresh rows 1 to 5, Reach(3) raises it
    /// three times.
    /// </summary>
    public void Reach(int level) => rewardList.ForEach(row => row.setUnlock(level));

    public virtual void reset() => rewardList.ForEach(static row => row.reset());

    protected override void Load(Dictionary<string, object?>? saved)
    {
        rewards.Clear();
        loadUserDataByDict(saved, "reward", rewards, config.rewards);
        rewardList = rewards.ById();
        foreach (var row in rewardList)
        {
            row.unlockAction += Tell;
            row.claimFreeAction += Tell;
            row.claimPaidAction += Tell;
            row.claimPaid2Action += Tell;
        }

        void Tell(TrackRow _) => RowChanged?.Invoke();
    }
}
