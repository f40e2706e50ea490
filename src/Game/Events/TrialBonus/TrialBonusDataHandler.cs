/*
 * Loads the trial bonus configuration and ties it to its data root.
 */
namespace Game.Events;

/// <summary>Rewards for entering trials.</summary>
public sealed class TrialBonusDataHandler
    : SimpleProtoBufDataHandler<TrialBonusConfigRoot, TrialBonusDataRoot, TrialBonusDataHandler>
{
    /// <summary>The channel under which its rewards are recorded.</summary>
    public static RewardChannel rewardChannel { get; } = new(RewardChannel.TrialBonus);

    public override string module => "trialBonus";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;

    protected override TrialBonusConfigRoot EmptyConfig => new();

    /// <summary>
    /// Sorts the groups by ticket count and converts their rewards; until this has run, the ordered
    /// list and each converted reward are empty.
    /// </summary>
    protected override void OnProtobufConfigLoaded(TrialBonusConfigRoot config) => config.reload();
}
