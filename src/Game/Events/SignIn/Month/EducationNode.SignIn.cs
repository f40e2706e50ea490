using Engine.Window;

namespace EducationUI;

/// <summary>Brings up the calendar while today is unsigned, and shows what its pass gave.</summary>
public partial class EducationNode
{
    /// <summary>Seconds since a touch in which the player surely looks at the game.</summary>
    private const double Glance = 2;

    /// <summary>The day of the month for which the calendar has come up; 0 before the first.</summary>
    private int calledToSign;

    private bool HasTimeToSign => WatchesRoad && battleObject.stageObj is { isTimeLimitStage: false } && Input.IdleSeconds < Glance;

    private void startSignIn()
    {
        Scope.Listen(this, it => it.startMainBattleEndEvent += mainData.onStartBattleGameOverBySignIn);
        Scope.Listen(mainData, it => it.claimSignInPaidRewardEvent += ShowPurchaseReward);
        Scope.EverySecond(CallToSign);
    }

    /// <summary>Whoever leaves the game open is called on each new day, too, as soon as he is back on the road, but not from a fight against the clock.</summary>
    private void CallToSign()
    {
        var today = mainData.signInDataRoot?.currData?.dayOfMonth ?? 0;
        if (today == calledToSign || calledToSign > 0 && !HasTimeToSign)
            return;

        if (calledToSign > 0)
            mainData.onStartBattleGameOverBySignIn();
        calledToSign = today;
    }
}
