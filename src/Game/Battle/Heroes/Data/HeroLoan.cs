namespace Game.Battle;

/// <summary>
/// What the hero has been lent for some stages of the road: a weapon, or all that an ally wears. It is saved, so that it goes on after a trial or a
/// restart.
/// </summary>
public sealed partial class HeroLoan : UnitSimpleData<HeroConfig>
{
    private const string Lent = "pieces";

    public HeroLoan() { }

    public HeroLoan(EquipmentInstance weapon) => Pieces = [weapon];

    public HeroLoan(HeroSuitData suit) => (Suit, Pieces) = (suit, [.. suit.equipments.Values]);

    /// <summary>All that an ally wears; null if only a weapon is lent.</summary>
    public HeroSuitData? Suit => field ??= LenderId.Length > 0 ? HeroSuitData.Of(Pieces) : null;

    public List<EquipmentInstance> Pieces { get; } = [];

    /// <summary>The number of stages left.</summary>
    [Saved("waves")] public int Waves { get; set; }

    /// <summary>The user id of the ally; empty for a weapon.</summary>
    [Saved("uid")] public string LenderId { get; set; } = "";

    [Saved("name")] public string LenderName { get; set; } = "";

    /// <summary>The id of the stage reward that lent the weapon.</summary>
    [Saved("by")] public int StageReward { get; set; } = IC.NotFound;

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData.setList(Lent, Pieces.ConvertAll(static object? (piece) =>
            new Dictionary<string, object?> { ["id"] = piece.config.id, ["data"] = piece.toCacheData() }));
        return base.toCacheData();
    }

    /// <summary>Leaves out kinds that this version of the game doesn't know.</summary>
    protected override void Load(Dictionary<string, object?>? saved)
    {
        Pieces.Clear();
        foreach (var entry in saved.dictListValue(Lent))
        {
            if (EquipmentDataHandler.Instance.dataRoot?.getData(entry.intValue("id")) is not { } kind)
                continue;

            var piece = new EquipmentInstance();
            piece.reloadByData(entry.dictionaryValue("data"), kind.config);
            Pieces.Add(piece);
        }
    }
}
