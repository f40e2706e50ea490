using System.Text;

namespace Game.Core;

/// <summary>
/// A digest of some fields that are interleaved with a key: two characters of the key, then each field followed by four more, two after the
/// last. It signs calls to the server, and turns a player's id into his key.
/// </summary>
public static class Signature
{
    public static string Of(string key, params IEnumerable<string?> fields) => StringConvert.MD5(Weave(key, fields));

    internal static string Weave(string key, IEnumerable<string?> fields)
    {
        var text = new StringBuilder();
        var at = 0;
        Append(2);
        foreach (var field in fields)
        {
            text.Append(field);
            Append(4);
        }

        if (at > 2)
            text.Length -= 2;
        return text.ToString();

        void Append(int count)
        {
            for (; count > 0; count--)
                text.Append(key[at++ % key.Length]); // more fields than the key is made for start it over
        }
    }
}
