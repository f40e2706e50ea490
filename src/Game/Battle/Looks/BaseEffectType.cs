/*
 * Names the possible givers of an effect as string constants.
 */
namespace Game.Battle;

/// <summary>Who gives an effect.</summary>
public static class BaseEffectType
{
    public const string Unit = "unit";
    public const string Buff = "buff";
    public const string Book = "book";
}
