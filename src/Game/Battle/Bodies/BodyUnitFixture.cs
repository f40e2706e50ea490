namespace Game.Battle;

/// <summary>How far the parts of a body lie from its middle.</summary>
public static class BodyUnitFixture
{
    public const float OffsetRateX = 1;
    public const float OffsetRateY = 1;
}
