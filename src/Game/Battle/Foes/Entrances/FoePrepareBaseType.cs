namespace Game.Battle;

/// <summary>The units from which the place of an entrance can be counted.</summary>
public static class FoePrepareBaseType
{
    public const string Foe = "foe";
    public const string Hero = "hero";

    /// <summary>Another foe with the same body.</summary>
    public const string Same = "same";

    /// <summary>A foe of the stage's main timeline with a certain body.</summary>
    public const string Main = "main";
}
