/*
 * Connects the player's stored sound settings with the AudioPlayer. The switch setters only write
 * to the store; configMusic and configSFX read switches and volumes back and apply them, so one of
 * them has to run before a stored change is heard. Power saving is added at that point and leaves
 * the store untouched. OnInit supplies the list of sounds and the function with which the UI plays
 * them.
 */
using Engine.Sound;

namespace Game.App;

/// <summary>The player's volumes and switches. Storing a value does not apply it yet.</summary>
public sealed partial class SoundManager : SingletonData<SoundManager>
{
    /// <summary>
    /// The settings are stored under these names, so a changed name would lose the player's earlier
    /// choice.
    /// </summary>
    public const string kGameMusicSwitch = "GameMusicSwitch";
    public const string kGameSFXSwitch = "GameSFXSwitch";
    public const string kGameMusicVolume = "GameMusicVolume";
    public const string kGameSFXVolume = "GameSFXVolume";
    public const float kDefaultMusicVolume = 1;
    public const float kDefaultSFXVolume = 1;
    public const AudioCategory CategoryMusic = AudioCategory.Music;
    public const AudioCategory CategorySFX = AudioCategory.SFX;

    public static void configAll()
    {
        configMusic();
        configSFX();
    }

    public static void configMusic()
    {
        // Either reason is enough to mute. PowerSavingManager changes its mode before it calls
        // configAll, so leaving the mode brings back the player's own switch.
        setMusicMuted(!getMusicSwitchSetting() || PowerSavingManager.PowerSaveMode);
        setMusicVolume(getMusicVolumeSetting());
    }

    public static void configSFX()
    {
        setSFXMuted(!getSFXSwitchSetting() || PowerSavingManager.PowerSaveMode);
        setSFXVolume(getSFXVolumeSetting());
    }

    /// <summary>Replaces the current music and starts from the beginning.</summary>
    /// <param name="delay">Seconds before it begins.</param>
    /// <returns>The clip that is played, or null.</returns>
    public static AudioClip? playMusic(string audioId, float volume = 1, float delay = 0) => AudioPlayer.PlayMusic(audioId, volume, delay);

    public static void stopMusic() => AudioPlayer.StopMusic();

    public static void pauseMusic() => AudioPlayer.PauseMusic();

    public static void resumeMusic() => AudioPlayer.ResumeMusic();

    /// <summary>Called when the player has switched the music on again.</summary>
    public static void replayMusicAfterSetting(string audioId)
    {
        // Music that is already playing goes on, since playMusic would start it from the
        // beginning.
        if (!AudioPlayer.MusicPlaying)
            playMusic(audioId);
    }

    /// <returns>The clip that is played, or null.</returns>
    public static AudioClip? playSFX(string? audioId, float volume = 1) => AudioPlayer.Play(audioId, volume);

    public static void stopSFX(string? audioId) => AudioPlayer.Stop(audioId);

    public static void setMusicMuted(bool muted) => AudioPlayer.SetEnabled(CategoryMusic, !muted);

    public static void setSFXMuted(bool muted)
    {
        AudioPlayer.SetEnabled(CategorySFX, !muted);
        // The UI has a volume of its own, which follows the mute only as 0 or 1; the player's
        // volume goes to the category through setSFXVolume.
        UIDefaults.SoundVolume = muted ? 0 : 1;
    }

    /// <summary>
    /// Nothing is stored here, so the next configMusic returns to the stored volume.
    /// </summary>
    public static void setMusicVolume(float volume) => AudioPlayer.SetVolume(CategoryMusic, volume);

    public static void setSFXVolume(float volume) => AudioPlayer.SetVolume(CategorySFX, volume);

    public static bool getMusicSwitchSetting() => SwitchUtils.getCustomSwitch(kGameMusicSwitch);

    public static void setMusicSwitchSetting(bool value) => SwitchUtils.setCustomSwitch(value, kGameMusicSwitch);

    public static bool getSFXSwitchSetting() => SwitchUtils.getCustomSwitch(kGameSFXSwitch);

    public static void setSFXSwitchSetting(bool value) => SwitchUtils.setCustomSwitch(value, kGameSFXSwitch);

    public static float getMusicVolumeSetting() => Volume(kGameMusicVolume, kDefaultMusicVolume);

    public static float getSFXVolumeSetting() => Volume(kGameSFXVolume, kDefaultSFXVolume);

    /// <summary>Loads the list of all sounds.</summary>
    internal static void LoadCatalogue()
    {
        // Without a list, AudioPlayer.Use is not called. With one, the player also receives the
        // function that loads a clip.
        if (FileUtils.Instance.LoadFromFile<AudioCatalogue>(AudioCatalogue.FileName) is { } sounds)
            AudioPlayer.Use(sounds, FileUtils.Instance.LoadFromFile<AudioClip>);
    }

    protected override void OnInit()
    {
        LoadCatalogue();
        UIDefaults.PlaySound = GameSoundManager.playSFX;
    }

    /// <summary>
    /// The usual value, 1 for both volumes, is handed over as the fallback for the key.
    /// </summary>
    private static float Volume(string key, float usual) => ObjectConvert.toFloat(UserDefaults.getCustomValue(key, usual));
}
