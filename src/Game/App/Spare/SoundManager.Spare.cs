/*
 * Controls running sound effects, stores volumes, and tells file names and lengths of sounds.
 * Stop, pause and resume act on the whole SFX category.
 */
using Engine.Sound;

namespace Game.App;

partial class SoundManager
{
    public const string kAudioFileSuffix = "wav";

    /// <summary>
    /// The suffix has no point of its own, so it is added here: "Hit" gives "Hit.wav".
    /// </summary>
    public static string getFileName(string fileName) => $"{fileName}.{kAudioFileSuffix}";

    public static void stopSFX() => AudioPlayer.StopAll(CategorySFX);

    public static void pauseSFX() => AudioPlayer.Pause(CategorySFX);

    public static void resumeSFX() => AudioPlayer.Resume(CategorySFX);

    /// <summary>
    /// Only stores the value; the volume being played stays as it is.
    /// </summary>
    public static void setMusicVolumeSetting(float volume) => UserDefaults.setCustomValue(volume, kGameMusicVolume);

    public static void setSFXVolumeSetting(float volume) => UserDefaults.setCustomValue(volume, kGameSFXVolume);

    public static float getAudioLength(string audioId, int index = 0) => AudioPlayer.LengthOf(audioId, index);
}
