using EducationUI;

namespace CommonUI;

/// <summary>The head of a paid track: its name, what buying it gives at once, and the button that offers it.</summary>
public partial class TrackHeadNode
{
    /// <param name="offer">Called on a tap on the button, until the track is bought.</param>
    public void reload(
        EducationNode educationNode, ITrackOwner owner, RewardTrack track, ShopProductConfig? product, SimpleRewardListConfig bonus,
        Action offer)
    {
        Scope.Renew(educationNode);
        type.SelectedIndex = (int)track;
        btn.Text = product?.getProductPrice() ?? "";
        vipLabel.Text = $"+{bonus.VipPoints}";
        Scope.On(btn.Clicked, offer);
        Scope.Listen(owner, it => it.anyRewardStateChangeEvent += Show);
        Show();

        void Show()
        {
            var isBought = owner.HasBought(track);
            purchased.SelectedIndex = isBought ? 1 : 0;
            vipLabel.Visible = !isBought && bonus.VipPoints > 0 && owner.TrackCount == 2; // a third track leaves no room; its purchase window tells
            var state = isBought ? TrackStatus.Claim : TrackStatus.Lock;
            bonusList.Fill(bonus.WithoutVipPoints, (TrackItemNode item, SimpleRewardConfig one) => item.reload(one, state));
        }
    }
}
