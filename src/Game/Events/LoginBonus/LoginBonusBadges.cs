namespace Game.Events;

/// <summary>Marks the login bonus while any of its rewards can be claimed.</summary>
public sealed class LoginBonusBadges : BadgeWatcher
{
    protected override void Watch()
    {
        if (educationData.loginBonusDataRoot is not { } bonus)
            return;

        Badge(RedPointKey.LoginBonusSideBtn)
            .Dot(bonus.anyRewardClaimable)
            .On(bonus, (it, rule) => it.anyRewardStateChangeEvent += rule.Check);
    }
}
