namespace Engine.Assets;

/// <summary>Why a file can't be written, as far as the player can do something about it.</summary>
public enum DiskTrouble { Other, InUse, Full, ReadOnly }

public static class DiskTroubles
{
    /// <summary>The result of an <see cref="IOException"/> is the system's own error number: errno, or a Windows code.</summary>
    public static DiskTrouble Of(Exception exception) => exception switch
    {
        UnauthorizedAccessException => DiskTrouble.ReadOnly,
        IOException => (uint)exception.HResult switch
        {
            11 or 35 or 0x80070020 => DiskTrouble.InUse,
            28 or 69 or 122 or 0x80070027 or 0x80070070 => DiskTrouble.Full,
            30 or 0x80070013 => DiskTrouble.ReadOnly,
            _ => DiskTrouble.Other,
        },
        _ => DiskTrouble.Other,
    };
}
