namespace Game.Meta;

/// <summary>A recipe with the pieces that the player has chosen for it.</summary>
public sealed class EquipMergeData : UnitSimpleData<EquipMergeConfig>
{
    public List<EquipMergeMaterialData> material { get; } = [];

    /// <summary>The same slots again for each further one that is made at once.</summary>
    public List<List<EquipMergeMaterialData>> extralMaterial { get; } = [];

    /// <summary>The screen that fills the slots tells of it.</summary>
    public Action? changeMaterialAction { get; set; }

    public string name => string.IsNullOrEmpty(config.name)
        ? EquipmentDataHandler.Instance.dataRoot.getData(config.resultId)?.name ?? ""
        : LocalizedUtils.StringForKey(config.name);

    public string desc => LocalizedUtils.StringForKey(config.desc);

    /// <summary>How often it is made at once.</summary>
    public int Times => extralMaterial.Count + 1;

    public IEnumerable<EquipMergeMaterialData> AllSlots => material.Concat(extralMaterial.SelectMany(static set => set));

    public bool IsComplete => AllSlots.All(static slot => slot.IsFilled);

    /// <summary>Replaces the further sets of slots by empty ones.</summary>
    public void MakeSlotsFor(int times)
    {
        extralMaterial.Clear();
        while (Times < times)
        {
            extralMaterial.Add([]);
            loadListUserData(null, "mat", extralMaterial[^1], config.material);
        }
    }

    protected override void reloadDataByConfig() => reloadDataByData(null);

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        id = config.id;
        material.Clear();
        loadListUserData(parameters, "mat", material, config.material);
    }
}
