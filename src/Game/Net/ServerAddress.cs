namespace Game.Net;

/// <summary>
/// The address of another machine's server. Passwords and saved games are sent there, so it must be HTTPS, or the end of a tunnel on this
/// machine.
/// </summary>
public sealed record ServerAddress
{
    private ServerAddress(Uri url) => (Url, Host) = (url.GetLeftPart(UriPartial.Authority), url.IdnHost);

    /// <summary>Without a slash at the end.</summary>
    public string Url { get; }

    public string Host { get; }

    /// <exception cref="FormatException">Says what is wrong with it.</exception>
    public static ServerAddress Parse(string text)
    {
        if (!Uri.TryCreate(text, UriKind.Absolute, out var url) || url.Scheme is not ("http" or "https")
            || url is not { UserInfo: "", PathAndQuery: "/", Fragment: "" })
            throw new FormatException($"'{text}' is no server address such as https://play.example or https://play.example:8443");

        return url.Scheme == "https" || url.IsLoopback
            ? new ServerAddress(url)
            : throw new FormatException($"'{text}' is not encrypted: another machine's server needs an https address");
    }

    public override string ToString() => Url;
}
