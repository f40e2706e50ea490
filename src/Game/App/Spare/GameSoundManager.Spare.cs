/*
 * Lowers and restores the music and turns the named events of skeleton animations into sound
 * calls.
 */
namespace Game.App;

partial class GameSoundManager
{
    /// <summary>Volume of the music during speech and important effects.</summary>
    private const float ReducedMusic = 0.7f;

    /// <summary>
    /// Starts from the stored setting and not from the current volume, so repeated calls do not add
    /// up: a setting of 0.5 gives 0.35 each time.
    /// </summary>
    public static void reduceMusicVolume() => SoundManager.setMusicVolume(SoundManager.getMusicVolumeSetting() * ReducedMusic);

    public static void recoverMusicVolume() => SoundManager.setMusicVolume(SoundManager.getMusicVolumeSetting());

    public static void setMusicVolume(float volume) => SoundManager.setMusicVolume(volume);

    /// <summary>Handles the sound events of figures: `sound.play.Hit`, `sound.stop.Hit`, `music.reduce`, `music.recover`.</summary>
    public static void handlerSkeletonEvent(string eventName)
    {
        // Parts after the matched ones are ignored, so "sound.play.Hit.2" plays "Hit". A name that
        // fits no pattern, such as "sound.play" without an id, does nothing.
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
