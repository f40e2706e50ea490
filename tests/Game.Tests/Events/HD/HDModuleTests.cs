/*
 * Exercises the weekly events of one module by id: the roulettes, the reward ladder, the jar and
 * the costume choice, the stall and the gift for his days. Tests open a window and tap, often
 * twice in a row, or call Hub directly, then compare resources, state and red dots. Reloaded gives
 * the content as it comes back from a save, which shows that a result is stored and not just
 * displayed. Where a roulette test takes an id and a week, the event is open in that week.
 */
using BCHDUI;
using EncoreUI;
using HDUI;
using PaidHDUI;

namespace Game.Tests.Events;

/// <summary>The weekly events that share the module "hd", by their ids in its table.</summary>
public sealed class HDModuleTests : GameTest
{
    private static bool HasDot(HDData data, string tab = "") =>
        Main.redPointManager.getRedPointObj(tab == "" ? data.redPointKey : data.currData!.redPointKey + tab).isRedPoint;

    [Theory]
    [InlineData(2, 3, 20)]
    [InlineData(4, 4, 30)]
    [InlineData(6, 6, 56)]
    public void Two_quick_taps_draw_once_every_prize_comes_once_and_the_next_run_is_fresh(int id, int week, int slots)
    {
        EnterInWeek(week);
        var data = Hub.hdDataRoot!.getData(id)!;
        var content = data.currData!;
        var board = OpenFromList<HDCommonWindow>(data).Page<HDRouletteNode>()!.GetChild<UIList>("list")!;
        Hub.addHDCount(1, data);
        Assert.True(HasDot(data, "RouletteTab"));

        // One point is there, so the second tap must draw nothing. List places count from 0 and
        // slots from 1, so place 2 is slot 3.
        Tap(board.GetItem(2)!);
        Tap(board.GetItem(3)!);

        Assert.Equal((0, slots - 1, false), (data.hdPoint, content.roulettePoolList.Count, HasDot(data, "RouletteTab")));
        var saved = Reloaded(data); // the animation still plays
        // The prize is stored at the tap, so leaving the game before the animation ends does not
        // lose it.
        Assert.Equal((content.rouleteeSlots[3].itemId, slots - 1), (saved.rouleteeSlots[3].item!.id, saved.roulettePoolList.Count));
        PlayUntil(() => Top is RewardWindow or HDSfRewardWindow2);

        PopupManager.Instance.HideAllWindow();
        Hub.addHDCount(1, data);
        content.rouletteSlotList.ForEach(slot => Hub.drawHDRoulette(data, slot));
        // As many different items as slots: none came twice and none was left out.
        Assert.Equal((slots, false), (content.rouletteSlotList.DistinctBy(slot => slot.itemId).Count(), HasDot(data, "RouletteTab")));

        // An open slot goes on showing what it gave: the same prize is worth more at a later stage.
        var gold = content.rouletteSlotList.Find(slot => slot.Given[0] is { rewardType: SimpleRewardType.Resource, rewardId: Resource.Gold })!;
        Assert.Equal(gold.Given[0].count, Reloaded(data).rouleteeSlots[gold.id].Given[0].count);

        // Forty-two days are six weeks, after which the same event runs again with a full pool and
        // no points.
        Skip(TimeSpan.FromDays(42));
        TurnCalendar();
        Assert.Equal((0, slots), (data.hdPoint, Reloaded(data).roulettePoolList.Count));
    }

    [Theory]
    [InlineData(2, 3)]
    [InlineData(4, 4)]
    [InlineData(6, 6)]
    public void A_hand_points_at_a_slot_until_he_has_seen_it_or_drawn(int id, int week)
    {
        EnterInWeek(week);
        var data = Hub.hdDataRoot!.getData(id)!;
        // Two points, so one is left after the draw and the hand is not missing just because he
        // has none to spend.
        Hub.addHDCount(2, data);
        var window = OpenFromList<HDCommonWindow>(data);
        Assert.True(Hand(window).Visible);
        PlayUntil(() => !Hand(window).Visible);

        Hub.drawHDRoulette(data, data.currData!.rouletteSlotList[0]);
        PopupManager.Instance.HideAllWindow();
        Assert.False(Hand(OpenFromList<HDCommonWindow>(data)).Visible);

        static UIObject Hand(HDCommonWindow window) => window.Page<HDRouletteNode>()!.GetChild("hand")!;
    }

    [Fact]
    public void An_envelope_closes_although_the_run_has_ended_and_its_window_is_gone()
    {
        EnterInWeek(4);
        var data = Hub.hdDataRoot!.getData(4)!;
        Hub.addHDCount(1, data);
        var window = OpenFromList<HDCommonWindow>(data);
        Tap(window.Page<HDRouletteNode>()!.GetChild<UIList>("list")!.GetItem(2)!);
        var envelope = Open<HDSfRewardWindow2>();
        // The window that started the draw goes first; the envelope's button has to work without
        // it.
        window.HideImmediately();
        Tap(envelope.viewNode.confirmBtn);
        PlayUntil(() => envelope.IsDisposed);
    }

    [Fact]
    public void A_prize_grows_with_the_players_stage_but_not_with_each_run()
    {
        EnterInWeek(3);
        var data = Hub.hdDataRoot!.getData(2)!;
        var grown = """{"gold": 10, "stagegold": [{"lv": 0, "cnt": 1}, {"lv": 50, "cnt": 3}, {"lv": 200, "cnt": 5}]}""";
        var prize = new SimpleRewardConfig("gold", JsonParse.DeserializeObject<Dictionary<string, object?>>(grown)) { count = 10 };
        data.config.configList[0].rouletteItems[1].reward.add(prize);

        // Called twice with the same stage: the factor 3 of the row from 50 applies to the base of
        // 10 and gives 30, where scaling the last result would give 90. Stage 200 reaches the
        // factor 5.
        data.setChapterStage(100);
        data.setChapterStage(100);
        Assert.Equal(30, prize.count);
        data.setChapterStage(200);
        Assert.Equal(50, prize.count);
    }

    [Theory]
    [InlineData(1, 300)]
    [InlineData(2, 20)]
    [InlineData(4, 30)]
    [InlineData(6, 56)]
    [InlineData(9, 300)]
    public void Five_days_of_tasks_reach_the_last_free_reward(int id, int needed)
    {
        EnterInWeek(1);
        var config = Hub.hdDataRoot!.getData(id)!.config.configList[0];
        // A daily task can be done on each of the five days, the others once.
        var free = config.tasks.Values.Sum(task => task.list.Sum(step => step.active) * (task.resetType == UpdateTimeType.Day ? 5 : 1));

        // The goal is the highest rung or, if larger, one point for each slot. Appending the slot
        // count also keeps Max from failing on an event without rungs.
        Assert.Equal(needed, config.majorRewards.Values.Select(rung => rung.hdPoint).Append(config.slots.Count).Max());
        // Enough, but at most a tenth over: a goal of 300 allows up to 330.
        Assert.InRange(free, needed, needed * 1.1);
    }

    [Theory]
    [InlineData(1, 1)]
    [InlineData(2, 3)]
    [InlineData(8, 2)]
    [InlineData(9, 6)]
    [InlineData(13, 4)]
    public void With_everything_claimed_spent_and_viewed_no_dot_is_left(int id, int week)
    {
        EnterInWeek(week);
        var data = Hub.hdDataRoot!.getData(id)!;
        var content = data.currData!;
        Assert.True(HasDot(data));

        while (content.taskList.Find(task => task.status == TaskStatus.Complete) is { } done)
            Hub.claimHDTask(done, data);
        Hub.addHDCount(300, data);
        content.majorRewardList.ForEach(rung => Hub.claimHDMajorRewardByFree(rung));
        content.rouletteSlotList.ForEach(slot => Hub.drawHDRoulette(data, slot));
        content.paidRewardList.ForEach(reward => Hub.claimPaidReward(reward, data));
        content.vipRewardList.ForEach(reward => Hub.claimVipReward(reward, data));
        // Comes after the claims, so what he has viewed is the final state.
        Hub.viewHdRewardStatus(data);

        Assert.False(HasDot(data));
    }

    [Fact]
    public void A_rung_is_bought_for_its_step_shown_unlocking_and_claimed_once()
    {
        EnterInWeek(1);
        var data = Hub.hdData1!;
        Give("gem", 100);
        Hub.addHDCount(30, data);
        var ladder = OpenFromList<HDCommonWindow>(data).Page<HDMajorRewardNode>()!.majorRewardList;
        HDMajorRewardCellNode Rung(int index) => (HDMajorRewardCellNode)ladder.GetItem(index)!;
        Play(2);
        var gems = Hub.totalGem;

        Tap(Rung(1).purchaseBtn);
        var buy = Open<HDLevelPurchaseWindow>().viewNode.btn;
        Tap(buy);
        Tap(buy);
        // 30 points and the 40 bought make 70; a second purchase would have cost more gems.
        Assert.Equal((gems - 60, 70), (Hub.totalGem, data.totalHdPoint));
        Play(2);
        Assert.Equal(["Unlock", "Unlock", "Lock"], Enumerable.Range(0, 3).Select(index => Rung(index).status.SelectedPage));

        Tap(Rung(0).btn);
        // The first rung pays 5 gems, so the 60 spent become 55. The dot stays because the second
        // rung is open and not yet claimed.
        Assert.Equal((gems - 55, "Claim", true), (Hub.totalGem, Rung(0).status.SelectedPage, HasDot(data, "MajorRewardTab")));
        Assert.Equal([HDMajorRewardStatus.Claim, HDMajorRewardStatus.Unlock, HDMajorRewardStatus.None], Reloaded(data).majorRewardList.Take(3).Select(rung => rung.status));
    }

    [Fact]
    public void The_free_jar_doubles_to_its_limit_and_pays_that()
    {
        EnterInWeek(6);
        var (data, jar) = (Hub.hdData9!, Hub.hdData9!.currData!.paidReward[1]);
        // A try has just a chance to double the jar, so many are made to bring it to its limit;
        // further tries leave it at 40.
        for (var tries = 0; tries < 200; tries++)
            Hub.addProbabilityResult(jar);
        Assert.Equal(40, Reloaded(data).paidReward[1].reward[0].count);
        var window = OpenFromList<HDCommonWindow>(data);
        TapTab(window, HDModule.Paid);
        var gems = Hub.totalGem;

        Tap(((HDPaidTaskCellNode)window.Page<HDPaidNode>()!.taskList.GetItem(0)!).btn);
        var claim = Open<HDPaidGemWindow>().viewNode.confirmBtn;
        Tap(claim);
        Tap(claim);

        Assert.Equal((gems + 40, false), (Hub.totalGem, HasDot(data, "PaidRewardTab")));
    }

    [Fact]
    public void The_ledger_gives_the_costume_that_he_picked_last_and_the_stall_sells_another()
    {
        EnterInWeek(4);
        var costumes = Hub.vanityDataRoot!.getVanityDataByCh("hd18").ToList();
        var lacking = costumes.FindAll(static costume => !costume.alreadyOwned);
        Assert.Equal(2, lacking.Count); // the road gave him one
        Hub.setHDCount(2000, Hub.hdData13!);
        Tap(((HDPaidTaskCellNode)OpenFromList<HDCommonWindow>(Hub.hdData13!).Page<HDPaidNode>()!.taskList.GetItem(4)!).btn);
        var choice = Open<HDPaidVanityWindow>().viewNode;
        // Picks one and then the other before confirming; the later choice is the one he receives.
        Tap(choice.rewardList.GetItem(0)!);
        Tap(choice.rewardList.GetItem(1)!);
        Tap(choice.confirmBtn);
        Assert.Equal([false, true], lacking.Select(costume => costume.alreadyOwned));

        PopupManager.Instance.HideAllWindow();
        Skip(TimeSpan.FromDays(7));
        TurnCalendar();
        Give("gem", 900);
        // The stall lists the costumes in the order of the data, so the index there is the place
        // here.
        Tap(((EncoreCellNode)OpenFromList<HDCommonWindow>(Hub.hdData18!).Page<EncoreNode>()!.list.GetItem(costumes.IndexOf(lacking[0]))!).btn);
        Tap(Open<VanityBuyWindow>().viewNode.btn);
        Assert.All(costumes, costume => Assert.True(costume.alreadyOwned));
    }

    [Fact]
    public void The_letter_of_the_ledger_brings_the_price_of_a_costume_to_him_who_has_them_all()
    {
        EnterInWeek(4);
        foreach (var costume in Hub.vanityDataRoot!.getVanityDataByCh("hd18"))
            Hub.gainVanity(costume);
        Hub.setHDCount(2000, Hub.hdData13!);
        Skip(TimeSpan.FromDays(7));
        TurnCalendar();

        var letter = Hub.rewardMailData.instanceDatas.Find(static mail => mail.name == "熟客簿")!;
        // 30, 20 and 25 gems are rewards of the ledger itself and 900 is the price that takes the
        // place of a costume. Single also demands that they come as one sum.
        Assert.Equal(30 + 20 + 25 + 900, letter.rewardList.Single(static one => one.rewardId == Resource.Gem).count);
    }

    [Fact]
    public void The_gift_for_his_days_grows_to_its_caps_and_comes_once_for_good()
    {
        EnterInWeek(2);
        (int Days, double[] Counts)[] table =
            [(-40, []), (1, []), (2, [10]), (30, [290, 2, 1]), (45, [365, 4, 2, 1]), (61, [443, 6, 3, 2]), (999, [800, 20, 10, 8])];
        // Nothing before the second day, then 10 a day: day 30 gives 29 × 10 = 290. Later days add
        // less, 75 over the fifteen up to day 45, and the last row holds the caps.
        foreach (var (days, counts) in table)
            Assert.Equal(counts, HDContentData.AnniversaryGift(days).Select(one => one.count));

        var data = Hub.hdData12!;
        var badge = Main.redPointManager.getRedPointObj(data.redPointKey);
        Assert.True(badge.isRedPoint);
        Tap(Open(new HDCommonWindow(data)).Page<BCHDRewardNode>()!.confirmBtn);
        Assert.False(badge.isRedPoint);
        // Six weeks on, the next run is open; the claim has to survive that, or the gift would
        // come again.
        Skip(TimeSpan.FromDays(42));
        TurnCalendar();

        Assert.True(Reloaded(data).isClaimBCHDReward);
        Assert.Null(Hub.claimBCHDReward(data));

        Assert.True(data.display);
        // With no registration time and no claimed day there is nothing to count days from, so the
        // event hides and its gift is empty.
        Hub.accountData!.registerTime = 0; // no login has told it yet
        data.currData!.ClaimedBCHDDay = 0;
        Assert.False(data.display);
        Assert.Empty(data.currData.getBCHDReward());
    }
}
