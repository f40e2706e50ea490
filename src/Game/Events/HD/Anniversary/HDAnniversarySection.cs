namespace Game.Events;

/// <summary>
/// The player's history, and a gift that depends on the age of his account. It can be claimed only once, not again in a new run.
/// </summary>
public sealed class HDAnniversarySection : HDSection
{
    public override string Module => HDModule.BCHD;

    public override void Load(HDContentData content, Dictionary<string, object?>? saved) =>
        (content.isClaimBCHDReward, content.ClaimedBCHDDay) = (saved.boolValue("bchdReward"), saved.intValue("bchdDay"));

    public override void Save(HDContentData content) => content.saveBCHD();

    public override void Watch(HDBadges badges, HDContentData content) => badges.Add(TabKey(content), under: content.redPointKey)
        .Dot(() => !content.isClaimBCHDReward && content.getBCHDReward().count > 0)
        .On(content, (it, rule) => it.BCHDClaimed += rule.Check)
        .On(content.parent.openData, (it, rule) => it.changeOpenAction += rule.Check);

    public override EventPage? MakePage(HDData data) => PageNamed(data, "BCHDRewardNode");
}

partial class HDContentData
{
    private const int AnniversaryId = 12, MostDice = 800;

    /// <summary>Chests that hold letters with stickers: one for each number of days, up to a limit.</summary>
    private static readonly (int Chest, int Days, int Most)[] AnniversaryLetters = [(9001, 10, 20), (9002, 20, 10), (9003, 30, 8)];

    public event Action? BCHDClaimed;

    public bool isClaimBCHDReward { get; internal set; }

    /// <summary>The age for which the gift was claimed; 0 before, and in saves that did not note it.</summary>
    public int ClaimedBCHDDay { get; internal set; }

    /// <summary>The age of the player's account when the run began, in begun days.</summary>
    public int bchdRewardDay => (int)MathF.Ceiling(
        ((parent.openData?.beginTime ?? 0) - (AccountDataHandler.Instance.dataRoot?.JoinTime ?? 0)) / (float)IC.OneDay);

    public static SimpleRewardListConfig AnniversaryGift(int days)
    {
        var dice = days switch { > 60 => 3 * days + 260, > 30 => 5 * days + 140, _ => 10 * (days - 1) };
        SimpleRewardListConfig gift =
        [
            new SimpleRewardConfig(SimpleRewardType.Resource, Resource.Dice, Math.Min(dice, MostDice)),
            .. AnniversaryLetters.Select(
                letter => new SimpleRewardConfig(SimpleRewardType.Chest, letter.Chest, Math.Min((days - 1) / letter.Days, letter.Most))),
        ];
        gift.removeAll(static one => one.count <= 0);
        return gift;
    }

    /// <summary>What the player can claim, or was given.</summary>
    public SimpleRewardListConfig getBCHDReward() =>
        parent.configId == AnniversaryId ? AnniversaryGift(ClaimedBCHDDay > 0 ? ClaimedBCHDDay : bchdRewardDay) : [];

    /// <returns>Null when the gift was claimed before.</returns>
    public SimpleRewardListConfig? claimBCHDReward()
    {
        if (isClaimBCHDReward)
            return null;

        (isClaimBCHDReward, ClaimedBCHDDay) = (true, bchdRewardDay);
        BCHDClaimed?.Invoke();
        return getBCHDReward();
    }

    internal void saveBCHD()
    {
        cacheData.setBool("bchdReward", isClaimBCHDReward);
        cacheData.setInt("bchdDay", ClaimedBCHDDay);
    }
}
