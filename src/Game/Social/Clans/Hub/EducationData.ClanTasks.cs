namespace Game.State;

/// <summary>What others ask of the <see cref="Clans"/>.</summary>
partial class EducationData
{
    /// <summary>Raised with the player's contribution to a member task.</summary>
    public event Action<ClanMemTaskData, double>? stateClanMemberTaskEvent;

    public void addClanExp(double count) => clans.addClanExp(count);
    public SimpleRewardListConfig RewardOf(ClanMemTaskData task) => clans.RewardOf(task);
    public bool claimClanMemTask(ClanMemTaskData task) => clans.claimClanMemTask(task);
    public bool claimClanPerTask(ClanPerTaskData task) => clans.claimClanPerTask(task);
    public void setCooldownClanPerTask(ClanPerTaskData task) => clans.setCooldownClanPerTask(task);
}
