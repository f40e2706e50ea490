using Messages;

namespace Game.Social;

/// <summary>An entry of the list of mystery trials that other members have open.</summary>
/// <param name="key">The trial's key in the member's record, by which the list is ordered.</param>
/// <param name="mysteryData">The player's own copy of it.</param>
public sealed record ClanMemMysteryTrialObject(
    ClanMemModel memModel, ClanMemMysteryTrialModel trialModel, string key, ClanMemMysteryData mysteryData);
