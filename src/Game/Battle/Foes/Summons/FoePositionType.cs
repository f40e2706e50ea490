namespace Game.Battle;

/// <summary>On which side of another unit a foe appears.</summary>
public static class FoePositionType
{
    public const string same = "same";
    public const string opposite = "opposite";
}
