namespace Game.Meta;

/// <summary>A recipe with the pieces that the player has chosen for it.</summary>
public sealed class EquipMergeData : UnitSimpleData<EquipMergeConfig>
{
    public List<EquipMergeMaterialData> material { get; } = [];

    /// <summary>Copies of the slots, one set for each time beyond the first that the recipe is carried out at once.</summary>
    public List<List<EquipMergeMaterialData>> extralMaterial { get; } = [];

    /// <summary>Invoked by the screen that fills the slots.</summary>
    public Action? changeMaterialAction { get; set; }

    public string name => string.IsNullOrEmpty(config.name)
        ? EquipmentDataHandler.Instance.dataRoot.getData(config.resultId)?.name ?? ""
        : LocalizedUtils.StringForKey(config.name);

    public string desc => LocalizedUtils.StringForKey(config.desc);

    /// <summary>How often the recipe is carried out at once.</summary>
    public int Times => extralMaterial.Count + 1;

    public IEnumerable<EquipMergeMaterialData> AllSlots => material.Concat(extralMaterial.SelectMany(static set => set));

    public bool IsComplete => AllSlots.All(static slot => slot.IsFilled);

    /// <summary>Replaces the further sets of slots by empty ones, for this many times in all.</summary>
    public void MakeSlotsFor(int times)
    {
        extralMaterial.Clear();
        while (Times < times)
        {
            extralMaterial.Add([]);
            loadListUserData(null, "mat", extralMaterial[^1], config.material);
        }
    }

    protected override void Load(Dictionary<string, object?>? saved)
    {
        id = config.id;
        material.Clear();
        loadListUserData(saved, "mat", material, config.material);
    }
}
