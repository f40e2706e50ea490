namespace Game.App;

/// <summary>The player's switch for vibration.</summary>
public sealed class TapticManager : SingletonData<TapticManager>
{
    public const string kGameTapticSwitch = "GameTapticSwitch";

    private bool _cachedTapticSwitch;

    public bool getTapticSwitchSetting() => _cachedTapticSwitch;

    public void setTapticSwitchSetting(bool value)
    {
        _cachedTapticSwitch = value;
        UserDefaults.setCustomValue(value, kGameTapticSwitch);
    }

    protected override void OnInit() =>
        _cachedTapticSwitch = ObjectConvert.toBool(UserDefaults.getCustomValue(kGameTapticSwitch, CommonConfig.TapticEngine));
}

public enum HapticTypes { Selection, Success, Warning, Failure, LightImpact, MediumImpact, HeavyImpact }

/// <summary>Short vibrations for events of the game. Machines without them do nothing.</summary>
public static class TapticEngine
{
    public static void Haptic(HapticTypes hapticTypes)
    {
        if (TapticManager.Instance.getTapticSwitchSetting() && !PowerSavingManager.PowerSaveMode)
            Device.Vibrate();
    }

    public static void TriggerLight() => Haptic(HapticTypes.LightImpact);

    public static void TriggerMedium() => Haptic(HapticTypes.MediumImpact);

    public static void TriggerHeavy() => Haptic(HapticTypes.HeavyImpact);

    public static void TriggerSuccess() => Haptic(HapticTypes.Success);

    public static void TriggerWarning() => Haptic(HapticTypes.Warning);

    public static void TriggerError() => Haptic(HapticTypes.Failure);

    public static void TriggerSelectionChange() => Haptic(HapticTypes.Selection);
}
