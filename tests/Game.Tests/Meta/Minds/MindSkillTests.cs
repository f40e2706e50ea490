/*
 * Provokes inner arts of the game's content and compares the hero's properties and the player's
 * resources before and after. Measure reduces an art to one number. For an art that pays, it goes
 * through Payout, which hands a reward of known size to Provoke, and Provoke turns the art's type
 * into the call or event that sets it off. Raise fires events held in private fields. The tests
 * work on live state through Hub and Fight, so arts left on the hero would add to a later
 * measurement; hence the clearing and removing between steps.
 */
using System.Reflection;
using System.Text.RegularExpressions;

namespace Game.Tests.Meta;

/// <summary>
/// Every inner art of the content, triggered as its row says: it changes a result, and removing it undoes that.
/// </summary>
public sealed partial class MindSkillTests : GameTest
{
    /// <summary>
    /// Units put into the reward before a trigger. Payout subtracts them again, so what is left is
    /// what the trigger added.
    /// </summary>
    private const int Offered = 1000;

    /// <summary>
    /// Filled by BeatABoss and handed to enemyDeadEvent when an art of type "boss" is provoked. It
    /// stays null for pools that hold no such art.
    /// </summary>
    private Foe? boss;

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    [InlineData(4)]
    [InlineData(5)]
    [InlineData(6)]
    public void Every_art_of_a_pool_gives_what_its_row_promises(int poolId)
    {
        EnterAs(SamplePlayer.Late);
        var pool = Hub.mindDataRoot.pools[poolId];
        // The death of a boss can only be raised with a foe that was one, so it is fought for
        // before anything is measured. Pools without such an art skip the fight.
        if (pool.list.Exists(static mind => mind.config.type == "boss"))
            BeatABoss();
        Hub.unlockMindPoolData(pool);
        // The sample player may come with arts in effect. They are cleared so that the first
        // measurement shows the hero without them.
        Fight.hero.ins.clearMind();
        foreach (var mind in pool.list)
        {
            // Measured before the two readings below, because measuring provokes triggers and
            // these may move resources themselves.
            var without = Measure(mind);
            var attack = Fight.hero.getProperty(BattleProperty.AttackRate);
            var gains = Hub.resourceCount(Resource.Gem);

            Hub.gainMind(mind);
            Fight.hero.ins.addMind(mind, firstGain: false);
            Assert.True(Fight.hero.getProperty(BattleProperty.AttackRate) > attack, $"{mind.id} adds no attack.");
            Assert.True(Measure(mind) > without, $"{mind.id} gives nothing.");
            // Neither learning nor the triggers of the second measurement may change the gem
            // count, unless gems are what the art pays.
            Assert.True(mind.config.Pays == "gem" || gains == Hub.resourceCount(Resource.Gem), $"{mind.id} pays gems.");

            Fight.hero.ins.removeMind(mind);
            Assert.Equal(attack, Fight.hero.getProperty(BattleProperty.AttackRate), 4);
            if (!mind.canUpgradeTraining) // the cap stays on purpose
                Assert.True(Math.Abs(Measure(mind) - without) < 1e-4, $"{mind.id} outlasts its removal.");
        }
    }

    [Fact]
    public void A_jump_pays_for_every_step_in_it_and_the_rest_is_kept()
    {
        EnterAs(SamplePlayer.Late);
        var piece = Hub.addEquipmentInstance(15511, "test")!;

        // Art 22 pays once per 100 stages. A jump of 310 holds three full hundreds and leaves 10
        // over; the next 90 fill these up to 100, which makes one more payment.
        var (stages, honour) = Learn(22); // every 100 stages skipped
        Assert.Equal(3 * honour, Gain(Resource.Honor, () => Hub.onBreakthroughStop(310)));
        Assert.Equal(honour, Gain(Resource.Honor, () => Hub.onBreakthroughStop(90)));
        Forget(stages);

        // One call raises 24 levels and passes the step of 20 once, so iron is paid once.
        var (levels, iron) = Learn(415); // every 20 levels of equipment
        Assert.Equal(iron, Gain(Resource.Iron, () => Hub.upgradeEquipmentInstanceLevel(piece, 24)));
        Forget(levels);

        // The old piece already stands past level 20, so one level more reaches nothing and pays
        // 0. A fresh piece crosses 20 within its 24 levels and pays.
        var (passed, reward) = Learn(432); // each piece that reaches level 20
        Assert.Equal(0, Gain(Resource.Iron, () => Hub.upgradeEquipmentInstanceLevel(piece, 1)));
        piece = Hub.addEquipmentInstance(15511, "test")!;
        Assert.Equal(reward, Gain(Resource.Iron, () => Hub.upgradeEquipmentInstanceLevel(piece, 24)));
        Forget(passed);
    }

    [Fact]
    public void What_a_reset_gives_back_is_no_find()
    {
        EnterAs(SamplePlayer.Late);
        Fight.hero.ins.clearMind();
        // One piece of equipment 2500 counts for all three arts, so the expected iron is the sum
        // of their payments.
        var pays = Learn(10).Pays + Learn(412).Pays + Learn(426).Pays; // each piece of three, four and five stars
        SimpleRewardConfig sword = new(SimpleRewardType.Equipment, 2500, 1);
        Assert.Equal(pays, Gain(Resource.Iron, () => Hub.claimReward([sword], "test")));

        var piece = Hub.equipmentDataRoot.getData(2500)!.instanceDatas[^1];
        Hub.upgradeEquipmentSmith(piece);
        // Books a second sword as material spent on the piece, so that the reset has equipment to
        // hand back.
        Hub.addEquipmentSmithCost(piece, [sword]);
        // The inner assertion proves that the sword did come back. Without it, a reset that
        // returned nothing would also gain 0 iron and pass.
        Assert.Equal(0, Gain(Resource.Iron, () => Assert.Contains(Hub.resetSmith(piece), one => one.rewardId == 2500)));
    }

    [Fact]
    public void A_window_credits_an_art_only_with_what_it_has_given_alone()
    {
        EnterAs(SamplePlayer.Late);
        Fight.hero.ins.clearMind();
        Learn(10); // each piece of three stars or more
        Assert.Contains("5星", Find());
        // Now two arts add to the same extra reward, so the description can name neither and is
        // null.
        Learn(412);
        Assert.Null(Find());

        Main.addShowMindReward(Resource.Honor, 40, "a", null, "a");
        Main.showMindReward();
        Assert.Equal("a", Open<RewardWindow>().title2);
        PopupManager.Instance.HideAllWindow();
        // The same rule for the queued rewards: 40 from "a" alone is titled "a", while 40 from "a"
        // and 80 from "b" share a window without that title.
        Main.addShowMindReward(Resource.Honor, 40, "a", null, "a");
        Main.addShowMindReward(Resource.Honor, 80, "b", null, "b");
        Main.showMindReward();
        Assert.Null(Open<RewardWindow>().title2);

        static string? Find()
        {
            SimpleRewardListConfig found = [new SimpleRewardConfig(SimpleRewardType.Equipment, 2500, 1)];
            Hub.claimReward(found, "test");
            return found.extraReward!.rewardDesc;
        }
    }

    /// <summary>Resets take back levels and smithing, and tea breaks have no end: paid each time, they would be iron and gems without end.</summary>
    [Fact]
    public void What_he_can_repeat_at_will_pays_once_a_day()
    {
        EnterAs(SamplePlayer.Late);
        Fight.hero.ins.clearMind();
        var repeatable = Hub.mindDataRoot.dataList.FindAll(static mind =>
            mind.config is { aTarget2: > 0, type: "upgrade" or "wash" or "smith" or "tea" });
        // Guards the loop below: if the filter matched nothing, it would pass without testing an
        // art. The number has to follow the content when such arts are added or dropped.
        Assert.Equal(15, repeatable.Count);
        foreach (var mind in repeatable)
        {
            Hub.unlockMindPoolData(mind.pool);
            Hub.gainMind(mind);
            Fight.hero.ins.addMind(mind, firstGain: false);
            // Enough triggers to fill the art's count three times within one day. With a target of
            // 5 there are 15 triggers, and only one of them may pay.
            var payouts = Enumerable.Range(0, 3 * mind.config.aTarget2).Count(_ => Payout(mind, MindResource.Ids[mind.config.Pays!]) > 0);
            Assert.True(payouts == 1, $"{mind.id} has paid {payouts} times in a day.");
            // Left on the hero, this art could pay during the triggers of the next one and spoil
            // its count.
            Fight.hero.ins.removeMind(mind);
        }
    }

    [Theory]
    [InlineData(424)]
    [InlineData(425)]
    public void An_art_that_counts_stars_forgets_a_worn_piece_once_it_is_reset(int id)
    {
        EnterAs(SamplePlayer.Late);
        var sword = Hub.addEquipmentInstance(2300, "test")!;
        Hub.setSuitSlot(Hub.heroData, Hub.heroData.suitList[1], EquipmentSlot.Weapon, sword);
        var art = Hub.mindDataRoot.getData(id)!;
        Fight.hero.ins.clearMind();
        Hub.unlockMindPoolData(art.pool);
        Hub.gainMind(art);
        Fight.hero.ins.addMind(art, firstGain: false);
        // Taken with the art learned and the sword worn, so the change that follows comes from the
        // one step of quality alone.
        var before = Measure(art);

        Hub.upgradeEquipmentInstanceQuality(sword, 1);
        Assert.Equal(before + art.rate, Measure(art), 4);
        Hub.resetEquipment(sword);
        Assert.Equal(before, Measure(art), 4);
    }

    [Fact]
    public void No_art_pays_for_the_chests_that_it_asks_for()
    {
        var hub = SamplePlayer.Late.LoadHub();
        var chest = hub.storeDataRoot.dataList.Find(static item => item.type == "goldChestWeapon")!;
        foreach (var mind in hub.mindDataRoot.dataList.Where(static mind => mind.config is { type: "chest", Pays: "gem" }))
        {
            // Payments are compared at the highest level, as the limit has to hold for a fully
            // raised art.
            mind.upgradeData.upgradeLevel(mind.upgradeData.maxLevel);
            // An art may return at most half the price of the chests it asks for. If it asked for
            // 10 chests at 100 gems, the limit would be 500. The lower bound of 1 catches an art
            // that pays nothing.
            Assert.InRange(mind.count, 1, mind.config.aTarget2 * chest.config.cost2!.cost / 2);
        }
    }

    [Fact]
    public void No_ware_of_the_merchant_costs_less_honour_than_the_arts_give_for_buying_it()
    {
        var hub = SamplePlayer.Late.LoadHub();
        // Finds the lowest honour price among wares whose endStage still lies ahead of the current
        // store stage. An item id without store data yields null here and drops out at the
        // resource check.
        var cheapest = hub.storeDataRoot.MerchantShelf!.pools.Values.SelectMany(static pool => pool.config.item.Values)
            .Where(entry => entry.endStage > hub.StoreStage).Select(entry => hub.storeDataRoot.datas.GetValueOrDefault(entry.itemId)?.cost)
            .Where(static cost => cost?.resourceType == Resource.Honor).Min(static cost => cost!.cost);
        // Average honour for one purchase, summed over the arts because they can all answer the
        // same purchase.
        var given = 0.0;
        foreach (var mind in hub.mindDataRoot.dataList.Where(static mind => mind.config is { type: "shop", Pays: "honor" }))
        {
            mind.upgradeData.upgradeLevel(mind.upgradeData.maxLevel);
            // The cast keeps the fraction: 30 honour for every 4 purchases count as 7.5. A
            // probability of 0 means that no chance is involved, so the factor is then 1.
            given += mind.count / (double)mind.config.aTarget2 * (mind.config.aProbability > 0 ? mind.config.aProbability : 1);
        }

        // The arts together must stay at least 1 honour below the cheapest ware, or buying it
        // would pay for itself.
        Assert.InRange(given, 1, cheapest - 1);
    }

    [Fact]
    public void No_description_shows_a_gap_or_a_zero()
    {
        foreach (var mind in SamplePlayer.Late.LoadHub().mindDataRoot.dataList)
        {
            string?[] texts = [mind.actualDesc, mind.actualPropertyDesc, mind.resetDesc, mind.resetDesc1];
            // Texts about the next level are read only while there is a next level.
            if (!mind.upgradeData.isMaxLevel)
                texts = [.. texts, mind.levelActualDesc, mind.propertyLevelDescObj.getResult()];
            // Colour tags go first, so a bracket that remains is a placeholder nobody filled. The
            // second half finds a zero standing alone: "0" and "0.0%" fail, while "10", "0.5" and
            // "0/5" pass.
            foreach (var text in texts)
                Assert.DoesNotMatch(@"\[|(?<![\d.])0(\.0)?(?![\d./])", Colours().Replace(text ?? "", ""));
        }
    }

    /// <summary>
    /// Unlocks the pool before learning the art in it, then puts the art on the hero. The count is
    /// read last, so Pays belongs to the level the art has after learning.
    /// </summary>
    private static (MindData Art, double Pays) Learn(int id)
    {
        var art = Hub.mindDataRoot.getData(id)!;
        Hub.unlockMindPoolData(art.pool);
        Hub.gainMind(art);
        Fight.hero.ins.addMind(art, firstGain: false);
        return (art, art.count);
    }

    private static void Forget(MindData art) => Fight.hero.ins.removeMind(art);

    /// <summary>
    /// Returns the net change around the action, so spending the same resource inside it would
    /// lower the result.
    /// </summary>
    private static double Gain(int resource, Action act)
    {
        var before = Hub.resourceCount(resource);
        act();
        return Hub.resourceCount(resource) - before;
    }

    /// <summary>
    /// Matches opening and closing tags such as [color=#fff] and [/color].
    /// </summary>
    [GeneratedRegex(@"\[/?color[^\]]*\]")]
    private static partial Regex Colours();

    /// <summary>Raises an event as its owner would. Most owners take a long way to get there.</summary>
    private static void Raise(object owner, string name, params object?[] arguments) =>
        ((Delegate?)owner.GetType().GetField(name, BindingFlags.Instance | BindingFlags.NonPublic)!.GetValue(owner))
        ?.DynamicInvoke(arguments);

    /// <summary>
    /// Builds a trial that knows nothing but its key. That is enough for the arts that pay in one
    /// kind of trial, and no real trial has to be played.
    /// </summary>
    private static TrialData Trial(string key)
    {
        var config = new TrialConfigRoot();
        config.initialize(new() { ["key"] = key });
        var root = new TrialDataRoot();
        root.reloadByConfig(config);
        return new TrialData { dataRoot = root };
    }

    private static void ClaimEveryTask(TaskObject tasks)
    {
        // Measure may provoke the same art many times. Without the reset, tasks claimed by an
        // earlier trigger would still be claimed.
        tasks.dataRoot.reset();
        foreach (var task in tasks.dataRoot.dataList)
        {
            task.complete();
            task.claim();
        }
    }

    private void BeatABoss()
    {
        using var scope = new Scope();
        // A dead foe that is no boss leaves the field as it is, so an ordinary death cannot wipe
        // out a boss already found.
        scope.Listen(Fight, it => it.enemyDeadEvent += (foe, _) => boss = foe.isBoss ? foe : boss);
        DevSteps.GoToStage(10);
        PlayUntil(() => boss != null);
    }

    /// <summary>
    /// Gives one number that must be higher with the art than without it. What it stands for
    /// depends on the art's type, so results are comparable only for the same art.
    /// </summary>
    private double Measure(MindData mind)
    {
        // The sequence is lazy: triggers stop at the first payment, and that payment is the
        // result. If none pays, the result is 0.
        if (mind.config.Pays is { } pays)
            return Enumerable.Range(0, TriggersToPay(mind.config)).Select(_ => Payout(mind, MindResource.Ids[pays])).FirstOrDefault(static paid => paid > 0);
        if (mind.config.type == "cap")
            return Hub.trainingDataRoot.attackData.maxLevel;
        if (mind.config.type is "weapon" or "armor")
        {
            // The second property holds what arts add merely by being learned. It is subtracted so
            // that the effect the art's row describes shows by itself.
            var (rate, ownShare) = mind.config.type == "weapon"
                ? (BattleProperty.AttackRate, BattleProperty.MindAttackRate)
                : (BattleProperty.HealthRate, BattleProperty.MindHealthRate);
            return Math.Round(Fight.hero.getProperty(rate) - Fight.hero.getProperty(ownShare), 4);
        }

        // The remaining types are keys of weapon categories. Listeners add their skills to the
        // list, and with no listener or no answer the sum is 0.
        List<MindSkill> answers = [];
        Main.getMindSkillByPvpAttackRateAction?.Invoke(answers, WeaponCategory.GetWeaponByKey(mind.config.type)!.id);
        return answers.Sum(static skill => skill.mindData.rate);
    }

    /// <summary>Enough for the art's count to be full twice, or thirty times if it then leaves it to chance.</summary>
    private static int TriggersToPay(MindConfig art) => Math.Min(300, Math.Max(1, art.aTarget2) * (art.aProbability > 0 ? 30 : 2));

    /// <summary>What one trigger adds to the reward in the window, below it, or directly to the player's resources.</summary>
    private double Payout(MindData mind, int resource)
    {
        var reward = new SimpleRewardListConfig();
        reward.addResource(resource, Offered);
        var before = Hub.resourceCount(resource);
        Provoke(mind, reward);
        // Adds up the places where a payment can land. If the resource stays unchanged and the
        // extra reward holds 50, this is 0 + 1000 + 50 - 1000 = 50. A missing extra reward counts
        // as empty.
        return Hub.resourceCount(resource) - before + reward.Concat(reward.extraReward ?? []).Sum(static one => one.count) - Offered;
    }

    private void Provoke(MindData mind, SimpleRewardListConfig reward)
    {
        StoreItemData StoreItem(Predicate<StoreItemData> fits) => Hub.storeDataRoot.dataList.Find(fits)!;
        // The type alone does not tell which trial, chest or piece an art means, so its
        // description is searched. The fallbacks below are a weapon, the trial "other" and the
        // equipment chest.
        bool Says(string words) => mind.config.desc!.Contains(words);
        var item = Hub.heroData.suitData!.getInstance(Says("防具") ? Equipment.Armor : Equipment.Weapon)!;
        var trial = Says("英雄大会") ? "pvp" : Says("金币试炼") ? "gold" : Says("陨铁试炼") ? "iron" : "other";
        var chest = StoreItem(item => item.type == (Says("武器") ? "goldChestWeapon" : "goldChestEquipment"));
        // The guarded "tea" case has to stand before the plain one, or arts about the store would
        // never reach it. An unknown type throws, so new content cannot pass for an art that gives
        // nothing.
        Action provoke = mind.config.type switch
        {
            "reset" => () => Raise(Hub, nameof(Hub.setLastResetRewardAction), reward),
            "trial" => () => Hub.updateTrialFinalReward(Trial(trial), reward),
            "daily" => () => ClaimEveryTask(Hub.dailyTaskObj),
            "weekly" => () => ClaimEveryTask(Hub.weekTaskObj),
            "login" => LogInTomorrow,
            "road" => () => Raise(Fight, nameof(Fight.waveOverEvent)),
            "boss" => () => Raise(Fight, nameof(Fight.enemyDeadEvent), boss, (int)LeaveBattleType.Death),
            "rush" => () => Hub.onBreakthroughStop(40),
            "train" => Hub.resetTraining,
            "tea" when Says("商店") =>
                () => Raise(Hub, nameof(Hub.buyStoreItemExtraRewardEvent), StoreItem(item => item.type == "gemAds"), reward),
            "tea" => () => Raise(Hub, nameof(Hub.playAdsSuccAction), "test"),
            "shop" => () => Raise(Hub, nameof(Hub.buyStoreItemSuccEvent), StoreItem(item => item.isDashuItem), reward),
            "chest" => () => Raise(Hub, nameof(Hub.openChectSuccAction), chest, reward),
            "quality" => ClaimFiveStars,
            "scrap" => () => Raise(Hub, nameof(Hub.disassembleEquipmentAction), reward),
            "upgrade" => RaiseAnItem,
            "wash" => () => Raise(Hub, nameof(Hub.changeEquipmentSmithRateAction), item),
            "smith" => () => Raise(Hub, nameof(Hub.upgradeEquipmentSmithAction), item),
            _ => throw new InvalidOperationException($"Nothing sets off inner art {mind.id}."),
        };
        provoke();

        static void LogInTomorrow()
        {
            // A login counts once a day, so each trigger moves the clock on before the hub looks
            // again.
            DevSteps.Skip(TimeSpan.FromDays(1));
            Hub.checkPopup();
        }

        static void ClaimFiveStars() =>
            Hub.claimReward(new SimpleRewardListConfig { new(SimpleRewardType.Equipment, 15511, 1) }, "test");

        // Uses a fresh piece each time. For an aLevel of 20 it is raised by 19, which takes a
        // piece at level 1 to 20; the minimum of 1 keeps an aLevel of 0 or 1 from raising nothing.
        void RaiseAnItem() =>
            Hub.upgradeEquipmentInstanceLevel(Hub.addEquipmentInstance(15511, "test")!, Math.Max(1, mind.config.aLevel - 1));
    }
}
