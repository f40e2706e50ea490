/*
 * Offers XXTEA encryption under further names and for bytes; a text key is used as its UTF-8
 * bytes.
 */
using System.Text;

namespace Game.Data;

partial class XXTEA
{
    public static string EncryptToBase64String(string data, string key) => Encrypt(data, key);

    public static string? DecryptBase64StringToString(string data, string key) => Decrypt(data, key);

    public static byte[] Encrypt(byte[] data, string key) => Encrypt(data, Encoding.UTF8.GetBytes(key));

    public static byte[] Encrypt(byte[] data, byte[] key)
    {
        if (data.Length == 0)
            return data;

        // The data's length goes in with the words, so that decryption can tell the padding from
        // the data.
        var words = ToUInt32Array(data, IncludeLength: true);
        // Encrypts words in place; the next line turns the same array into bytes.
        Encrypt(words, ToUInt32Array(key, IncludeLength: false));
        return ToByteArray(words, IncludeLength: false)!;
    }
}
