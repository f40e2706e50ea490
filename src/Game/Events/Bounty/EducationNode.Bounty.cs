namespace EducationUI;

/// <summary>Shows what buying the bounty gave.</summary>
public partial class EducationNode
{
    private void startBounty() => Scope.Listen(mainData, it => it.paidBountyEvent += ShowPurchaseReward);
}
