/*
 * Shows the button while the gift is unclaimed; reload sets the visibility once and then relies on
 * claimFirstPayEvent to hide it.
 */
using EducationUI;

namespace StoreUI;

/// <summary>The button of the gift for the first purchase, until that is claimed.</summary>
public partial class FirstPayEnterNode
{
    public void reload(EducationNode educationNode)
    {
        Scope.Renew(educationNode);
        var store = educationNode.mainData.storeDataRoot;
        Visible = store.firstPayStatus != FirstPayStatus.Claimed;
        Scope.BindBadge(RedPointKey.FirstPay, isRedPoint);
        Scope.Listen(store, it => it.claimFirstPayEvent += () => Visible = false);
        Scope.On(Clicked, () =>
        {
            // A forbidden channel ends the click here, before a window is created.
            if (!educationNode.checkRewardChannelFobbiden(RewardChannel.FirstPay))
                PopupManager.Instance.ShowWindow(new FirstPayWindow());
        });
    }
}
