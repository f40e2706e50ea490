namespace EducationUI;

/// <summary>Shows what buying the newcomers' pass gave.</summary>
public partial class EducationNode
{
    private void startNT() => Scope.Listen(mainData, it => it.claimNTPaidRewardEvent += ShowPurchaseReward);
}
