using Messages;

namespace Game.State;

/// <summary>The data that are sent with each score, for the card that other players see.</summary>
partial class EducationData
{
    public List<RankEquipmentQuery> getRankEquipmentQueries() =>
    [
        .. (heroData?.suitData?.equipments ?? []).Select(static slot => new RankEquipmentQuery
        {
            Id = slot.Value.config.id, Type = slot.Key, Level = slot.Value.level, Quality = slot.Value.quality,
        }),
    ];

    /// <inheritdoc cref="RankPlayerStats.Of"/>
    public Dictionary<string, object?> getRankPlayerStatMessage() => RankPlayerStats.Of(this);
}
