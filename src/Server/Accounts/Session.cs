namespace Server;

/// <param name="Replaced">Whether the player has signed in again since, on this device or another one.</param>
internal sealed record Session(string User, bool Replaced);
