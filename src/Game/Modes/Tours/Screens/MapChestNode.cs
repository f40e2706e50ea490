/*
 * Shows the friend chest through two independent pages: statusPage and the figure's pose follow
 * the chest's status, while animePage marks collecting. A reward from a friend chest cell switches
 * animePage on, and playCollectAnime switches it off again after CollectTime. reload must run
 * first, since it supplies the hub that the count is read from.
 */
using EducationUI;

namespace TourUI;

/// <summary>The friend chest on the island, with its silver.</summary>
public partial class MapChestNode
{
    private const float FigureScale = 1.5f;
    private const float CollectTime = 1;

    private EducationData hub = null!;
    private SkeletonAnimation? sa;

    protected override void OnCreated() =>
        sa = SkeletonAnimation_Init.getSkeletonAnimationGGraph("eft_ui_31", graph, FigureScale);

    public void reload(EducationNode educationNode)
    {
        Scope.Renew(educationNode);
        hub = educationNode.mainData;
        Scope.Listen(educationNode, it => it.tourRewardAction += OnReward);
        Scope.Listen(hub.tourDataRoot.friendChest, it => it.statusChangeAction += reloadView);
        Scope.BindUnlock(hub.tourUnlockSystemData, _ => reloadView());
        animePage.SelectedIndex = 0;
    }

    public void playCollectAnime(Action? callback)
    {
        animePage.SelectedIndex = 1;
        ShowCount();
        Scope.After(CollectTime, () =>
        {
            // Reset before the callback, so that whatever it starts finds the node at rest.
            animePage.SelectedIndex = 0;
            callback?.Invoke();
        });
    }

    private void OnReward(TourData cell)
    {
        if (cell.diceRewardType == TourRewardType.friendChest)
            animePage.SelectedIndex = 1;
    }

    private void reloadView()
    {
        var status = hub.tourDataRoot.friendChest.status;
        statusPage.SelectedIndex = (int)status;
        // The last arm catches each status other than Lock and Unlock.
        var pose = status switch { TourFriendChestStatus.Lock => "hold3", TourFriendChestStatus.Unlock => "hold1", _ => "hold2" };
        sa?.setAnimation(pose, true);
        ShowCount();
    }

    private void ShowCount()
    {
        // Without an entry or with an empty reward, the label keeps its previous text.
        if (hub.getFriendChestRewardData() is { } entry && hub.getFriendChestReward(entry, 1).FirstOrDefault() is { } silver)
            countNode.countLabel.Text = ObjectConvert.toMPString(silver.count);
    }
}
