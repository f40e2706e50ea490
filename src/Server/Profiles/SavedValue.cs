using System.Text.Json;

namespace Server;

/// <summary>
/// A value in a player's saved table. The save may contain anything: a missing value or one of another type reads as empty.
/// </summary>
internal readonly struct SavedValue(JsonElement json)
{
    public JsonElement Json => json;

    public bool IsObject => json.ValueKind == JsonValueKind.Object;

    public int Number => json.ValueKind == JsonValueKind.Number && json.TryGetInt32(out var number) ? number : 0;

    /// <summary>The number, which may have a fraction.</summary>
    public double Amount => json.ValueKind == JsonValueKind.Number && json.TryGetDouble(out var amount) ? amount : 0;

    public string Text => json.ValueKind == JsonValueKind.String ? Readable(json.GetString) : "";

    /// <summary>The members whose names are ids.</summary>
    public IEnumerable<(int Id, SavedValue Value)> ById
    {
        get
        {
            if (!IsObject)
                yield break;

            foreach (var member in json.EnumerateObject())
            {
                if (int.TryParse(Readable(() => member.Name), out var id))
                    yield return (id, new SavedValue(member.Value));
            }
        }
    }

    public SavedValue this[string name]
    {
        get
        {
            try
            {
                return IsObject && json.TryGetProperty(name, out var member) ? new SavedValue(member) : default;
            }
            catch (InvalidOperationException) // a name with half a character in it
            {
                return default;
            }
        }
    }

    public SavedValue this[int id] => this[$"{id}"];

    public static SavedValue Parse(byte[]? json) => json == null ? default : new SavedValue(JsonElement.Parse(json));

    private static string Readable(Func<string?> text)
    {
        try
        {
            return text() ?? "";
        }
        catch (InvalidOperationException)
        {
            return "";
        }
    }
}
