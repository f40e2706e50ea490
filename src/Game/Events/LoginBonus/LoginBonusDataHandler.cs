namespace Game.Events;

/// <summary>Rewards for coming back every day.</summary>
public sealed class LoginBonusDataHandler
    : SimpleProtoBufDataHandler<LoginBonusConfigRoot, LoginBonusDataRoot, LoginBonusDataHandler>
{
    /// <summary>The channel under which its rewards are recorded.</summary>
    public static RewardChannel rewardChannel { get; } = new(RewardChannel.LoginBonus);

    public override string module => "loginBonus";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;

    protected override LoginBonusConfigRoot EmptyConfig => new();

    protected override void OnProtobufConfigLoaded(LoginBonusConfigRoot config) => config.reload();
}
