namespace Game.Battle;

/// <summary>Items by slot, and how they are saved: by kind and number.</summary>
internal static class WornEquipments
{
    private const string InstanceId = "instId";

    public static Dictionary<string, object?> Save(EquipmentInstance piece) =>
        new() { ["id"] = piece.config.id, [InstanceId] = piece.id };

    public static Dictionary<string, object?> Save(Dictionary<int, EquipmentInstance> worn) => worn.ToDictionary(
        static entry => ObjectConvert.toString(entry.Key, "")!, static object? (entry) => Save(entry.Value));

    /// <summary>Restores the items. Those that the player no longer owns are left out.</summary>
    public static Dictionary<int, EquipmentInstance> Load(Dictionary<string, object?>? saved)
    {
        var worn = new Dictionary<int, EquipmentInstance>();
        foreach (var (slot, value) in saved ?? [])
        {
            var entry = value as Dictionary<string, object?>;
            var id = entry.intValue("id");
            if (EquipmentDataHandler.Instance.dataRoot?.getData(id) is not { } owned)
                Log.Error($"没有id为{id}的装备");
            else if (owned.getInstance(entry.intValue(InstanceId)) is { } piece)
                worn[ObjectConvert.toInt(slot)] = piece;
        }

        return worn;
    }
}
