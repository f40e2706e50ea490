/*
 * Holds the gender strings as compile-time constants, usable in case labels.
 */
namespace Game.Battle.Heroes;

public static class HeroGender
{
    public const string male = "male";
    public const string female = "female";
}
