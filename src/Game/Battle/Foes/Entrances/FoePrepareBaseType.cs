namespace Game.Battle;

/// <summary>Whom an entrance is counted from.</summary>
public static class FoePrepareBaseType
{
    public const string Foe = "foe";
    public const string Hero = "hero";

    /// <summary>The next foe of the same kind.</summary>
    public const string Same = "same";

    /// <summary>A certain kind of the stage's own foes.</summary>
    public const string Main = "main";
}
