/*
 * Draws the stops and gifts of the path and passes taps on them to FlowerClaim. Both kinds of node
 * redraw themselves on updateStatusEvent, but stand still while several rounds are claimed in a
 * row.
 */
using EducationUI;

namespace FlowerPathUI;

/// <summary>A stop on the path. The next one can be taken.</summary>
public sealed partial class FlowerStopNode
{
    public void reload(EducationNode educationNode, FlowerPathData data, FlowerNodeData node)
    {
        Scope.Renew(educationNode);
        var tree = data.lotteryData.treeData;
        Scope.Listen(tree, it =>
        {
            it.updateStatusEvent += ShowUnlessPassing;
            it.redPointStatusChangeAction += ShowDot;
        });
        Scope.On(Clicked, () =>
        {
            if (tree.checkNodeState(node) == FlowerNodeState.Interactable)
                FlowerClaim.Tap(educationNode, data, node);
        });
        costLabel.Icon = Resource.getResourceIcon(data.resourceType);
        ShowUnlessPassing();

        // A redraw skipped here is not made up for by itself: the node stays as it was until the
        // next updateStatusEvent or reload after runtimeRepeatClaiming is off.
        void ShowUnlessPassing()
        {
            if (data.lotteryData.runtimeRepeatClaiming)
                return;

            itemNode.reload(node.runtimeAssignedRewards);
            // The pages must keep the order of FlowerNodeState: 0 claimed, 1 interactable, 2
            // locked.
            status.SelectedIndex = (int)tree.checkNodeState(node);
            ShowDot();
        }

        void ShowDot() =>
            redPointStatus.SelectedIndex = tree.redPointStatus && tree.checkNodeState(node) == FlowerNodeState.Interactable ? 1 : 0;
    }
}

/// <summary>A gift beside the path, with the number of tickets that it takes to get there.</summary>
public sealed partial class FlowerGiftNode
{
    public void reload(EducationNode educationNode, FlowerPathData data, FlowerNodeData node)
    {
        Scope.Renew(educationNode);
        var tree = data.lotteryData.treeData;
        Scope.Listen(tree, it => it.updateStatusEvent += ShowUnlessPassing);
        // No state is checked at the tap; ShowUnlessPassing makes a gift out of reach untouchable
        // instead.
        Scope.On(Clicked, () => FlowerClaim.Tap(educationNode, data, node));
        costLabel.Icon = Resource.getResourceIcon(data.resourceType);
        ShowUnlessPassing();

        void ShowUnlessPassing()
        {
            if (data.lotteryData.runtimeRepeatClaiming)
                return;

            // For a gift at location 10, 7 stops taken give a cost of 3, and 10 give 0, shown as
            // free. With 12 taken the distance is -2: the gift is locked and its label hidden.
            var (isReachable, cost) = (tree.checkNodeState(node) == FlowerNodeState.Interactable, tree.nodeDistance(node));
            (Touchable, Greyed, costLabel.Visible) = (isReachable, !isReachable, isReachable);
            // With no stops left, only a gift can carry the round on, so the dot does not depend
            // on the path's own badge.
            redPointStatus.SelectedIndex = isReachable && !tree.HasStopsLeft ? 1 : 0;
            costLabel.hideIcon.SelectedIndex = cost == 0 ? 1 : 0;
            costLabel.Text = cost == 0 ? LocalizedUtils.StringForKey("免费") : $"x{cost}";
        }
    }
}
