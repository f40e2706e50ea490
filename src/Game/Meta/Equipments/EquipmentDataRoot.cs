using Game.Core;
using Game.Data;

namespace Game.Meta.Equipments;

/// <summary>All equipment of the player.</summary>
// TODO: equipment - merging
public partial class EquipmentDataRoot : SimpleDataRoot<EquipmentConfig, EquipmentData, EquipmentConfigRoot>
{
    private const int HintsToAutoEquip = 3;

    private bool _showChipMergeRedPoint;

    /// <summary>Whoever doesn't want the mark yet sets the result to false.</summary>
    public event Action<BoolParameters>? chipMergeRedPointStatusCanChangeEvent;

    public event Action? chipMergeRedPointStatusChangeEvent;

    /// <summary>So often the player was shown the button that chooses for him.</summary>
    public int autoEquipCount { get; private set; }

    public bool hadClaimPreviewReward { get; set; }

    public bool canAutoEquip => autoEquipCount < HintsToAutoEquip;

    public bool showChipMergeRedPoint
    {
        get => _showChipMergeRedPoint;
        set
        {
            if (_showChipMergeRedPoint == value)
                return;

            if (value)
            {
                var asked = new BoolParameters { value = true, result = true };
                chipMergeRedPointStatusCanChangeEvent?.Invoke(asked);
                if (!asked.result)
                    return;
            }

            _showChipMergeRedPoint = value;
            if (value)
                chipMergeRedPointStatusChangeEvent?.Invoke();
        }
    }

    public void addAutoEquipCount() => autoEquipCount++;

    /// <param name="wts">The kinds of weapons that it may go with.</param>
    public EquipmentInstance? getEquipmentInstanceByAutoEquip(int suitId, IReadOnlyCollection<int> wts, int ec) =>
        getEquipmentInstanceByAutoEquip(suitId, wts, [ec]);

    /// <summary>The best that the set can have: nothing that another set uses, and of equals the one that it wears already.</summary>
    /// <param name="wts">The kinds of weapons that it may go with.</param>
    /// <param name="ecs">What it may be.</param>
    public EquipmentInstance? getEquipmentInstanceByAutoEquip(int suitId, IReadOnlyCollection<int> wts, IReadOnlyCollection<int> ecs) => (
        from owned in datas.Values
        where ecs.Contains(owned.config.type) && wts.Contains(owned.config.showWeaponCategory)
        from piece in owned.instanceDatas
        where piece.suitId == IC.NotFound || piece.suitId == suitId
        orderby owned.config.quality.id descending, piece.autoEquipValue2 descending, piece.suitId == suitId descending
        select piece).FirstOrDefault();

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData.setInt("autoEquipCount", autoEquipCount);
        cacheData.setBool("hcpr", hadClaimPreviewReward);
        cacheData.setBool("scmrp", showChipMergeRedPoint);
        return base.toCacheData();
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        base.reloadDataByData(parameters);
        autoEquipCount = parameters.intValue("autoEquipCount");
        hadClaimPreviewReward = parameters.boolValue("hcpr");
        _showChipMergeRedPoint = parameters.boolValue("scmrp");
    }
}
