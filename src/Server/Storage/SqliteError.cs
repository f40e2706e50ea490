namespace Server;

/// <summary>The result codes of SQLite that the server distinguishes.</summary>
internal static class SqliteError
{
    public const int ReadOnly = 8, Corrupt = 11, Full = 13, CannotOpen = 14, NotADatabase = 26;

    /// <summary>An extended code: the index of the write-ahead log can't grow. This is usually the first sign of a full disk.</summary>
    public const int NoRoomForIndex = 4874;
}
