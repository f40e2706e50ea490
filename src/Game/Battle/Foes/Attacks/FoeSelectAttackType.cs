namespace Game.Battle;

/// <summary>How the next entry of a list is chosen.</summary>
public static class FoeSelectAttackType
{
    /// <summary>Once through the list, then always the last entry.</summary>
    public const string sequence = "sequence";
    public const string loop = "loop";
    public const string random = "random";

    /// <summary>Once through the list, then a part of it over and over.</summary>
    public const string loopPart = "loopPart";
}
