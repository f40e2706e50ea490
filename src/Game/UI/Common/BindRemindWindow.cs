namespace Game.UI.Common;

/// <summary>Reminds the player to secure his account.</summary>
// TODO: windows - accounts
public sealed class BindRemindWindow : WindowWithoutLayout;
