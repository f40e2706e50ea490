namespace Game.App;

/// <summary>
/// Power saving: the game goes on with a dark screen and without sound. The player's sound settings are not changed, so that he hears the game
/// again even if the program ends meanwhile.
/// </summary>
public static class PowerSavingManager
{
    public static bool PowerSaveMode { get; set; }

    public static void EnterPowerSavingMode() => Switch(true);

    public static void QuitPowerSavingMode() => Switch(false);

    private static void Switch(bool isOn)
    {
        PowerSaveMode = Engine.Window.Screen.IsResting = isOn;
        SoundManager.configAll();
    }
}
