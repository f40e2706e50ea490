using Messages;

namespace Game.Social;

/// <summary>An entry of the list of other members' mystery trials.</summary>
/// <param name="key">The trial's key in the member's record, by which the list is sorted.</param>
/// <param name="mysteryData">The player's own copy of the trial.</param>
public sealed record ClanMemMysteryTrialObject(
    ClanMemModel memModel, ClanMemMysteryTrialModel trialModel, string key, ClanMemMysteryData mysteryData);
