namespace Game.Meta;

/// <summary>The shares of the spent materials that a reset gives back.</summary>
/// <param name="Stone">The resource that the reset costs; 0 for none.</param>
public sealed record EquipmentResetRates(int Stone, float Skills, float Iron, float Stars)
{
    // Of what smithing took, the same for every piece.
    public const float SmithPieces = 1, SmithResources = 0.5f;

    /// <summary>No stone works on equipment that has six stars from the start; it gets the rates without a stone.</summary>
    public static EquipmentResetRates For(EquipmentInstance piece, int stone) => (stone, piece.config.quality.id) switch
    {
        (Resource.ResetStone2, <= EquipmentQuality.Q5) => new(stone, 1, 0.9f, 1.5f),
        (Resource.ResetStone1, <= EquipmentQuality.Q5) => new(stone, 0.8f, 0.7f, 1.5f),
        _ => new(0, 0.5f, 0.5f, 1),
    };
}
