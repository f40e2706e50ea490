/*
 * Connects the paid rewards to an event: config, saved progress, goals, badges and page. Load
 * fills the table and the list in HDContentData that the other steps walk through. When hdData13
 * updates its data, setHDPaidAmount adds up the purchased orders and hands the total to
 * setPaidAmount, which returns the rewards that it has just made claimable.
 */
namespace Game.Events;

/// <summary>
/// Rewards for all that the player has ever paid. Only hd13 receives the amount; other events list only rewards that need none.
/// </summary>
public sealed class HDPaidSection : HDSection
{
    public const string Package = "PaidHDUI";

    public override string Module => HDModule.Paid;

    public override void Read(HDContentConfig config, Dictionary<string, object?>? parameters) =>
        config.paidReward = parameters.objectDictValueByDict<HDPaidRewardConfig>("paidReward");

    public override void Load(HDContentData content, Dictionary<string, object?>? saved)
    {
        // "paidrw" is the key of the saved progress; under another key, progress saved earlier
        // would not be found.
        content.paidReward = content.LoadTable<HDPaidRewardConfig, HDPaidRewardData>(saved, "paidrw", content.config.paidReward);
        content.paidRewardList = [.. content.paidReward.Values];
        // The badge key of a reward and the row that shows it both go through parent, so it must
        // be set before either is used.
        content.paidRewardList.ForEach(reward => reward.parent = content);
    }

    /// <summary>
    /// A reward that needs 0 points is claimable again right after its reset, because the reset
    /// checks the status anew.
    /// </summary>
    public override void Reset(HDContentData content, int maxStage) => content.paidRewardList.ForEach(static reward => reward.reset());

    public override IEnumerable<IGoal> Goals(HDContentData content) => content.paidRewardList;

    /// <summary>
    /// The handler sets a total and does not add to it, so repeated updates count no order twice.
    /// </summary>
    public override void Start(EducationData hub, Scope scope) =>
        scope.Listen(hub.hdData13, it => it.updateCurrentDataEvent += hub.setHDPaidAmount);

    public override string TabKey(HDContentData content) => content.redPointPaidRewardTabKey;

    public override void Watch(HDBadges badges, HDContentData content) =>
        content.paidRewardList.ForEach(reward => reward.Watch(badges, TabKey(content)));

    public override EventPage? MakePage(HDData data) => PaidHDUI.HDPaidNode.CreateInstance();
}

partial class HDContentConfig
{
    public Dictionary<int, HDPaidRewardConfig> paidReward { get; internal set; } = [];
}

partial class HDContentData
{
    public string redPointPaidRewardTabKey => redPointKey + "PaidRewardTab";

    public Dictionary<int, HDPaidRewardData> paidReward { get; internal set; } = [];

    /// <summary>
    /// Holds the same objects as paidReward, so the two must be replaced together.
    /// </summary>
    public List<HDPaidRewardData> paidRewardList { get; internal set; } = [];

    /// <returns>The rewards that have just become claimable.</returns>
    public List<HDPaidRewardData> setPaidAmount(int amount) => paidRewardList.FindAll(reward => reward.setPaidAmount(amount));
}
