/*
 * Gender strings as compile-time constants, so they also work as switch labels.
 */
namespace Game.Battle;

public static class HeroGender
{
    public const string male = "male";
    public const string female = "female";
}
