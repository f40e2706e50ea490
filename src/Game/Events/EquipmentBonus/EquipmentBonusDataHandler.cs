namespace Game.Events;

/// <summary>Rewards for improving equipment.</summary>
public sealed class EquipmentBonusDataHandler
    : SimpleProtoBufDataHandler<EquipmentBonusConfigRoot, EquipmentBonusDataRoot, EquipmentBonusDataHandler>
{
    /// <summary>The channel under which its rewards are recorded.</summary>
    public static RewardChannel rewardChannel { get; } = new(RewardChannel.EquipmentBonus);

    public override string module => "equipmentBonus";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;

    protected override void OnProtobufConfigReloaded(EquipmentBonusConfigRoot config) => config.reload();
}

