namespace Server;

/// <summary>
/// Checks proofs of outside sign-in services. Services register here; for a channel without a service, no account is
/// accepted.
/// </summary>
public static class SignInProofs
{
    private static readonly Dictionary<string, Func<string, string, bool>> Services = [];

    /// <param name="check">Gets the account and the token.</param>
    public static void Register(string channel, Func<string, string, bool> check) => Services[channel] = check;

    internal static bool Accept(string channel, string account, string token) =>
        token != "" && Services.TryGetValue(channel, out var check) && check(account, token);
}
