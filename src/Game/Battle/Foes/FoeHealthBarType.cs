namespace Game.Battle;

/// <summary>Which health bar a foe has.</summary>
public static class FoeHealthBarType
{
    public const string Normal = "normal";
    public const string Boss = "boss";
}
