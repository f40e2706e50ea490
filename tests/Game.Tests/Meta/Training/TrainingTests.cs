/*
 * Checks what training costs, what it earns and where it ends. The first test holds the button in
 * the running game; the others work on a hub's data, or on a small table loaded in place of the
 * real one. Attack stands for training in general: its level sets the price, and the levels
 * trained in all decide when a Focus is earned.
 */
namespace Game.Tests.Meta;

public sealed class TrainingTests : GameTest
{
    [Fact]
    public void Holding_trains_faster_and_faster_until_the_gold_ends()
    {
        EnterAs(SamplePlayer.New);
        PlayUntil(() => Fight.battleStatus == BattleStatus.WaveStay);
        DevSteps.GoToStage(5);
        PlayUntil(() => IsOnMainScreen && Main.uiNode.trainingTabBtn.locked.SelectedIndex == 0);
        // Empties the purse first, so that the gold given next alone decides where training stops.
        Hub.costGold(Hub.totalShowGold);
        Give("gold", 23_600); // forty levels: 100 + 120 + ... + 880 = 19,600, and four more of 900 to 960
        Tap(Main.uiNode.trainingTabBtn);
        Assert.Equal(EduTab.Training, Main.uiNode.eduTab);
        var page = Main.uiNode.trainingNode;
        var (button, attack) = (page.trainingNode.trainingNode.Cell(0).btn, Hub.trainingDataRoot.attackData);
        var before = Fight.hero.getPropertySnapShot()[BattleProperty.Attack];

        Touch(InputKind.TouchBegan, button.ToRoot(button.Size / 2));
        Play(1.5);
        var inFirstSecond = attack.level - 1;
        Play(1);
        // The finger stays down throughout. The one second after the first 1.5 must bring more
        // levels than those 1.5 seconds did.
        Assert.True(attack.level - 1 - inFirstSecond > inFirstSecond);
        Play(2);

        // 44 levels cost 19,600 + 3,720 = 23,320. The 280 left do not pay the 980 of the next
        // level.
        Assert.Equal(45, attack.level);
        Assert.Equal(before + 44 * 6, Fight.hero.getPropertySnapShot()[BattleProperty.Attack], 3);
        Assert.Equal(4, Hub.resourceCount(Resource.Focus)); // at 10, 20, 30 and 45 levels in all
        // One of the 15 levels from the Focus at 45 to the next is done.
        Assert.Equal("1/15", page.bookTabBtn.progressBar.titleLabel.Text);
        Assert.False(Main.redPointManager.getRedPointObj(RedPointKey.Training + "attack").isRedPoint);
    }

    /// <summary>
    /// The plain price is 100 + 20 for each level above the first, so level 49 costs 100 + 48 * 20
    /// = 1060. The second factor is the surcharge from level 50 on, or the perk's discount.
    /// </summary>
    [Theory]
    [InlineData(49, 0, 1060 * 1.0)]
    [InlineData(50, 0, 1080 * 1.2)]
    [InlineData(300, 0, 6080 * 1.4)]
    [InlineData(500, 0, 10_080 * 1.8)]
    [InlineData(49, -0.25, 1060 * 0.75)]
    public void High_levels_cost_more_and_a_perk_makes_them_cheaper(int level, double perk, double cost)
    {
        var hub = SamplePlayer.New.LoadHub();
        hub.setPropertyValue(BattleProperty.TrainCostCoinRate, "perk", perk);
        var attack = hub.trainingDataRoot.attackData;
        attack.upgradeLevel(level, replace: true);

        Assert.Equal(cost, hub.getTrainCost(attack), 3);
        Assert.False(hub.upgradeTraining(attack));
    }

    /// <summary>
    /// The table holds the widths of the steps, not their ends: 10, then 10 + 20 = 30, then 30 more
    /// each time, giving 60, 90 and 120. A count that lies on a border belongs to the step that
    /// starts there.
    /// </summary>
    [Theory]
    [InlineData(9, 0, 10)]
    [InlineData(10, 10, 30)]
    [InlineData(60, 60, 90)]
    [InlineData(95, 90, 120)]
    public void The_last_step_to_Focus_repeats(int count, int prev, int next)
    {
        EmptyTables.Load();
        EmptyTables.Load(TrainingDataHandler.Instance, """{"levelForBook":[10,20,30]}""");
        TrainingDataHandler.Instance.dataRoot.getTrainingCount(count, out var from, out var to);

        Assert.Equal((prev, next), (from, to));
    }

    [Fact]
    public void Focus_ends_at_590_and_a_raised_cap_stays()
    {
        var hub = SamplePlayer.New.LoadHub();
        var attack = hub.trainingDataRoot.attackData;
        hub.addResource(Resource.Focus, 589);
        // The first ten levels bring the Focus from 589 to 590, and the next ten add none.
        attack.upgradeLevel(10);
        attack.upgradeLevel(10);
        hub.setPropertyValue(BattleProperty.TrainLevelLimit, "mind", 50);
        // A lower value from the same source neither replaces the 50 nor adds to it.
        hub.setPropertyValue(BattleProperty.TrainLevelLimit, "mind", 20);

        Assert.Equal(590, hub.resourceCount(Resource.Focus));
        Assert.Equal(attack.config.maxLevel + 50, attack.maxLevel);
    }

    /// <summary>Nothing else takes that much. The inner arts that raise the cap are cheap and learned by then.</summary>
    [Fact]
    public void Training_takes_all_the_gold_of_a_year()
    {
        EnterAs(SamplePlayer.Late);
        // The arts come first because they raise the cap at which the loop below ends.
        foreach (var art in Hub.mindDataRoot.dataList.Where(static art => art.canUpgradeTraining))
        {
            Hub.unlockMind(art);
            Hub.gainMind(art);
            Hub.upgradeMind(art, art.upgradeData.maxLevel - art.level);
        }

        var (attack, price) = (Hub.trainingDataRoot.attackData, 0.0);
        // Prices each block of 100 levels at the cost of its first level, so the sum comes out
        // somewhat low.
        for (attack.upgradeLevel(0, replace: true); !attack.isMaxLevel; attack.upgradeLevel(100))
            price += 100 * Hub.getTrainCost(attack);
        var ofDay = 2 * Hub.getOfflineReward(12 * 3600, maxStage: 2500)[0].count;

        // The quotient is the number of days whose gold, two offline rewards of twelve hours each,
        // pays for both trainings.
        Assert.InRange(2 * price / ofDay, 365, 2000); // attack and health
    }
}
