/*
 * Checks how a large gift is split among mails, and how fixData makes good what an older save is
 * owed. The hub of the sample player Mid is loaded afresh for each test by the constructor. Both
 * repair tests go the same way: bring the save to a state, copy the mail list, set one record's
 * fix to false, run fixData and look at what has come since. The copy belongs after the purchases
 * and before the repair, or Except would not single out the repair's mail.
 */
namespace Game.Tests.Data;

public sealed class RepairTests : GameTest
{
    private readonly EducationData hub;

    public RepairTests() => hub = SamplePlayer.Mid.LoadHub();

    [Theory]
    [InlineData(100, new[] { 100 })]
    [InlineData(250, new[] { 100, 100, 50 })]
    public void A_mail_holds_a_hundred_choices_and_the_first_holds_all_else(int buckets, int[] shares)
    {
        var mails = hub.addMailByRewardByFix(
            [new SimpleRewardConfig(SimpleRewardType.Bucket, 205, buckets), new SimpleRewardConfig(SimpleRewardType.Resource, 2, 7)]);

        Assert.Equal(shares, mails.mailInstance.Select(mail => Count(mail, SimpleRewardType.Bucket)));
        Assert.Equal([mails.mailInstance[0]], mails.mailInstance.Where(mail => Count(mail, SimpleRewardType.Resource) == 7));
        Assert.All(mails.mailInstance, mail => Assert.Equal(30, mail.effectDay));
    }

    [Fact]
    public void A_new_save_owes_nothing_and_an_old_one_is_paid_for_its_chests_once()
    {
        Assert.Equal([true, true, true, true, true], hub.fixDataRoot.dataList.Select(record => record.fix));
        OpenChestsUpTo(guarantee: 1, 185);
        OpenChestsUpTo(guarantee: 2, 89);
        var known = hub.rewardMailData.instanceDatas.ToList();
        hub.fixDataRoot.getDataByVersion(FixVersion.V_1_10_0)!.fix = false;
        // The second run must send nothing, so the first has to settle the record as well as pay.
        hub.fixData();
        hub.fixData();

        var mail = Assert.Single(hub.rewardMailData.instanceDatas.Except(known));
        Assert.Equal([(Resource.Gem, 800.0), (305, 2)], mail.rewardList.Select(one => (one.rewardId, one.count)));
    }

    [Fact]
    public void Packs_of_the_clearance_sale_that_were_bought_without_their_VIP_points_get_them_by_mail()
    {
        var packs = hub.wyhdData!.packData.cells;
        packs[1].take(3); // free ones bring none
        packs[3].take();
        packs[5].take();
        var known = hub.rewardMailData.instanceDatas.ToList();
        hub.fixDataRoot.getDataByVersion(FixVersion.V_1_25_2)!.fix = false;
        hub.fixData();

        var mail = Assert.Single(hub.rewardMailData.instanceDatas.Except(known));
        // The free pack adds nothing, so the 60 points are those of packs 3 and 5 together.
        Assert.Equal([(Resource.VIPPoint, 60.0)], mail.rewardList.Select(one => (one.rewardId, one.count)));
    }

    private static int Count(MailInstance mail, int type) =>
        (int)mail.rewardList.Where(one => one.rewardType == type).Sum(one => one.count);

    /// <summary>
    /// Buys just the difference to total, so the purchases the sample already has count; total must
    /// not lie below them.
    /// </summary>
    private void OpenChestsUpTo(int guarantee, int total)
    {
        var counter = hub.storeDataRoot.guarantees[guarantee];
        var item = counter.itemList.First(chest => chest.config.chestCount == 1);
        item.purchase(item.cost, total - counter.totalPurchaseCount);
    }
}
