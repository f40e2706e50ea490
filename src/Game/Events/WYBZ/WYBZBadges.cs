namespace Game.Events;

/// <summary>Marks the waiting rewards of each stage pass, on its tab and on the side button of the passes.</summary>
public sealed class WYBZBadges : TrackBadges
{
    protected override void Watch()
    {
        foreach (var (module, pass) in educationData.wybzDataRoots)
        {
            Badge(module + RedPointKey.WYBZ, under: RedPointKey.BattlePassSideBtn);
            Badge(module + RedPointKey.WYBZRewardTab, under: module + RedPointKey.WYBZ);
            Group(() => WatchRows(pass, module + RedPointKey.WYBZReward, module + RedPointKey.WYBZRewardTab))
                .On(pass, (it, group) => it.startAction += group.Check);
        }
    }
}
