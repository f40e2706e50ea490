namespace Game.Events;

/// <summary>A stage pass. Its "active" list holds the stage at which each level is reached.</summary>
public sealed class WYBZConfigRoot : PassConfigRoot<WYBZConfig>
{
    public string eduModule { get; private set; } = "";

    public RewardChannel? rewardChannel { get; private set; }

    public void reloadEduModule(string eduModule, string rewardChannel)
    {
        this.eduModule = eduModule;
        this.rewardChannel = new RewardChannel(rewardChannel);
    }
}

public sealed class WYBZConfig : TrackTableConfig;

public enum WYBZRewardType { Free = RewardTrack.Free, Paid = RewardTrack.Paid, Paid2 = RewardTrack.Paid2 }
