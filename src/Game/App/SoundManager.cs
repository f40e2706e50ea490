/*
 * Keeps the player's sound settings and passes them on to AudioPlayer. The methods ending in
 * Setting only read or write stored values, while the other setters act on the audio at once and
 * store nothing. The config methods join both halves: they read the stored switches and volumes
 * and apply them, so code that stores a new value must run them, or the matching setter, before it
 * can be heard. OnInit gives AudioPlayer its catalogue and clip loader and sends the sounds of the
 * UI through GameSoundManager.
 */
using Engine.Sound;
using Engine.UI;
using Game.Core;
using Game.Data;

namespace Game.App;

/// <summary>What the player wants to hear, and how loud. Storing a wish does not apply it yet.</summary>
public sealed class SoundManager : SingletonData<SoundManager>
{
    public const string kGameMusicSwitch = "GameMusicSwitch";
    public const string kGameSFXSwitch = "GameSFXSwitch";
    public const string kGameMusicVolume = "GameMusicVolume";
    public const string kGameSFXVolume = "GameSFXVolume";

    private const float kDefaultVolume = 1;

    public static void configAll()
    {
        configMusic();
        configSFX();
    }

    public static void configMusic()
    {
        // The stored switch means "on" but the setter expects "muted", hence the negation; a
        // stored true ends as SetEnabled(Music, true).
        setMusicMuted(!getMusicSwitchSetting());
        setMusicVolume(getMusicVolumeSetting());
    }

    public static void configSFX()
    {
        setSFXMuted(!getSFXSwitchSetting());
        setSFXVolume(getSFXVolumeSetting());
    }

    /// <summary>The player has switched the music on again.</summary>
    public static void replayMusicAfterSetting(string audioId)
    {
        // Music that is already playing goes on, whatever its id; audioId counts only when there
        // is none.
        if (!AudioPlayer.MusicPlaying)
            AudioPlayer.PlayMusic(audioId);
    }

    public static void stopSFX(string? audioId) => AudioPlayer.Stop(audioId);

    public static void stopSFX() => AudioPlayer.StopAll(AudioCategory.SFX);

    public static void pauseSFX() => AudioPlayer.Pause(AudioCategory.SFX);

    public static void resumeSFX() => AudioPlayer.Resume(AudioCategory.SFX);

    public static void setMusicMuted(bool muted) => AudioPlayer.SetEnabled(AudioCategory.Music, !muted);

    public static void setSFXMuted(bool muted)
    {
        AudioPlayer.SetEnabled(AudioCategory.SFX, !muted);
        // The UI has a volume of its own, which is only switched between 0 and 1 here; the stored
        // SFX volume does not reach it.
        UIDefaults.SoundVolume = muted ? 0 : 1;
    }

    public static void setMusicVolume(float volume) => AudioPlayer.SetVolume(AudioCategory.Music, volume);

    public static void setSFXVolume(float volume) => AudioPlayer.SetVolume(AudioCategory.SFX, volume);

    public static bool getMusicSwitchSetting() => SwitchUtils.getCustomSwitch(kGameMusicSwitch);

    public static void setMusicSwitchSetting(bool value) => SwitchUtils.setCustomSwitch(value, kGameMusicSwitch);

    public static bool getSFXSwitchSetting() => SwitchUtils.getCustomSwitch(kGameSFXSwitch);

    public static void setSFXSwitchSetting(bool value) => SwitchUtils.setCustomSwitch(value, kGameSFXSwitch);

    public static float getMusicVolumeSetting() => Volume(kGameMusicVolume);

    public static void setMusicVolumeSetting(float volume) => UserDefaults.setCustomValue(volume, kGameMusicVolume);

    public static float getSFXVolumeSetting() => Volume(kGameSFXVolume);

    public static void setSFXVolumeSetting(float volume) => UserDefaults.setCustomValue(volume, kGameSFXVolume);

    public static float getAudioLength(string audioId, int index = 0) => AudioPlayer.LengthOf(audioId, index);

    /// <summary>From now on all sounds of the game can be heard.</summary>
    protected override void OnInit()
    {
        // Without a catalogue file AudioPlayer.Use is skipped, but the UI's sounds are connected
        // all the same.
        if (FileUtils.Instance.LoadFromFile<AudioCatalogue>(AudioCatalogue.FileName) is { } sounds)
            AudioPlayer.Use(sounds, FileUtils.Instance.LoadFromFile<AudioClip>);
        UIDefaults.PlaySound = GameSoundManager.playSFX;
    }

    /// <summary>
    /// A key without a stored value falls back to 1. The value comes back untyped, so it is
    /// converted to a float here.
    /// </summary>
    private static float Volume(string key) => ObjectConvert.toFloat(UserDefaults.getCustomValue(key, kDefaultVolume));
}
