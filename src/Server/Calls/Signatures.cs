using System.Security.Cryptography;
using System.Text;
using Game.Core;

namespace Server;

/// <summary>
/// The digests that some calls and one answer carry. The key is the same in every installation, so they show an undamaged call of
/// this game and not who made it.
/// </summary>
internal static class Signatures
{
    private static readonly string Key = Settings.Text("requestKey");

    public static string Of(params IEnumerable<string?> fields) => Signature.Of(Key, fields);

    public static void Check(BaseReq header, params IEnumerable<string?> fields)
    {
        if (!CryptographicOperations.FixedTimeEquals(Encoding.UTF8.GetBytes(header.Token), Encoding.UTF8.GetBytes(Of(fields))))
            throw new Refusal(Refusal.WrongSignature);
    }
}
