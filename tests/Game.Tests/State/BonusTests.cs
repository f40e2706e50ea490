/*
 * Writes down what the player would pay and get, then does it again with one bonus raised, and
 * hands the differences to a ledger that is compared with a text file at the end. Prospects asks
 * the hub anew at each call and gives lines of text, so a bonus is described by the lines it
 * changes. A bonus that touches none of them is noted with nothing after it.
 */
using System.Globalization;

namespace Game.Tests.State;

/// <summary>Raises each bonus of the long game by 2, and keeps what that changes for the player: prices, limits, waits, rewards.</summary>
public sealed class BonusTests : GameTest
{
    private const int Hours = 10, Stage = 200;

    [Fact]
    public void Each_bonus_changes_what_it_is_for()
    {
        EnterAs(SamplePlayer.Late);
        Main.increasePauseCount(); // the fight would change its numbers meanwhile
        var ledger = new Ledger("Game.Tests/State/bonuses.txt");
        // Only properties marked inEduData are tried, those that the hub keeps for the player
        // outside a battle.
        var bonuses = BattlePropertyDataHandler.Instance.configRoot.cons.Values.Where(static row => row.inEduData).Select(static row => row.key);
        ledger.Note("without a bonus", Prospects());
        // The ordinal order keeps the ledger the same whatever the culture or the order of the
        // table.
        foreach (var bonus in bonuses.Order(StringComparer.Ordinal))
        {
            var before = Prospects();
            Hub.setPropertyValue(bonus, "test", 2);
            // Except leaves the lines that were not there before, in their new wording; the old
            // wording is not noted.
            ledger.Note(bonus, Prospects().Except(before));
            // Without going back to 0 the bonuses would pile up, and later lines would show the
            // sum of several.
            Hub.setPropertyValue(bonus, "test", 0);
        }

        ledger.Compare();
    }

    /// <summary>What lies before the player, in the words and numbers of the pages that tell him of it.</summary>
    private static List<string> Prospects() =>
    [
        .. Hub.energyDataRoot.dataList.Select(static energy => $"energy {energy.id}: {energy.basic.RefillText}"),
        .. Hub.trainingDataRoot.dataList.Select(static one =>
            $"training {one.config.type}: costs {Short(Hub.getTrainCost(one))}, 100 become {Short(Hub.GetTrainedValue(one, 100))}, "
            + $"up to level {one.maxLevel}"),
        .. Hub.mindDataRoot.pools.Values.Select(static pool => $"inner arts {pool.id}: {Short(Hub.getMindCost(pool.list[0]))}"),
        "100 iron of a dismantled weapon, helmet, armour, boot, wrist: "
            + string.Join(", ", Enumerable.Range(Equipment.Weapon, 5).Select(static kind => Short(Hub.getIronByDisassemble(100, kind)))),
        $"a stage: 100 gold become {Short(Hub.getChapterGetCoin(100))}, "
            + $"{Short(Hub.getHonorRewardByStage(Stage))} honour, at most {Short(Hub.getMaxStageHonor())} a day",
        $"{Hours} of at most {Short(Hub.MaxIdleTime / 3600.0)} hours away: {List(Hub.getOfflineReward(Hours * 3600, Stage))}, "
            + $"{Short(Hub.getWeaponExpByOffline(Hours * 3600, Stage))} practice",
        $"a new beginning: {List(Hub.getResetReward(5, Stage))}",
        $"a rush from stage 1: to {Hub.GetBreakthroughAim(1)}",
        $"a day's task: {List(Hub.dailyTaskObj.dataRoot.dataList[0].reward)}",
        $"a week's task: {List(Hub.weekTaskObj.dataRoot.dataList[0].reward)}",
        .. Hub.trialModuleObject2.trialList.Select(static trial => (TrialDataRoot)trial.dataRoot)
            .Select(static trial => $"trial {trial.trialKey}: {List(Hub.PromisedTrialReward(trial.dataList[0]))}"),
    ];

    private static string List(SimpleRewardListConfig rewards) =>
        string.Join(", ", rewards.Select(static one => $"{Short(one.count)} {RewardKey.Write(one.rewardType, one.rewardId)}"));

    /// <summary>
    /// One decimal at most, with a point in any culture: 1.26 becomes 1.3 and 1.04 becomes 1. A
    /// change too small for the first decimal doesn't reach the ledger.
    /// </summary>
    private static string Short(double number) => number.ToString("0.#", CultureInfo.InvariantCulture);
}
