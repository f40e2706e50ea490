namespace EducationUI;

/// <summary>Shows what buying a track of a stage pass gave.</summary>
public partial class EducationNode
{
    private void startWYBZ() => Scope.Listen(mainData, it =>
    {
        it.claimWYBZPaidRewardEvent += (_, reward) => ShowPurchaseReward(reward);
        it.claimWYBZPaid2RewardEvent += (_, reward) => ShowPurchaseReward(reward);
    });
}
