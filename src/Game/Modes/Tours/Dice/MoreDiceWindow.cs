/*
 * Connects four routes to dice (tasks, battle pass, store, sign-in) when the window opens. Lead
 * gives each route's button its destination, and Tell marks whether dice remain to be had there.
 * The marks are computed once in OnInit, from the data of that moment.
 */
using TourUI;

namespace Game.Modes;

/// <summary>Lists the sources of dice in the game, when the player has none left, and says which of them have none either.</summary>
public sealed class MoreDiceWindow : BattleWindow<MoreDiceMainNode, MoreDiceNode>
{
    /// <summary>The shelf with the weekly packs.</summary>
    private const int DiceShelf = 1;

    protected override void OnInit()
    {
        base.OnInit();
        viewNode.signInNode.Visible = educationData.unlockSystemDataRoot.signInData.isUnlock;
        Lead(viewNode.taskNode, EduTab.None, static () => new TaskWindow());
        Lead(viewNode.battlePassNode, EduTab.None, static () => new BPWindow());
        Lead(viewNode.storeNode, EduTab.Store);
        // Works beside the handler that Lead has added to this button: Lead selects the store tab
        // and closes the window, this one picks the shelf.
        viewNode.storeNode.okBtn.Clicked.Add(() => educationNode.GoToStore(StoreUI.StoreMainNode.PackPageIndex, DiceShelf));
        Lead(viewNode.signInNode, EduTab.Store, static () => new SignInWindow());

        var (pass, calendar) = (educationData.bpDataRoot, educationData.signInDataRoot?.currData);
        var packs = educationData.storeDataRoot.tabList[StoreUI.StoreMainNode.PackPageIndex].moduleList[DiceShelf];
        // Relies on the order of TaskStatus: values up to Complete count as still to be paid.
        Tell(viewNode.taskNode, educationData.taskObjs.Values.SelectMany(static set => set.dataRoot.dataList)
            .Where(static task => task.status <= TaskStatus.Complete).SelectMany(static task => task.reward));
        // Counts unclaimed rows on the tracks the player owns, whether or not the row has been
        // reached yet.
        Tell(viewNode.battlePassNode, pass.Rows.SelectMany(row =>
            pass.Tracks().Where(track => pass.Owns(track) && !row.isClaimed(track)).SelectMany(row.RewardOn)));
        Tell(viewNode.storeNode, packs.itemList.Where(static item => !item.cost.limit.inCooldown).SelectMany(static item => item.reward));
        // Days after today do not count, and without a calendar the list is empty, which shows the
        // route as having none.
        Tell(viewNode.signInNode, calendar?.Days.Where(day => day.id <= calendar.dayOfMonth && !day.claimed)
            .SelectMany(static day => day.config.reward) ?? []);
    }

    /// <summary>
    /// Page 0 means that at least one dice reward is left, page 1 that there is none.
    /// </summary>
    private static void Tell(MoreDiceCellNode route, IEnumerable<SimpleRewardConfig> left) => route.isEmpty.SelectedIndex =
        left.Any(static one => one is { rewardType: SimpleRewardType.Resource, rewardId: Resource.Dice }) ? 0 : 1;

    /// <summary>
    /// The window is passed as a factory, so it is created on the click and not when this list
    /// opens.
    /// </summary>
    private void Lead(MoreDiceCellNode route, EduTab tab, Func<Window>? window = null) => route.okBtn.Clicked.Add(() =>
    {
        educationNode.uiNode.eduTab = tab;
        if (window != null)
            PopupManager.Instance.ShowWindow(window());
        CloseBtnEvent();
    });
}
