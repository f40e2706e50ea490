/*
 * Checks two modules of rank boards in the same way: their windows, and that the rules of a board
 * cover the places from 1 upwards without a gap or overlap.
 */
namespace Bake.Checks;

/// <summary>Every event board runs with a window, and pays each place by one rule.</summary>
internal sealed class EventBoardRules : ContentRules
{
    protected override void Check()
    {
        foreach (var module in (string[])["scoreRank", "trialHDRank"])
        {
            Link($"{module}.config.*.open", "open.config");
            Need($"{module}.config.*.open", $"{module}.config.*.rule");
            foreach (var board in Tables.At($"{module}.config.*"))
            {
                // Holds the place with which the next rule must begin. After rules for 1 to 1 and
                // 2 to 10 it is 11.
                var next = 1L;
                foreach (var rule in board["rule"]?.Items ?? [])
                {
                    if (rule["beginLevel"]?.AsWhole() != next)
                        Refuse(rule, $"this rule begins with place {next}, where the one before ends");
                    // Moves on even after a refusal, so one wrong start is not reported again for
                    // the rules that follow. A missing end gives 0.
                    next = (rule["endLevel"]?.AsWhole() ?? -1) + 1;
                }
            }
        }
    }
}
