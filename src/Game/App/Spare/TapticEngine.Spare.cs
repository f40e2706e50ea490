/*
 * Gives each kind of feedback a short call. All go through Haptic, so the player's switch and the
 * power saving mode apply to them too.
 */
namespace Game.App;

partial class TapticEngine
{
    public static void TriggerMedium() => Haptic(HapticTypes.MediumImpact);

    public static void TriggerHeavy() => Haptic(HapticTypes.HeavyImpact);

    public static void TriggerSuccess() => Haptic(HapticTypes.Success);

    public static void TriggerWarning() => Haptic(HapticTypes.Warning);

    public static void TriggerError() => Haptic(HapticTypes.Failure);

    public static void TriggerSelectionChange() => Haptic(HapticTypes.Selection);
}
