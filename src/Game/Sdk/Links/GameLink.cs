namespace Game.Sdk;

/// <summary>A link that opens a window or sends a friend request. Anybody can write one, so only known keys are kept.</summary>
public sealed record GameLink(string Kind, Dictionary<string, string> Query)
{
    public const string Open = "open";
    public const string Invite = "invite";

    /// <summary>Longest link in bytes.</summary>
    public const int Longest = 2048;

    private const string Scheme = "tallowmere";
    private const string InviterKey = "deep_link_sub1";

    private static readonly Dictionary<string, string[]> Keys = new()
    {
        [Open] = ["name", "action", "module", "backurl"],
        [Invite] = ["channel", "campaign", "deep_link_value", InviterKey, "code", "imageUrlId"],
    };

    /// <summary>The player who has sent the invitation.</summary>
    public string? Inviter => Query.GetValueOrDefault(InviterKey);

    /// <param name="text">May say something before the link, as a shared invitation does.</param>
    /// <returns>Null for a text without a link of this game.</returns>
    public static GameLink? Read(string text)
    {
        text = text[Math.Max(0, text.IndexOf(Scheme + "://", StringComparison.Ordinal))..];
        if (System.Text.Encoding.UTF8.GetByteCount(text) > Longest || !Uri.TryCreate(text, UriKind.Absolute, out var uri)
            || uri.Scheme != Scheme || !Keys.TryGetValue(uri.Host, out var known))
            return null;

        var query = new Dictionary<string, string>();
        foreach (var pair in uri.Query.TrimStart('?').Split('&'))
        {
            if (pair.Split('=', 2) is [var key, var value] && known.Contains(key))
                query[key] = Uri.UnescapeDataString(value);
        }

        return uri.Host == Open || NamesInviter(query) ? new GameLink(uri.Host, query) : null;
    }

    public override string ToString() =>
        $"{Scheme}://{Kind}?{string.Join('&', Query.Select(static pair => $"{pair.Key}={Uri.EscapeDataString(pair.Value)}"))}";

    private static bool NamesInviter(Dictionary<string, string> query) =>
        query.GetValueOrDefault("deep_link_value") == "inviteFriend"
        && query.GetValueOrDefault(InviterKey) is { Length: > 0 } inviter
        && inviter.All(static letter => char.IsAsciiLetterOrDigit(letter) || letter is '-' or '_');
}
