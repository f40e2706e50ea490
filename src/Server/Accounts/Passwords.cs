using System.Security.Cryptography;

namespace Server;

/// <summary>Stores passwords as salted, slow digests, and slows down guessing: after five tries, a name has to wait for a minute.</summary>
internal static class Passwords
{
    private const int Rounds = 210_000;
    private const int FreeTries = 5;
    private static readonly TimeSpan Pause = TimeSpan.FromMinutes(1);
    private static readonly Dictionary<string, (int Wrong, DateTimeOffset Last)> Tries = new(StringComparer.OrdinalIgnoreCase);

    public static (byte[] Digest, byte[] Salt) Keep(string password)
    {
        var salt = RandomNumberGenerator.GetBytes(16);
        return (Digest(password, salt), salt);
    }

    /// <summary>Takes the same time for an unknown name, so that nobody can find out which names exist.</summary>
    public static bool Fits(string password, byte[]? digest, byte[]? salt) =>
        CryptographicOperations.FixedTimeEquals(Digest(password, salt ?? new byte[16]), digest ?? new byte[32]) && digest != null;

    /// <summary>Counts the try as wrong before it is checked; otherwise many could be made at the same time.</summary>
    public static bool TakeTry(string name, DateTimeOffset now)
    {
        lock (Tries)
        {
            foreach (var (old, _) in Tries.Where(tries => (now - tries.Value.Last).Duration() > Pause).ToArray())
                Tries.Remove(old);

            var wrong = Tries.GetValueOrDefault(name).Wrong;
            if (wrong < FreeTries)
                Tries[name] = (wrong + 1, now);
            return wrong < FreeTries;
        }
    }

    public static void ForgetTries(string name)
    {
        lock (Tries)
            Tries.Remove(name);
    }

    private static byte[] Digest(string password, byte[] salt) =>
        Rfc2898DeriveBytes.Pbkdf2(password, salt, Rounds, HashAlgorithmName.SHA256, 32);
}
