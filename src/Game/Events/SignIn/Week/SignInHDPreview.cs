/*
 * Sets up previews of sign-in events: the first day, the same window after a purchase, and the
 * offer of the second paid track. The base class holds the steps, and the sealed classes choose
 * the event's id and the week.
 */
namespace Game.Events;

/// <summary>A sign-in event on its first day, and with a track bought.</summary>
public abstract class SignInHDPreview : EventPreview
{
    protected SignInHDPreview(int id, int week) : base(week)
    {
        Open("the first day", () =>
        {
            // Lets the event count its day before the window is built; this has an effect only
            // while the event is open and unlocked.
            Event().updateByNtpTime(NTPManager.Instance.time);
            return new SignInHDWindow(Event());
        });
        Step("a track bought", () => Event().Buy(RewardTrack.Paid));
        // Event 1 is shown without an offer of the second paid track.
        if (id != 1)
            Open("the offer", () => new SignInHDPurchaseWindow(Event(), RewardTrack.Paid2));

        SignInHDData Event() => Hub.signInHDDataRoot!.datas[id];
    }
}

public sealed class SignInRoosterPreview() : SignInHDPreview(id: 1, week: 1);

public sealed class SignInAcademyPreview() : SignInHDPreview(id: 2, week: 3);

public sealed class SignInMarketPreview() : SignInHDPreview(id: 6, week: 5);
