namespace Game.Social;

/// <summary>The player's mail.</summary>
// TODO: mail
public sealed class MailWindow : WindowWithoutLayout;
