namespace Game.Battle;

/// <summary>Offsets of the parts of a unit's body from its middle.</summary>
public static class BodyUnitFixture
{
    public const float OffsetRateX = 1;
    public const float OffsetRateY = 1;
}
