namespace Game.Battle;

/// <summary>Where an effect comes from.</summary>
public static class BaseEffectType
{
    public const string Unit = "unit";
    public const string Buff = "buff";
    public const string Book = "book";
}
