namespace Game.Social;

/// <summary>A reward of the clan's boss.</summary>
/// <param name="key">"jr" for taking part, "kr" for beating him.</param>
public sealed record ClanTrialRewardObject(string key, SimpleRewardConfig reward);
