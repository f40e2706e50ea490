using System.Security.Cryptography;
using System.Text;
using Game.Core;

namespace Server;

/// <summary>
/// The digests of some calls and one answer. The key is the same in every installation, so they prove that a call is undamaged and comes from
/// this game, but not who sent it.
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
