namespace Game.Core;

partial class SwitchUtils
{
    private const string TapticEngineSwitch = "TapticEngineSwitch";

    public static bool GetTapticEngineSwitch()
    {
        if (!UserDefaults.ContainsUserDefaults(TapticEngineSwitch))
            ONOFFTapticEngineSwitch(true);
        return UserDefaults.BoolFromUserDefaults(TapticEngineSwitch);
    }

    public static void ONOFFTapticEngineSwitch(bool onoff)
    {
        UserDefaults.SetBoolToUserDefaults(onoff, TapticEngineSwitch);
        CommonConfig.TapticEngine = onoff;
    }
}
