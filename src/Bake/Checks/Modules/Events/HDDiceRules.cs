/*
 * Judges the dice boards of common events, and only of those whose active modules include dice.
 * Check pairs each written row with its loaded config by id, so that a fault found in the loaded
 * data is refused at the row. FaultOf goes through one board from its maps to pools, adventures
 * and the results of answers, and returns the first fault.
 */
using Game.Events;

namespace Bake.Checks;

/// <summary>The maps of a dice board form a ring, and every id in its tables exists.</summary>
internal sealed class HDDiceRules : ContentRules
{
    protected override void Check()
    {
        foreach (var row in Tables.Rows("hd.config"))
        {
            // The loaded id is formatted because row names are text. A row without a loaded config
            // is passed over here.
            var config = HDDataHandler.Instance.configRoot?.configList.Find(one => $"{one.id}" == row.Name);
            if (config?.activeModule.Contains(HDModule.Dice) == true
                && config.configList.Select(FaultOf).OfType<string>().FirstOrDefault() is { } fault)
                Refuse(row.At, fault);
        }
    }

    private static string? FaultOf(HDContentConfig board)
    {
        // A board with a single map would be reshuffled before its lap is paid.
        if (board.diceMap.Count < 2 || board.diceMap.Keys.Any(id => id < 1 || id > board.diceMap.Count))
            return "it needs at least two dice maps, numbered from 1";
        // The default pool is needed in every case, the reward pool only where the map has a
        // rewardCount above 0.
        if (board.diceMap.Values.Any(static map => map.defaultPoolConfig == null || map.rewardCount > 0 && map.rewardPoolConfig == null))
            return "a dice map names a pool that it lacks";
        // A null entry in a loaded pool stands for an id that was not found.
        if (board.diceRewardPool.Values.Any(static pool => pool.listConfig.Contains(null))
            || board.eventEffectPool.Values.Any(static pool => pool.listConfig.ContainsValue(null)))
            return "a pool names a reward or an effect that it lacks";
        if (!board.eventSequence.sequence.Concat(board.eventSequence.random).All(board.diceEvent.ContainsKey))
            return "its eventSequence names an adventure that it lacks";

        // With any effect pool on the board, results are looked up among the pools only. If the
        // sole pool is 5, a result of 7 is refused even where an effect 7 exists.
        Predicate<int> isOutcome = board.eventEffectPool.Count > 0 ? board.eventEffectPool.ContainsKey : board.eventEffect.ContainsKey;
        return board.diceEvent.Values.SelectMany(static adventure => adventure.optionList).All(option => isOutcome(option.result))
            ? null
            : "an answer's result names an effect or a pool that it lacks";
    }
}
