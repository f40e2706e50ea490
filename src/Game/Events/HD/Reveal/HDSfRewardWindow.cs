namespace Game.Events;

/// <summary>What one cracker held: the word, then the rewards, which he has already.</summary>
public sealed class HDSfRewardWindow : RewardWindow
{
    /// <param name="wordNode">Shows the word in a cell.</param>
    /// <param name="word">As it is shown.</param>
    public HDSfRewardWindow(SimpleRewardListConfig reward, UIObject wordNode, string word, Action? callback)
        : base(reward.shadowCopy(), callback)
    {
        (bgType, showName) = (RewardWindowBgType.SpringFestival, true);
        this.reward.insert(0, new SimpleRewardConfig(SimpleRewardType.Misc, 0, 1)
        {
            rewardInstance = new RewardMiscData { instance = wordNode, name = $"「{word}」" },
        });
    }
}
