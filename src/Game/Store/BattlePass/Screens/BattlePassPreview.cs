/*
 * Builds a series of views for the battle pass windows from sample progress. The steps run on the
 * same Hub and rely on their order: the first opens the window with points added, later ones
 * change its tab, buy the paid track and claim from it.
 */
namespace Game.Store;

/// <summary>The pass window of the late player: a running season, and the stage passes.</summary>
public sealed class BattlePassPreview : EventPreview
{
    public BattlePassPreview() : base(week: 1)
    {
        Open("the tasks", () =>
        {
            Hub.addBPCount(340);
            // Marks the new levels as seen, so the window doesn't start with a level-up animation.
            Hub.updateBattlePassPrevLevel();
            Hub.statYL(new TaskParameters(25));
            Hub.statJBBOSS(new TaskParameters(4));
            return new BPWindow();
        });
        Step("the tracks", () => Top<BPWindow>().bpNode!.tab.SelectedPage = "reward");
        Step("bought, and two rewards claimed", () =>
        {
            // Buys directly on the cycle, with the -1 that paidBP uses without an order, so no
            // purchase reward is given or shown. It must precede the paid claim below.
            Hub.bpDataRoot.cycle.Buy(RewardTrack.Paid, -1);
            Hub.claimBPRewardByFree(Hub.bpDataRoot.currData!.rewards[1]);
            Hub.claimBPRewardByPaid(Hub.bpDataRoot.currData!.rewards[1]);
        });
        // Place 0 is the battle pass itself, so 3 is the third stage pass.
        foreach (var (place, what) in new[] { (3, "a stage pass at its end"), (4, "one just begun"), (7, "one still locked") })
            Step(what, () => Top<BPWindow>().onClickTabBtn(Top<BPWindow>().uiObjList[place]));
        Open("a level for gems", () => new BPLevelPurchaseWindow());
        Open("the season's offer", () => new BattlePassPurchaseWindow());
        Open("a stage pass's offer", () => new WYBZPurchaseWindow("wybz", WYBZRewardType.Paid2));
    }
}
