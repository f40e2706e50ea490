namespace Game.App;

/// <summary>The game plays on by itself, dark and silent. Afterwards the player hears what he heard before.</summary>
public static class PowerSavingManager
{
    private static bool MusicSetting, SoundSetting;

    public static bool PowerSaveMode { get; set; }

    public static void EnterPowerSavingMode()
    {
        if (PowerSaveMode)
            return; // the switches are off already, and what they were is known

        PowerSaveMode = true;
        (SoundSetting, MusicSetting) = (SoundManager.getSFXSwitchSetting(), SoundManager.getMusicSwitchSetting());
        Store(false, false);
    }

    public static void QuitPowerSavingMode()
    {
        if (!PowerSaveMode)
            return;

        PowerSaveMode = false;
        Store(SoundSetting, MusicSetting);
    }

    private static void Store(bool sound, bool music)
    {
        SoundManager.setSFXSwitchSetting(sound);
        SoundManager.setMusicSwitchSetting(music);
        SoundManager.configAll();
    }
}
