using EducationUI;

namespace CommonUI;

/// <summary>The head of a paid track: its name, what buying it gives at once, and the button that offers it.</summary>
public partial class TrackHeadNode
{
    /// <param name="offer">The tap on the button, until the track is bought.</param>
    public void reload(
        EducationNode educationNode, ITrackOwner owner, RewardTrack track, ShopProductConfig? product, SimpleRewardListConfig bonus,
        Action offer)
    {
        Scope.Renew(educationNode);
        type.SelectedIndex = (int)track;
        btn.Text = product?.getProductPrice() ?? "";
        var shown = bonus.rewardList.FindAll(
            static one => one is not { rewardType: SimpleRewardType.Resource, rewardId: Resource.VIPPoint });
        Scope.On(btn.Clicked, offer);
        Scope.Listen(owner, it => it.anyRewardStateChangeEvent += Show);
        Show();

        void Show()
        {
            var isBought = owner.HasBought(track);
            purchased.SelectedIndex = isBought ? 1 : 0;
            var state = isBought ? TrackStatus.Claim : TrackStatus.Lock;
            bonusList.Fill(shown, (TrackItemNode item, SimpleRewardConfig one) => item.reload(one, state));
        }
    }
}
