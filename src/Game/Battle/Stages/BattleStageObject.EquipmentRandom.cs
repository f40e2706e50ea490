namespace Game.Battle;

/// <summary>
/// In a run that can be continued, each accessory has random numbers of its own. They change with each stage, so that a player
/// who starts a stage again gets the same results.
/// </summary>
public partial class BattleStageObject
{
    private const string RecordKey = "er";

    private readonly Dictionary<string, Random> equipmentRandoms = [];
    private readonly Dictionary<string, int> equipmentRandomSeeds = [];

    public virtual bool needEquipmentRandom => false;

    /// <returns>Whether there is something new to record.</returns>
    public bool resetEquipmentRandom()
    {
        if (!needEquipmentRandom)
            return false;

        stopEquipmentRandom();
        var now = NTPManager.Instance.time;
        foreach (var piece in mainData.heroData.suits.Values.SelectMany(static suit => suit.equipments.Values))
        {
            if (piece.config.isAcc)
                Seed(piece.uniqueKey, IntConvert.toCCRandomIndex(100) + now + piece.config.weaponType * 100);
        }

        return true;
    }

    /// <summary>A random number from 0 up to 1.</summary>
    /// <param name="key">The accessory's unique key.</param>
    public float getCCEquipmentRandom01(string key) =>
        equipmentRandoms.TryGetValue(key, out var random) ? random.NextSingle() : RandomSync.randomSharedInstance.NextSingle();

    private void Seed(string key, int seed)
    {
        equipmentRandomSeeds[key] = seed;
        equipmentRandoms[key] = new Random(seed);
    }

    private void startEquipmentRandom() => stopEquipmentRandom();

    private void stopEquipmentRandom()
    {
        equipmentRandoms.Clear();
        equipmentRandomSeeds.Clear();
    }

    private void LoadEquipmentRandom(Dictionary<string, object?> saved)
    {
        if (!needEquipmentRandom || !saved.containsKey(RecordKey))
            return;

        stopEquipmentRandom();
        foreach (var (key, seed) in saved.dictionaryValue(RecordKey, null) ?? [])
            Seed(key, ObjectConvert.toInt(seed));
    }

    private void SaveEquipmentRandom(Dictionary<string, object?> saved)
    {
        if (needEquipmentRandom)
            saved[RecordKey] = equipmentRandomSeeds.ToDictionary(static entry => entry.Key, static entry => (object?)entry.Value);
    }
}
