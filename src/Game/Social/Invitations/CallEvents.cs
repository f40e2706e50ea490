namespace Game.Social;

/// <summary>The invitation events. They open a window of their own, and the event list requests their news from the server.</summary>
public sealed class CallEvents : EventFamily
{
    public override IEnumerable<EventEntry> Events(EducationData hub) => CallForm.Loaded.Select(form => HDEvents.EntryOf(form.Event) with
    {
        MakeWindow = _ => new CallWindow(form),
        OnListShown = () => hub.AskInviteCode(form),
    });
}
