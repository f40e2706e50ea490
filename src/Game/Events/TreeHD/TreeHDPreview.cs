/*
 * Walks through the tree event on the state in the hub. The steps build on each other: bells are
 * added or removed first, then places are picked, and the later pages show what that left.
 */
namespace Game.Events;

/// <summary>A tree of which five prizes are picked, and the event's other pages.</summary>
public sealed class TreeHDPreview : EventPreview
{
    public TreeHDPreview() : base(week: 2)
    {
        Open("the tree", () =>
        {
            Hub.addTreeHDCount(Tree, 66);
            return new TreeHDWindow(Tree, HDModule.Chest);
        });
        Step("too few bells", () => Hub.removeTreeHDCount(Tree, 100));
        Step("the tree is bare", () =>
        {
            Hub.addTreeHDCount(Tree, 400);
            for (var i = 0; i < 5; i++)
                Pick();
        });
        Step("its tasks", () => Top<TreeHDWindow>().ShowTab(HDModule.Task));
        Step("its packs", () => Top<TreeHDWindow>().ShowTab(HDModule.Store));
        Open("what hangs at the top", () => new TreeHDInfoWindow(Tree));
    }

    private static TreeHDData Tree => Hub.treeHDData1!;

    /// <summary>
    /// Searches again on each call, because a claimed place leaves Unlock. Needs one place in
    /// Unlock.
    /// </summary>
    private static void Pick() => Hub.claimTreeHDReward(Tree, Tree.slotList.Find(static slot => slot.status == TreeHDSlotDataStatus.Unlock)!);
}
