using BattlePassUI;

namespace Game.Store;

/// <summary>Sells the next level of the battle pass for gems. The current points count towards the level after it.</summary>
public sealed class BPLevelPurchaseWindow : BattleWindow<BPLevelPurchaseMainNode, BPLevelPurchaseNode>
{
    private bool isBought;

    public override int showResource => Resource.Gem;

    private BPDataRoot Pass => educationData.bpDataRoot;

    private double Cost => Pass.config.levelPurchaseCost;

    /// <summary>Red if the player has too few gems.</summary>
    public static string PriceText(double cost, EducationData hub) => cost <= hub.totalShowGem
        ? ObjectConvert.toMPString(cost)
        : StringConvert.colorString(ObjectConvert.toMPString(cost), "#ff0000");

    protected override void OnInit()
    {
        base.OnInit();
        var next = Pass.currData?.rewards.GetValueOrDefault(Pass.active.level + 1);
        viewNode.levelLabel.Text = $"{Pass.active.level + 1}";
        viewNode.rewardList.FillRewards(next == null ? [] : Pass.Tracks().Where(Pass.Owns).SelectMany(next.RewardOn));
        Scope.BindResource(Resource.Gem, () => viewNode.btn.Text = PriceText(Cost, educationData));
        viewNode.btn.Clicked.Add(onClickBtn);
        Scope.Listen(Pass, it => it.startAction += CloseBtnEvent); // this level was one of the old season
    }

    private void onClickBtn()
    {
        if (isBought || Pass.active.isMaxLevel)
            return;

        if (Cost > educationData.totalShowGem)
        {
            educationNode.ResourceNotEnough(Resource.Gem);
            return;
        }

        isBought = true;
        var points = Pass.active.needCount;
        educationData.costResource(Resource.Gem, Cost, Pass.rewardChannel);
        educationData.addBPCount(points);
        educationNode.runResourceCollectAnimation(viewNode, Resource.BPPoint, points);
        CloseBtnEvent();
    }
}
