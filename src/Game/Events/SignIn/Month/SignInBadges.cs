namespace Game.Events;

/// <summary>Marks the calendar's button while today is unsigned.</summary>
public sealed class SignInBadges : BadgeWatcher
{
    protected override void Watch()
    {
        if (educationData.signInDataRoot is not { } root)
            return;

        var badge = Badge(RedPointKey.SignIn)
            .Dot(() => root.IsTodayUnsigned)
            .On(root, (it, rule) => it.MonthBegan += rule.Check)
            .On(educationData, (it, rule) => it.claimedSignInEvent += rule.Check);
        foreach (var calendar in root.dataList)
            badge.On(calendar, (it, rule) => it.changeCurrRewardDataEvent += rule.Check);
    }
}
