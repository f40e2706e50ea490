/*
 * Shows a recipe that turns one resource into another and starts it on a tap. reload fills in
 * names, cost and result and binds the cost's resource, which keeps the owned count and the
 * button's grey state current.
 */
using EducationUI;

namespace EquipmentUI;

/// <summary>A recipe that makes one resource from another.</summary>
public partial class ResourceManagerMergeCellNode
{
    private EducationNode educationNode = null!;
    private EquipMergeData mergeData = null!;

    /// <summary>
    /// Only the first cost entry is shown and counted, so the recipe must have one.
    /// </summary>
    private SimpleRewardConfig Cost => mergeData.config.cost[0];

    public void reload(EducationNode educationNode, EquipMergeData mergeData)
    {
        Scope.Renew(educationNode);
        (this.educationNode, this.mergeData) = (educationNode, mergeData);
        (nameLabel.Text, descLabel.Text) = (mergeData.name, mergeData.desc);
        costNode.reload(Cost);
        resultNode.reload(mergeData.config.result);
        // Nothing else calls reloadCost; the count depends on this binding.
        Scope.BindResource(Cost.rewardId, reloadCost);
    }

    protected override void OnCreated() => btn.Clicked.Add(onClickBtn);

    private void reloadCost()
    {
        var have = educationNode.mainData.resourceCount(Cost.rewardId);
        btn.Greyed = have < Cost.count;
        countLabel.Text = $"({(btn.Greyed ? LongConvert.colorString(have, MergeQuestion.Short) : have)}/{Cost.count})";
    }

    private void onClickBtn()
    {
        // The question appears only after both checks pass, and the merge runs only from its
        // callback.
        if (!educationNode.checkRewardChannelFobbiden(RewardChannel.Merge) && educationNode.CanPayMergeOrTell(mergeData))
            MergeQuestion.Ask(mergeData, () => educationNode.mergeResource(mergeData));
    }
}
