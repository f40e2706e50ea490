using Engine.Sound;

namespace Game.App;

/// <summary>The game's sounds and music, by name.</summary>
public static class GameSoundManager
{
    /// <summary>While somebody speaks or an effect has to stand out.</summary>
    private const float ReducedMusic = 0.7f;

    /// <summary>At the start: loads what there is to be heard, and follows the player's settings.</summary>
    public static void startConfigAll()
    {
        _ = SoundManager.Instance;
        SoundManager.configAll();
    }

    /// <summary>What buttons sound like, ready for the first tap. None when it is missing.</summary>
    public static AudioClip? loadButtonSFX() => AudioPlayer.ClipOf(CommonDefine.ButtonClickSFX);

    /// <param name="delay">Seconds before it begins.</param>
    public static void playMusic(string audioId, float volume = 1, float delay = 0) => SoundManager.playMusic(audioId, volume, delay);

    /// <summary>In the middle of play: the piece is read in the background.</summary>
    public static void ChangeMusic(string audioId) => AudioPlayer.ChangeMusic(audioId, FileUtils.Instance.LoadFromFileAsync);

    public static void stopMusic() => SoundManager.stopMusic();

    public static void pauseMusic() => SoundManager.pauseMusic();

    public static void resumeMusic() => SoundManager.resumeMusic();

    public static void reduceMusicVolume() => SoundManager.setMusicVolume(SoundManager.getMusicVolumeSetting() * ReducedMusic);

    public static void recoverMusicVolume() => SoundManager.setMusicVolume(SoundManager.getMusicVolumeSetting());

    public static void setMusicVolume(float volume) => SoundManager.setMusicVolume(volume);

    public static void playSFX(string? sfxName, float volume = 1) => SoundManager.playSFX(sfxName, volume);

    public static void stopSFX(string? sfxName) => SoundManager.stopSFX(sfxName);

    /// <summary>An advertisement brings its own sound.</summary>
    public static void playAds() => pauseMusic();

    public static void stopAds() => resumeMusic();

    /// <summary>Figures name sounds in their animations: `sound.play.Hit`, `sound.stop.Hit`, `music.reduce`, `music.recover`.</summary>
    public static void handlerSkeletonEvent(string eventName)
    {
        switch (eventName.Split('.'))
        {
            case ["sound", "play", var id, ..]:
                playSFX(id);
                break;
            case ["sound", "stop", var id, ..]:
                stopSFX(id);
                break;
            case ["music", "reduce", ..]:
                reduceMusicVolume();
                break;
            case ["music", "recover", ..]:
                recoverMusicVolume();
                break;
        }
    }
}
