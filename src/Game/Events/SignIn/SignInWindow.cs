namespace Game.Events;

/// <summary>A present for every day that the player comes.</summary>
// TODO: events
public sealed class SignInWindow : WindowWithoutLayout;
