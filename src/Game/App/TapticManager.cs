/*
 * Decides whether the game vibrates. TapticManager reads the stored switch once, in OnInit, and
 * answers from its cached copy; TapticEngine asks it before each vibration.
 */
namespace Game.App;

/// <summary>The player's switch for vibration.</summary>
public sealed partial class TapticManager : SingletonData<TapticManager>
{
    public const string kGameTapticSwitch = "GameTapticSwitch";

    private bool _cachedTapticSwitch;

    public bool getTapticSwitchSetting() => _cachedTapticSwitch;

    /// <summary>
    /// Until the player has chosen, the setting in CommonConfig applies.
    /// </summary>
    protected override void OnInit() =>
        _cachedTapticSwitch = ObjectConvert.toBool(UserDefaults.getCustomValue(kGameTapticSwitch, CommonConfig.TapticEngine));
}

public enum HapticTypes { Selection, Success, Warning, Failure, LightImpact, MediumImpact, HeavyImpact }

/// <summary>Short vibrations for events of the game. Machines without them do nothing.</summary>
public static partial class TapticEngine
{
    public static void Haptic(HapticTypes hapticTypes)
    {
        // Needs both the switch on and power saving off. The type does not influence the
        // vibration.
        if (TapticManager.Instance.getTapticSwitchSetting() && !PowerSavingManager.PowerSaveMode)
            Device.Vibrate();
    }

    public static void TriggerLight() => Haptic(HapticTypes.LightImpact);
}
