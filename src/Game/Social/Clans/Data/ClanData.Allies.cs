using Messages;

namespace Game.Social;

/// <summary>Mystery trials and equipment that the other members offer to the player.</summary>
partial class ClanData
{
    private IEnumerable<ClanMemModel> Allies => mems.Values.Where(member => member.UserId != model?.Player?.UserId);

    /// <summary>The other members' open mystery trials.</summary>
    public IEnumerable<(ClanMemModel Finder, string Key, ClanMemMysteryTrialModel Trial)> AllyTrials() =>
        from ally in Allies
        from trial in ally.MysteryTrials
        where trial.Value.EndTime >= NTPManager.Instance.time
        select (ally, trial.Key, trial.Value);

    /// <summary>The members with a set to lend, the best first.</summary>
    public List<ClanMemModel> Lenders()
    {
        getSuitUseDataRoots(model?.Player?.UserId ?? "", isInClan: false);
        return [.. Allies.Where(static ally => ally.suitDataRoot != null).OrderByDescending(static ally =>
            ally.suitDataRoot!.finalSuitData is { } suit
                ? (suit.totalQuality, suit.totalSkillLevel, suit.totalActualQuality, suit.totalLevel) : (-1, 0, 0, 0))];
    }
}
