/*
 * Fills the stall with the costumes whose channel is the event's, one cell for each. A cell shows
 * the price and whether the costume is owned, and a click on it can open the purchase window.
 */
using EducationUI;

namespace EncoreUI;

/// <summary>The second-hand stall, which sells costumes.</summary>
public sealed partial class EncoreNode : EventPage<HDData>
{
    protected override void Show() => list.Fill(
        educationData.vanityDataRoot!.getVanityDataByCh(Event.channel),
        (EncoreCellNode cell, VanityData costume) => cell.reload(educationNode, costume));
}

/// <summary>A costume with its price.</summary>
public sealed partial class EncoreCellNode
{
    public void reload(EducationNode educationNode, VanityData vanityData)
    {
        Scope.Renew(educationNode);
        // Read once per reload and captured by the gem check below, so a change of the half price
        // shows only after another reload.
        var cost = vanityData.isHalfCost ? vanityData.halfCost : vanityData.cost;
        (titleLabel.Text, quipLabel.Text, btn.Text) = (vanityData.name, vanityData.actualDesc, ObjectConvert.toMPString(cost));
        figure.reload(vanityData.config);
        itemNode.reload(vanityData.config);
        // This only changes how the price looks. A click is still accepted when the gems don't
        // suffice.
        Scope.BindResource(Resource.Gem, () => isEnough.SelectedIndex = educationNode.mainData.totalShowGem >= cost ? 1 : 0);
        Scope.Listen(vanityData, it =>
        {
            it.gainAction += _ => reloadView();
            it.removeAction += _ => reloadView();
        });
        Scope.On(Clicked, () =>
        {
            if (educationNode.checkRewardChannelFobbiden(RewardChannel.Vanity))
                return;

            // The costume is marked as viewed even if it can't be bought. The purchase window
            // needs the Unlock status and, besides the general channel checked above, the
            // costume's own channel to be open.
            educationNode.mainData.viewVanity(vanityData);
            if (vanityData.status == VanityStatus.Unlock && !educationNode.checkRewardChannelFobbiden(vanityData.config.channel))
                PopupManager.Instance.ShowWindow(new VanityBuyWindow(vanityData));
        });
        reloadView();

        void reloadView() => status.SelectedIndex = vanityData.alreadyOwned ? 1 : 0;
    }
}
