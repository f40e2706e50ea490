namespace Game.Core;

/// <summary>The clipboard, for codes and ids that players pass on.</summary>
public static class UniClipUtils
{
    public static void CopyCodeToString(string str) => Device.Clipboard = str;

    public static string GetShearPlateString() => Device.Clipboard;
}
