namespace Game.Events;

/// <summary>The content of one cracker: the word, then the rewards, which were given before.</summary>
public sealed class HDSfRewardWindow : RewardWindow
{
    /// <param name="wordNode">Shows the word in a cell.</param>
    /// <param name="word">The word as text.</param>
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
