namespace Game.Social;

/// <summary>Borrowing the members' sets of equipment: one from each member a day, up to a daily limit.</summary>
partial class ClanData
{
    /// <summary>The sets borrowed today, by the lender's user id.</summary>
    public Dictionary<string, int> memSuitUseCounts { get; private set; } = [];

    public int getSuitUseTotalCount() => memSuitUseCounts.Values.Sum();

    public bool checkCanSuitUseTotalCount() => getSuitUseTotalCount() < Clan.SuitUseLimitCount;

    public bool checkCanSuitUse(string userId) => memSuitUseCounts.GetValueOrDefault(userId) < 1;

    public void setSuitUse(string userId, int cnt = 1) =>
        memSuitUseCounts[userId] = memSuitUseCounts.GetValueOrDefault(userId) + cnt;

    /// <summary>
    /// Unpacks the members' sets into their <c>suitDataRoot</c>, which lasts until the next record of the clan.
    /// </summary>
    /// <param name="isInClan">Whether the sets of the member <paramref name="userId"/> are included.</param>
    public void getSuitUseDataRoots(string userId, bool isInClan)
    {
        foreach (var member in mems.Values)
        {
            if (isInClan || member.UserId != userId)
                member.suitDataRoot ??= ClanMemSuitDataRoot.Unpack(member.Infos.GetValueOrDefault("suit"));
        }
    }
}
