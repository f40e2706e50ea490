namespace Game.State;

/// <summary>A feature has news for which its window should come up as soon as the player has time.</summary>
// TODO: events - each takes its own along as an event, and raises it
partial class EducationData
{
    public Action? needPopHdWindowEvent { get; set; }

    public Action? needPopBountyWindowEvent { get; set; }

    public Action? needPopSignInWindowEvent { get; set; }
}
