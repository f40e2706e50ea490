/*
 * Encrypts text or bytes with XXTEA and the shared Key. Null, and any method that
 * ShouldDecryptAtRuntime rejects, returns the input unchanged.
 */
namespace Game.App;

partial class AssetCrypto
{
    public static string? EncryptText(string? text, EAssetEncryptMethod method) =>
        text == null || !ShouldDecryptAtRuntime(method) ? text : XXTEA.Encrypt(text, Key);

    public static byte[]? EncryptBytes(byte[]? bytes, EAssetEncryptMethod method) =>
        bytes == null || !ShouldDecryptAtRuntime(method) ? bytes : XXTEA.Encrypt(bytes, Key);
}
