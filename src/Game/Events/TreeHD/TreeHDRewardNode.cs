/*
 * Shows one place of the tree and follows it through events. Calling reload binds the node to a
 * tree and a slot, subscribes to both and draws the first state; after that, slot events redraw
 * the status and changes of the point count redraw only whether the price can be paid.
 */
namespace TreeHDUI;

/// <summary>A prize on the tree, its price, and the button under the one that can be picked.</summary>
public sealed partial class TreeHDRewardNode
{
    private TreeHDData hdData = null!;

    public TreeHDSlotData slotData { get; private set; } = null!;

    public void reload(TreeHDData hdData, TreeHDSlotData slotData)
    {
        // Comes before the listeners below, so that they belong to the renewed scope and not to
        // the one of the slot shown before.
        Scope.Renew(EducationUI.EducationNode.Instance!);
        (this.hdData, this.slotData) = (hdData, slotData);
        btn.Text = poorBtn.Text = LocalizedUtils.Format("{0}摘下", slotData.config.cost);
        resourceLabel.Text = $"{slotData.config.cost}";
        Scope.Listen(hdData, it => it.changeCountAction += _ => reloadEnough());
        Scope.Listen(slotData, it =>
        {
            // Only this event brings a new prize, so only here is the reward drawn again; the
            // others change just the status.
            it.prepareAction += _ =>
            {
                reloadReward();
                hang.Play();
            };
            it.lockAction += _ => reloadView();
            it.unlockAction += _ => reloadView();
            it.claimAction += _ =>
            {
                reloadView();
                SortingOrder = 1; // it falls past the others
                picked.reload(slotData.finalReward);
                pick.Play();
            };
        });
        reloadReward();
        reloadView();
    }

    private void reloadReward()
    {
        node.node.reload(slotData.finalReward);
        // The slot has no reward data while its id matches no prize of the tree; the label is then
        // hidden and emptied.
        var name = slotData.reward?.config.name;
        (node.nameLabel.Visible, node.nameLabel.Text) = (name != null, name ?? "");
    }

    private void reloadView()
    {
        status.SelectedPage = node.status.SelectedPage = slotData.status switch
        {
            TreeHDSlotDataStatus.Claimed => "claimed",
            TreeHDSlotDataStatus.Unlock => "selected",
            _ => "locked",
        };
        SortingOrder = slotData.status == TreeHDSlotDataStatus.Unlock ? 1 : 0; // its button reaches over the next branch
        node.node.Touchable = slotData.status is not (TreeHDSlotDataStatus.Claimed or TreeHDSlotDataStatus.Unlock);
        reloadEnough();
    }

    /// <summary>
    /// Having exactly the price is enough: at a cost of 30, 30 points select index 1 and 29 select
    /// index 0.
    /// </summary>
    private void reloadEnough() => isEnough.SelectedIndex = hdData.hdPoint >= slotData.config.cost ? 1 : 0;
}
