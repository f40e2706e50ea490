namespace Game.Events;

/// <summary>Sample players have signed most days of the month. Today is still to be signed.</summary>
public sealed class SignInSample : SampleShare
{
    private const int MissesEvery = 6;

    public override void Grow(SamplePlayer player, EducationData hub)
    {
        hub.SparesCalendar = true;
        if (hub.signInDataRoot?.currData is not { } calendar)
            return;

        foreach (var day in calendar.rewardList.Where(day => calendar.IsMissed(day) && day.id % MissesEvery != 0))
            day.claim();
        hub.saveSignIn();
    }
}
