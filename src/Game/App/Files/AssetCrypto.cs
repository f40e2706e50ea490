/*
 * Looks up a file's encryption method in the index of FileUtils, then decrypts its text or bytes
 * with XXTEA; a name that the index lacks counts as None, so its content comes back unchanged.
 */
namespace Game.App;

/// <summary>Decrypts configuration files. The index of the content tells which are encrypted.</summary>
public static partial class AssetCrypto
{
    /// <summary>
    /// Read anew at each decryption; plain content never asks for it.
    /// </summary>
    private static string Key => Settings.Text("contentKey");

    /// <summary>Null without an asset.</summary>
    public static string? PrepareConfigText(TextAsset? textAsset, string? fileName) =>
        PrepareText(textAsset?.Text, FileUtils.Instance.GetAssetEncryptMethod(fileName));

    /// <summary>Null without an asset.</summary>
    public static byte[]? PrepareConfigBytes(TextAsset? textAsset, string? fileName) =>
        PrepareBytes(textAsset?.Bytes, FileUtils.Instance.GetAssetEncryptMethod(fileName));

    public static string? PrepareText(string? text, EAssetEncryptMethod method) =>
        text == null || !ShouldDecryptAtRuntime(method) ? text : XXTEA.Decrypt(text, Key);

    /// <summary>
    /// With None the caller gets the same array back, not a copy.
    /// </summary>
    public static byte[]? PrepareBytes(byte[]? bytes, EAssetEncryptMethod method) =>
        bytes == null || !ShouldDecryptAtRuntime(method) ? bytes : XXTEA.Decrypt(bytes, Key);

    /// <summary>
    /// Anything but None counts, even a number without a name: BundleRelation.Read casts the byte
    /// unchecked, so 2 would mean XXTEA too.
    /// </summary>
    public static bool ShouldDecryptAtRuntime(EAssetEncryptMethod method) => method != EAssetEncryptMethod.None;
}
