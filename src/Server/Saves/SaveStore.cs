using System.Buffers.Binary;
using System.IO.Compression;
using System.Text.Json;
using Engine;

namespace Server;

/// <summary>
/// The players' saved tables. An upload contains whole tables, and all are stored or none. The game gets the newest version of a table; the last
/// five, and one of each day for two weeks, are kept in case a fault of the game damages one.
/// </summary>
internal sealed class SaveStore
{
    private const int KeptStates = 5;
    private const int KeptDays = 14;
    private const int LargestTable = 4 << 20;

    /// <summary>Bytes of all tables as JSON, which are in memory together when the game asks for them. A late player has 200 to 400 KB.</summary>
    private const int LargestSave = 8 << 20;

    /// <summary>
    /// All tables in the form that the game loads, or null for a player without a save. With a damaged table it counts as an older save, so that a
    /// profile that has the latest one goes on with that, and uploads it.
    /// </summary>
    public string? Document(SqliteConnection connection, string user)
    {
        var tables = Newest(connection, user);
        if (tables.Count == 0)
            return null;

        return Packed(json =>
        {
            // One second less: what the game changed within the second of its last upload is still newer than this.
            var (packTime, stamp) = (PackTime(connection, user), Stamp(connection, user));
            json.WriteNumber("packTimestamp", packTime - 1);
            if (!Write(json, connection, user, tables))
                stamp = Math.BitDecrement(stamp);
            if (stamp != packTime)
                json.WriteNumber("packStamp", stamp);
            ChestOrderCalls.WriteTable(json, connection, user);
        });
    }

    /// <summary>Some tables, under "data", for a player who only looks at this saved game.</summary>
    public string Excerpt(SqliteConnection connection, string user, string[] names) => Packed(json =>
    {
        json.WriteStartObject("data");
        Write(json, connection, user, Newest(connection, user).Where(table => names.Contains(table.Name)));
        json.WriteEndObject();
    });

    /// <summary>One table's JSON; null if the player has never saved it.</summary>
    public byte[]? Table(SqliteConnection connection, string user, string name) =>
        connection.Value<byte[]>("SELECT json FROM saves WHERE user = ?1 AND name = ?2 ORDER BY state DESC LIMIT 1", user, name)
            is { } packed
            ? Unpack(packed)
            : null;

    /// <summary>The version of the game that has uploaded last; null if none has told.</summary>
    public string? WrittenBy(SqliteConnection connection, string user) =>
        connection.Value<string>("SELECT version FROM uploadStamps WHERE user = ?1", user);

    /// <param name="tables">By name, each as gzipped JSON.</param>
    /// <param name="version">Of the game that uploads them.</param>
    public void Save(
        SqliteConnection connection, string user, IReadOnlyDictionary<string, byte[]> tables, double packTime, long now, string version)
    {
        if (IsTooLargeWith(connection, user, tables))
        {
            Log.Warning("an upload was refused: the whole save would be too large");
            throw new Refusal(-1);
        }

        foreach (var (name, json) in tables)
        {
            Insert(connection, user, name, now, json);
            connection.Run(
                """
                DELETE FROM saves WHERE user = ?1 AND name = ?2
                  AND state < (SELECT state FROM saves WHERE user = ?1 AND name = ?2 ORDER BY state DESC LIMIT 1 OFFSET ?3)
                  AND (saved < ?4 OR EXISTS (
                    SELECT 1 FROM saves AS later
                    WHERE later.user = ?1 AND later.name = ?2 AND later.state > saves.state AND later.saved / 86400 = saves.saved / 86400))
                """,
                user, name, KeptStates - 1, now - KeptDays * 86400);
        }

        // The game treats a falling time stamp as lost data. Its own only rise, but earlier versions sent the machine's time.
        var last = Stamp(connection, user);
        connection.Run(
            "INSERT OR REPLACE INTO uploadStamps (user, stamp, version) VALUES (?1, ?2, ?3)", user, packTime < last ? last + 1 : packTime, version);
        connection.Run("UPDATE users SET packTime = ?2 WHERE id = ?1", user, packTime);
    }

    /// <summary>Unpacks JSON; null if it is damaged, no object, or larger than a table can be.</summary>
    public static byte[]? Unpack(byte[] packed)
    {
        var size = SizeOf(packed); // if that isn't true, reading ends early or fails
        if (size is 0 or >= LargestTable)
            return null;

        try
        {
            using var gzip = new GZipStream(new MemoryStream(packed), CompressionMode.Decompress);
            var json = new byte[size];
            return gzip.ReadAtLeast(json, json.Length, throwOnEndOfStream: false) == json.Length && gzip.ReadByte() < 0 ? json : null;
        }
        catch (InvalidDataException)
        {
            return null;
        }
    }

    public static bool IsObject(byte[] json)
    {
        try
        {
            var reader = new Utf8JsonReader(json, new JsonReaderOptions { MaxDepth = 64 });
            if (!reader.Read() || reader.TokenType != JsonTokenType.StartObject)
                return false;

            while (reader.Read())
            {
                // Reading to the end checks the data.
            }

            return true;
        }
        catch (JsonException)
        {
            return false;
        }
    }

    /// <summary>
    /// As a value of the statement, a large table would be copied twice into new memory, which takes longer than bringing it to the disk. So its place is
    /// reserved, and it is written there.
    /// </summary>
    private static void Insert(SqliteConnection connection, string user, string name, long now, byte[] json)
    {
        const int Large = 64 << 10;
        if (json.Length < Large)
        {
            connection.Run("INSERT INTO saves (user, name, saved, json) VALUES (?1, ?2, ?3, ?4)", user, name, now, json);
            return;
        }

        var state = connection.Value<long>(
            "INSERT INTO saves (user, name, saved, json) VALUES (?1, ?2, ?3, zeroblob(?4)) RETURNING state", user, name, now, json.Length);
        using var place = new SqliteBlob(connection, "saves", "json", state);
        place.Write(json);
    }

    private static double PackTime(SqliteConnection connection, string user) =>
        connection.Value<double>("SELECT packTime FROM users WHERE id = ?1", user);

    private static double Stamp(SqliteConnection connection, string user) => connection.Value<double>(
        "SELECT max(packTime, coalesce(stamp, 0)) FROM users LEFT JOIN uploadStamps ON user = id WHERE id = ?1", user);

    private static List<(string Name, byte[] Packed)> Newest(SqliteConnection connection, string user) => connection.Rows(
        "SELECT name, json FROM saves WHERE state IN (SELECT max(state) FROM saves WHERE user = ?1 GROUP BY name)",
        row => (row.GetString(0), row.GetFieldValue<byte[]>(1)), user);

    /// <summary>
    /// What takes the place of a damaged table: the same state from a daily copy of the database, else the last whole one. Otherwise a machine without it
    /// would begin the table anew.
    /// </summary>
    private static byte[]? LastWhole(SqliteConnection connection, string user, string name)
    {
        var states = connection.Rows(
            "SELECT state, saved, json FROM saves WHERE user = ?1 AND name = ?2 ORDER BY state DESC",
            static row => (Id: row.GetInt64(0), Saved: row.GetInt64(1), Json: row.GetFieldValue<byte[]>(2)), user, name);
        if (states.Count == 0)
            return null; // the player has deleted his game since it was read

        var same = DatabaseFile.FindInCopies(connection, copy => copy.Rows(
            "SELECT json FROM saves WHERE state = ?1 AND saved = ?2 AND user = ?3 AND name = ?4",
            static row => Unpack(row.GetFieldValue<byte[]>(0)), states[0].Id, states[0].Saved, user, name).FirstOrDefault());
        return same ?? states.Select(static state => Unpack(state.Json)).FirstOrDefault(static table => table != null);
    }

    /// <summary>Leaves out a damaged table for which there is no <see cref="LastWhole"/>.</summary>
    /// <returns>Whether none is damaged.</returns>
    private static bool Write(Utf8JsonWriter json, SqliteConnection connection, string user, IEnumerable<(string Name, byte[] Packed)> tables)
    {
        var areWhole = true;
        foreach (var (name, packed) in tables)
        {
            var table = Unpack(packed);
            if (table == null)
            {
                Log.Warning($"the saved table '{name}' is damaged");
                areWhole = false;
                table = LastWhole(connection, user, name);
            }

            if (table == null)
                continue;

            json.WritePropertyName(name);
            json.WriteRawValue(table, skipInputValidation: true); // it was checked when it came
        }

        return areWhole;
    }

    /// <summary>Whether an upload makes the whole save too large. One that was so before there was a limit may go on.</summary>
    private static bool IsTooLargeWith(SqliteConnection connection, string user, IReadOnlyDictionary<string, byte[]> uploaded)
    {
        var saved = connection.Rows(
            "SELECT name, coalesce(substr(json, -4), x'') FROM saves WHERE state IN (SELECT max(state) FROM saves WHERE user = ?1 GROUP BY name)",
            static row => (Name: row.GetString(0), Size: SizeOf(row.GetFieldValue<byte[]>(1))), user);
        return saved.Sum(static table => table.Size) <= LargestSave
            && uploaded.Values.Sum(SizeOf) + saved.Where(table => !uploaded.ContainsKey(table.Name)).Sum(static table => table.Size) > LargestSave;
    }

    /// <summary>Bytes of the JSON, which the last ones of a packed table tell.</summary>
    private static long SizeOf(byte[] packed) =>
        packed.Length < sizeof(uint) ? 0 : BinaryPrimitives.ReadUInt32LittleEndian(packed.AsSpan(^sizeof(uint)..));

    /// <summary>One JSON object, gzipped, in Base64.</summary>
    public static string Packed(Action<Utf8JsonWriter> writeMembers)
    {
        using var packed = new MemoryStream();
        using (var gzip = new GZipStream(packed, CompressionLevel.Fastest))
        using (var json = new Utf8JsonWriter(gzip))
        {
            json.WriteStartObject();
            writeMembers(json);
            json.WriteEndObject();
        }

        return Convert.ToBase64String(packed.ToArray());
    }
}
