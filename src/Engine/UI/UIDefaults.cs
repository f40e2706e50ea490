namespace Engine.UI;

/// <summary>What the game sets once for all screens.</summary>
public static class UIDefaults
{
    /// <summary>Name of the font for texts that name none.</summary>
    public static string? Font { get; set; }

    /// <summary>Turns a text as its author wrote it into the one that players read.</summary>
    public static Func<string, string>? TextSource { get; set; }

    /// <summary>The sound of buttons that have none of their own.</summary>
    public static string? ButtonSound { get; set; }

    /// <summary>The player's switch for sounds: 0 or 1.</summary>
    public static float SoundVolume { get; set; } = 1;

    /// <summary>Plays a sound of that name and volume.</summary>
    public static Action<string, float>? PlaySound { get; set; }

    /// <summary>The sheet behind modal windows; its opacity is set by the game.</summary>
    public static Color ModalLayerColor { get; set; } = Color.Black;

    /// <summary>Draws a labelled frame where a picture is missing.</summary>
    public static bool ShowMissingPictures { get; set; } = true;

    internal static void Play(string? sound, float volume)
    {
        if (!string.IsNullOrEmpty(sound) && SoundVolume > 0 && PlaySound is { } play)
            Guard.Run(() => play(sound, volume * SoundVolume), $"the sound {sound}");
    }

    internal static void Reset()
    {
        Font = ButtonSound = null;
        TextSource = null;
        PlaySound = null;
        SoundVolume = 1;
        ModalLayerColor = Color.Black;
        ShowMissingPictures = true;
    }
}
