using System.Runtime.CompilerServices;
using Messages;

namespace Game.Social;

/// <summary>A set of equipment that a member lends.</summary>
public sealed class ClanMemSuitData : NSConfigObject
{
    /// <summary>By slot. Pieces that this version of the game doesn't know are left out.</summary>
    public Dictionary<int, EquipmentInstance> instances { get; } = [];

    /// <summary>The total of the pieces' original stars.</summary>
    public int totalQuality => instances.Values.Sum(static piece => piece.config.quality.id);

    public long totalActualQuality => instances.Values.Sum(static piece => (long)piece.quality);

    public long totalSkillLevel => instances.Values.Sum(static piece => (long)piece.totalSkillLevel);

    public long totalLevel => instances.Values.Sum(static piece => (long)piece.level);

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        var slots = parameters.dictionaryValue("es") ?? [];
        foreach (var slot in slots.Keys)
        {
            var sent = slots.dictionaryValue(slot);
            if (EquipmentDataHandler.Instance.dataRoot.getData(sent.intValue("id")) is not { } kind)
                continue;

            var piece = new EquipmentInstance { equipmentData = kind };
            piece.reloadByData(sent.dictionaryValue("data"), kind.config);
            piece.suitId = IC.NotFound;
            instances[ObjectConvert.toInt(slot)] = piece;
        }
    }
}

/// <summary>All sets of a member.</summary>
public sealed class ClanMemSuitDataRoot : NSConfigObject
{
    public Dictionary<int, ClanMemSuitData> suits { get; } = [];

    public ClanMemSuitData? finalSuitData { get; private set; }

    /// <returns>Null for an empty or unreadable text, which comes from another player's save.</returns>
    public static ClanMemSuitDataRoot? Unpack(string? packed)
    {
        try
        {
            if (string.IsNullOrEmpty(packed)
                || JsonParse.DeserializeObject<Dictionary<string, object?>>(StringConvert.GZipDecompressString(packed))
                    is not { } sent)
                return null;

            var root = new ClanMemSuitDataRoot();
            root.initialize(sent);
            return root;
        }
        catch (Exception trouble)
        {
            Log.Warning($"a member's suits can't be read: {trouble.Message}");
            return null;
        }
    }

    /// <summary>The set with the best weapon.</summary>
    public ClanMemSuitData? getBestSuitData() => suits.Values.MaxBy(static suit =>
        suit.instances.TryGetValue(Equipment.Weapon, out var weapon)
            ? (weapon.config.quality.id, weapon.quality, weapon.level) : (-1, 0, 0));

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        foreach (var key in parameters?.Keys ?? Enumerable.Empty<string>())
        {
            var suit = new ClanMemSuitData();
            suit.initialize(key, parameters.dictionaryValue(key));
            suits[suit.id] = suit;
        }

        finalSuitData = getBestSuitData();
    }
}

/// <summary>Stores the unpacked sets beside a member's record. They are no part of the message, so a clone has none.</summary>
public static class ClanMemSuits
{
    private static readonly ConditionalWeakTable<ClanMemModel, ClanMemSuitDataRoot?> Unpacked = [];

    extension(ClanMemModel member)
    {
        public ClanMemSuitDataRoot? suitDataRoot
        {
            get => Unpacked.TryGetValue(member, out var suits) ? suits : null;
            set => Unpacked.AddOrUpdate(member, value);
        }
    }
}
