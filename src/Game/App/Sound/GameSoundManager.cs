using Engine.Sound;

namespace Game.App;

/// <summary>The game's sounds and music, by name.</summary>
public static partial class GameSoundManager
{
    /// <summary>Volume of the battle while a window covers it.</summary>
    private const float DistantBattle = 0.3f;

    /// <summary>Called at the start: loads the list of sounds, and applies the player's settings.</summary>
    public static void startConfigAll()
    {
        _ = SoundManager.Instance;
        SoundManager.configAll();
    }

    /// <summary>Loads the click sound of buttons before the first tap. Null if it is missing.</summary>
    public static AudioClip? loadButtonSFX() => AudioPlayer.ClipOf(CommonDefine.ButtonClickSFX);

    /// <param name="delay">Seconds before it begins.</param>
    public static void playMusic(string audioId, float volume = 1, float delay = 0) => SoundManager.playMusic(audioId, volume, delay);

    /// <summary>Changes the music during play: the piece is loaded in the background.</summary>
    public static void ChangeMusic(string audioId) => AudioPlayer.ChangeMusic(audioId, FileUtils.Instance.LoadFromFileAsync);

    public static void stopMusic() => SoundManager.stopMusic();

    public static void pauseMusic() => SoundManager.pauseMusic();

    public static void resumeMusic() => SoundManager.resumeMusic();

    /// <summary>A battle that the player does not see goes on, but further away.</summary>
    public static void SetBattleInSight(bool isInSight) => AudioPlayer.SetVolume(AudioCategory.Scene, isInSight ? 1 : DistantBattle);

    public static void playSFX(string? sfxName, float volume = 1) => SoundManager.playSFX(sfxName, volume);

    public static void stopSFX(string? sfxName) => SoundManager.stopSFX(sfxName);

    /// <summary>Pauses the music, since an advertisement has its own sound.</summary>
    public static void playAds() => pauseMusic();

    public static void stopAds() => resumeMusic();
}
