namespace Game.Meta;

/// <summary>The late sample player's worn equipment is smithed up to a level whose next step takes a spare.</summary>
public sealed class SmithingSample : SampleShare
{
    private const int WeaponLevel = 14, GearLevel = 4;

    protected override SampleTurn Turn => SampleTurn.Last;

    public override void Grow(SamplePlayer player, EducationData hub)
    {
        var worn =
            hub.equipmentDataRoot.dataList.SelectMany(static owned => owned.instanceDatas).Where(static piece => piece.equiped);
        foreach (var piece in worn.Where(piece => player.IsLate && piece.smith != null))
        {
            while (piece.smithLevel < (piece.config.isWeapon ? WeaponLevel : GearLevel))
            {
                hub.addEquipmentSmithCost(piece, [new(SimpleRewardType.Resource, piece.smithUpgradeCostType, piece.smithUpgradeCost)]);
                hub.upgradeEquipmentSmith(piece);
            }
        }
    }
}
