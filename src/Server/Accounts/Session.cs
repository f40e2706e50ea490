namespace Server;

/// <param name="Id">The digest of its token.</param>
/// <param name="Replaced">Whether the player has signed in again since, on this device or another one.</param>
internal sealed record Session(byte[] Id, string User, bool Replaced);
