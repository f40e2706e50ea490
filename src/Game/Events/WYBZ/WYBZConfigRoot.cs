namespace Game.Events;

// TODO: passes - cycle and levels
public sealed class WYBZConfigRoot : SimpleConfigRoot<WYBZConfig>
{
    public string eduModule { get; private set; } = "";

    public RewardChannel? rewardChannel { get; private set; }

    public void reloadEduModule(string eduModule, string rewardChannel)
    {
        this.eduModule = eduModule;
        this.rewardChannel = new RewardChannel(rewardChannel);
    }
}
