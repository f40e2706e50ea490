/*
 * The badge rule listens to the calendar object of one month, so it sits in a group that is
 * checked again on MonthBegan, when currData may be another object.
 */
namespace Game.Events;

/// <summary>Marks the calendar's button while today is unsigned.</summary>
public sealed class SignInBadges : BadgeWatcher
{
    protected override void Watch()
    {
        if (educationData.signInDataRoot is { } root)
            Group(() => WatchMonth(root)).On(root, (it, group) => it.MonthBegan += group.Check);
    }

    private void WatchMonth(SignInDataRoot root) => Badge(RedPointKey.SignIn)
        .Dot(() => root.IsTodayUnsigned)
        .On(root.currData, (it, rule) => it.changeCurrRewardDataEvent += rule.Check)
        .On(educationData, (it, rule) => it.claimedSignInEvent += rule.Check);
}
