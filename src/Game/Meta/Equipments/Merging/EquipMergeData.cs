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

    protected override void reloadDataByConfig() => reloadDataByData(null);

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        id = config.id;
        material.Clear();
        loadListUserData(parameters, "mat", material, config.material);
    }
}
