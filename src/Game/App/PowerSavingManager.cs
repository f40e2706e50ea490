namespace Game.App;

/// <summary>
/// The game plays on by itself, dark and silent. The player's switches stay as they are, so he hears it again even if the program ends
/// meanwhile.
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
