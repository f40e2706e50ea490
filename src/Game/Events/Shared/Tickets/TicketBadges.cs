namespace Game.Events;

/// <summary>
/// Marks claimable tasks and stages, goods that the player can pay for, and packs that cost no money. Each event's play page has
/// a badge of its own under the event's.
/// </summary>
public sealed class TicketBadges : BadgeWatcher
{
    /// <summary>The badge of a pack that costs no money; the others have none.</summary>
    public static string KeyOf(ITicketEvent data, LimitedCell<EventPackConfig> pack) => $"{data.redPointKey}Pack{pack.id}";

    protected override void Watch()
    {
        foreach (var data in educationData.LiveEvents.WithTickets)
            Group(() => WatchEvent(data)).On(educationData, (it, group) => it.EventRenewed += group.Check);
    }

    private void WatchEvent(ITicketEvent data)
    {
        var key = data.redPointKey;
        Badge($"{key}Task", under: key);
        foreach (var task in data.taskData.All)
        {
            Badge($"{key}Task{task.badgeId}", under: $"{key}Task").Dot(() => task.IsReady).On(task, (it, rule) =>
            {
                it.resetAction += rule.Check;
                it.completeAction += rule.Check;
                it.claimAction += rule.Check;
            });
        }

        foreach (var stage in data.taskData.stageList)
        {
            Badge($"{key}TaskStage{stage.id}", under: $"{key}Task").Dot(() => stage.IsReady)
                .On(stage, (it, rule) => it.changed += rule.Check);
        }

        if (data.taskData.Milestones is { } milestones)
        {
            Badge($"{key}TaskMilestone", under: $"{key}Task").Dot(milestones.hasClaimableReward).On(milestones, (it, rule) =>
            {
                it.countChangeEvent += rule.Check;
                it.claimRewardEvent += rule.Check;
            });
        }

        Badge($"{key}Exchange", under: key).Offer(() => data.exchangeData.showRedPoint)
            .On(data.exchangeData, (it, rule) => it.redPointStatusChangeEvent += rule.Check);

        Badge($"{key}Pack", under: key);
        foreach (var pack in data.packData.cellList.Where(static pack => pack.config.purchaseType != EventPackType.IAP))
            Badge(KeyOf(data, pack), under: $"{key}Pack").Dot(() => pack.canTake).On(pack, (it, rule) => it.changed += rule.Check);
    }
}
