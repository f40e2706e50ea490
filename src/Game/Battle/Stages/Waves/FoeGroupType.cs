namespace Game.Battle;

/// <summary>In which order the points of a shape are taken.</summary>
public static class FoeGroupType
{
    public const string sequence = "sequence";
    public const string random = "random";
}
