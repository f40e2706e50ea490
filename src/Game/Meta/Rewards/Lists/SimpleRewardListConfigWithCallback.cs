namespace Game.Meta;

/// <summary>Rewards with a callback that runs when the player gets them.</summary>
public readonly record struct SimpleRewardListConfigWithCallback(SimpleRewardListConfig reward, Action successCallBack);
