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

    /// <param name="delay">Seconds before it begins.</param>
    public static void playMusic(string audioId, float volume = 1, float delay = 0) => AudioPlayer.PlayMusic(audioId, volume, delay);

    public static void stopMusic() => AudioPlayer.StopMusic();

    public static void pauseMusic() => AudioPlayer.PauseMusic();

    public static void resumeMusic() => AudioPlayer.ResumeMusic();

    public static void reduceMusicVolume() => SoundManager.setMusicVolume(SoundManager.getMusicVolumeSetting() * ReducedMusic);

    public static void recoverMusicVolume() => SoundManager.setMusicVolume(SoundManager.getMusicVolumeSetting());

    public static void setMusicVolume(float volume) => SoundManager.setMusicVolume(volume);

    public static void playSFX(string? name, float volume = 1) => AudioPlayer.Play(name, volume);

    public static void stopSFX(string? name) => SoundManager.stopSFX(name);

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
