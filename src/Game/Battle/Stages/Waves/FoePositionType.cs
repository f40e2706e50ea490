namespace Game.Battle;

/// <summary>On which side of somebody a foe appears.</summary>
public static class FoePositionType
{
    public const string same = "same";
    public const string opposite = "opposite";
}
