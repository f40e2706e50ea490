/*
 * Counts the configured days directly, so the number always matches DayConfigs.
 */
namespace Game.Events;

partial class LoginBonusConfig
{
    public int dayCount => DayConfigs.Count;
}
