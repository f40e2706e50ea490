namespace Game.Meta;

/// <summary>Rewards, and what is to happen once the player has them.</summary>
public readonly record struct SimpleRewardListConfigWithCallback(SimpleRewardListConfig reward, Action successCallBack);
