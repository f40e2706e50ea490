namespace Game.Meta;

/// <summary>The table of rewards, by id.</summary>
public sealed partial class RewardDataHandler : SimpleProtoBufConfigHandler<RewardConfigRoot, RewardDataHandler>
{
    public override string module => "reward";
}
