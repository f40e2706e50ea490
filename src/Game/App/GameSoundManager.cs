using Engine.Sound;

namespace Game.App;

/// <summary>The game's sounds and music, by name.</summary>
// TODO: sound settings
public static class GameSoundManager
{
    /// <param name="delay">Seconds before it begins.</param>
    public static void playMusic(string audioId, float volume = 1, float delay = 0) => AudioPlayer.PlayMusic(audioId, volume, delay);

    public static void stopMusic() => AudioPlayer.StopMusic();

    public static void playSFX(string? name, float volume = 1) => AudioPlayer.Play(name, volume);
}
