namespace EducationUI;

/// <summary>Brings up the calendar while today is unsigned, and shows what its pass gave.</summary>
public partial class EducationNode
{
    private void startSignIn()
    {
        Scope.Listen(this, it => it.startMainBattleEndEvent += mainData.onStartBattleGameOverBySignIn);
        Scope.Listen(mainData, it => it.claimSignInPaidRewardEvent += ShowPurchaseReward);
    }
}
