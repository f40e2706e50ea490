/*
 * Changes the cached switch together with the stored one, because getTapticSwitchSetting reads
 * only the cache.
 */
namespace Game.App;

partial class TapticManager
{
    public void setTapticSwitchSetting(bool value)
    {
        _cachedTapticSwitch = value;
        UserDefaults.setCustomValue(value, kGameTapticSwitch);
    }
}
