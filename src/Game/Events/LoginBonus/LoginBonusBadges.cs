namespace Game.Events;

/// <summary>Marks the login bonus while it is open and any of its rewards can be claimed.</summary>
public sealed class LoginBonusBadges : BadgeWatcher
{
    protected override void Watch()
    {
        if (educationData.loginBonusDataRoot is not { } bonus)
            return;

        Badge(RedPointKey.LoginBonusSideBtn)
            .Locked(() => !bonus.shouldShowSideButton())
            .Dot(bonus.anyRewardClaimable)
            .On(bonus.openData, (it, rule) => it.changeOpenAction += rule.Check)
            .On(bonus, (it, rule) => it.anyRewardStateChangeEvent += rule.Check);
    }
}
