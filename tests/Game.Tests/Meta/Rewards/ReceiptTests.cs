/*
 * Claiming a reward opens a receipt, and the page that shows the reward redeems it. What stays
 * open is what the player has not been told yet, and CloseReceipts hands it over as one list. The
 * tests check how a page's list is matched to receipts, which receipts survive saving, and when
 * the remaining ones are shown.
 */
namespace Game.Tests.Meta;

/// <summary>Which receipts a page redeems, and what is left of them after a restart.</summary>
public sealed class ReceiptTests : GameTest
{
    private readonly EducationData hub;

    public ReceiptTests() => hub = SamplePlayer.Mid.LoadHub();

    private static SimpleRewardListConfig Gold(params int[] amounts) =>
        [.. amounts.Select(static amount => new SimpleRewardConfig(SimpleRewardType.Resource, Resource.Gold, amount))];

    private SimpleRewardListConfig Claim(params int[] amounts)
    {
        var given = Gold(amounts);
        hub.claimReward(given, RewardChannel.Task);
        return given;
    }

    [Fact]
    public void A_page_redeems_what_it_shows_and_nothing_else_of_the_same_kind()
    {
        Claim(500);
        var second = Claim(200);
        // Both receipts are for gold, yet the 200 on the page must not touch the 500.
        hub.Redeem(second);
        Assert.Equal([500], Amounts(hub.OpenReceipts));

        Claim(30);
        Claim(20);
        // No receipt is for 50, but the two latest add up to it, so both are redeemed and the
        // older 500 stays.
        hub.Redeem(Gold(50)); // one sum for both
        Assert.Equal([500], Amounts(hub.OpenReceipts));

        Claim(40);
        // What is still open, 500 + 40, comes as one sum, and closing leaves no receipt behind.
        Assert.Equal(540, Assert.Single(hub.CloseReceipts()).count);
        Assert.Empty(hub.OpenReceipts);
    }

    [Fact]
    public void After_a_restart_he_is_told_what_he_was_not_told_before()
    {
        Claim(500);
        hub.claimReward([new SimpleRewardConfig(SimpleRewardType.Equipment, 2600, 1)], RewardChannel.Task);
        hub.Redeem(Claim(200));
        // A loss is nothing to be told about, so it is missing from the expected list.
        hub.claimReward(Gold(-70), RewardChannel.Tour, temp: true); // a penalty

        // The data goes through real text and into a new root, so nothing can survive just because
        // it is still in memory.
        var saved = JsonParse.DeserializeObject(JsonParse.SerializeObject(ReceiptDataHandler.Instance.dataRoot.toCacheData()));
        var reloaded = new ReceiptDataRoot();
        reloaded.reloadData(saved, new ReceiptConfig());

        Assert.Equal([("gold", 500), ("equipment2600", 1)], reloaded.Open.Select(static one => one.Reward.toCacheData()));
    }

    [Fact]
    public void Nothing_opens_during_a_trial_but_he_can_spend_what_is_told_on_the_road()
    {
        EnterAs(SamplePlayer.Mid);
        var entrance = Open(new ChipTrialWindow(Trial20DataHandler.Instance.dataRoot));
        // The claim comes just before he enters, so its receipt is open when the trial starts.
        Hub.claimReward(Gold(500), RewardChannel.Task, temp: true);
        Tap(entrance.viewNode.enterBtn);
        PlayRun(() => Fight is { isTrialBattle: true, battleStatus: BattleStatus.WaveStay });
        Play(5);
        Assert.Null(Top);
        // No window has told him of the gold, but it is no longer temporary and so can be spent.
        Assert.Equal(0, Hub.resourceData(Resource.Gold)!.tempCount);

        ((TrialStageObject)Fight.stageObj).quitBattle();
        Open<ChipTrialResultWindow>().CloseBtnEvent();
        Open<ChipTrialWindow>().CloseBtnEvent();
        // Leaving the trial is not enough: its windows must be closed and no page open before the
        // reward is shown.
        Main.uiNode.eduTab = EduTab.None;
        Assert.Equal(500, Assert.Single(Open<RewardWindow>().reward).count);
    }

    private static IEnumerable<double> Amounts(IEnumerable<Receipt> receipts) => receipts.Select(static one => one.Reward.count);
}
