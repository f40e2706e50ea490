using System.Collections.Concurrent;
using System.Security.Cryptography;

namespace Server;

/// <summary>Keeps passwords as salted, slow digests, and makes guessing slow as well.</summary>
internal static class Passwords
{
    private const int Rounds = 210_000;
    private const int FreeTries = 5;
    private static readonly TimeSpan Pause = TimeSpan.FromMinutes(1);
    private static readonly ConcurrentDictionary<string, (int Wrong, DateTimeOffset Last)> Tries = new(StringComparer.OrdinalIgnoreCase);

    public static (byte[] Digest, byte[] Salt) Keep(string password)
    {
        var salt = RandomNumberGenerator.GetBytes(16);
        return (Digest(password, salt), salt);
    }

    /// <summary>Also takes its time for a name that nobody has, so that nobody learns which names exist.</summary>
    public static bool Fits(string password, byte[]? digest, byte[]? salt) =>
        CryptographicOperations.FixedTimeEquals(Digest(password, salt ?? new byte[16]), digest ?? new byte[32]) && digest != null;

    public static bool MayTry(string name, DateTimeOffset now) =>
        !Tries.TryGetValue(name, out var tries) || tries.Wrong < FreeTries || now - tries.Last > Pause || now < tries.Last;

    public static void NoteTry(string name, bool right, DateTimeOffset now)
    {
        if (right)
            Tries.TryRemove(name, out _);
        else
            Tries.AddOrUpdate(name, (1, now), (_, tries) => (now - tries.Last > Pause ? 1 : tries.Wrong + 1, now));
        if (Tries.Count > 10_000)
            Tries.Clear();
    }

    private static byte[] Digest(string password, byte[] salt) => Rfc2898DeriveBytes.Pbkdf2(password, salt, Rounds, HashAlgorithmName.SHA256, 32);
}
