namespace Server;

/// <param name="Replaced">The player has signed in again since, here or elsewhere.</param>
internal sealed record Session(string User, bool Replaced);
