namespace Game.Social;

/// <summary>The invitation events open in a window of their own, and the list asks the server for their news.</summary>
public sealed class CallEvents : EventFamily
{
    public override IEnumerable<EventEntry> Events(EducationData hub) => CallForm.Loaded.Select(form => HDEvents.EntryOf(form.Event) with
    {
        MakeWindow = _ => new CallWindow(form),
        OnListShown = () => hub.AskInviteCode(form),
    });
}
