/*
 * Drives the ferry event through its windows in a fixed order, changing the real event data on the
 * way. The later steps build on the earlier ones: the tab steps need the stall window opened
 * before them.
 */
namespace Game.Events;

/// <summary>The list of events in the sixth week, and the opening of the ferry's wine stall with all its pages.</summary>
public sealed class FerryPreview : EventPreview
{
    public FerryPreview() : base(week: 6)
    {
        Step("the banner of a task", () => Hub.statCQBX(new TaskParameters(3)));
        Open("the list", () => new HDListWindow());
        Open("the stall", () =>
        {
            // The points and the task's progress are each added before the claim that follows
            // them, so that the pages show claimed and unclaimed entries.
            Hub.addHDCount(130, Event);
            Hub.claimHDRewardByFree(Event.currData!.rewards[5], Event, 2);
            Hub.statTG(new TaskParameters(24));
            Hub.claimHDTask(Event.currData.tasks[1], Event);
            return new HDCommonWindow(Event);
        });
        Step("its shop", () => Top<HDCommonWindow>().ShowTab(HDModule.Reward));
        Step("its free jar", () => Top<HDCommonWindow>().ShowTab(HDModule.Paid));
        Step("its tasks", () => Top<HDCommonWindow>().ShowTab(HDModule.Task));
        Step("its packs", () => Top<HDCommonWindow>().ShowTab(HDModule.Store));
        Open("buying gems for points", () => new HDPurchaseWindow(Event.currData!.rewards[2]));
        Open("doubling the jar", () => new HDPaidGemWindow(Event.currData!.paidReward[1], Event));
    }

    /// <summary>
    /// Looked up at each use; the steps fail if event 9 is not listed.
    /// </summary>
    private static HDData Event => Hub.hdData9!;
}
