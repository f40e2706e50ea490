using System.Text;

namespace Game.Core;

/// <summary>
/// The digest of some fields woven into a key: two of its characters, then each field and four more of them, two after the last. Calls
/// to the server are signed like this, and each player's own key comes from his id.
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
