/*
 * Judges each loaded coin event after the needed keys were looked for in the written tables.
 * FaultOf first checks the numbering of the boards, then the circles of each board, and last the
 * circle on which the first board begins. It stops at the first fault, and later steps rely on
 * what the earlier ones ruled out.
 */
using Game.Events;

namespace Bake.Checks;

/// <summary>Boards of coins follow one another without a gap, and their page has a place for each reward.</summary>
internal sealed class CircleHDRules : ContentRules
{
    // Number of places in each circle, beside the arrow.
    private static readonly int[] Places = [19, 11, 3];

    protected override void Check()
    {
        Need("circleHD.config.*.name", "circleHD.config.*.open", "circleHD.config.*.resourceType", "circleHD.config.*.template");

        Judge("circleHD.config", CircleHDDataHandler.Instance.configRoot?.configs, FaultOf);
    }

    private static string? FaultOf(CircleHDConfig coins)
    {
        // Sorted keys 0, 1, 2 equal the range of three, while 1, 2 are compared with 0, 1 and
        // fail.
        if (!coins.templates.Keys.Order().SequenceEqual(Enumerable.Range(0, coins.templates.Count)))
            return "its templates must count from 0 without a gap";

        foreach (var (number, board) in coins.templates)
        {
            var circles = board.rewards.Values.CountBy(static reward => reward.circle).OrderBy(static circle => circle.Key).ToArray();
            // The range tests must stay in front, since they keep the index into Places within its
            // bounds.
            if (circles.Any(static circle => circle.Key < 1 || circle.Key > Places.Length || circle.Value > Places[circle.Key - 1]))
                return $"template {number} has more rewards than places, or a circle that is not 1 to {Places.Length}";
            // Circles 2 and 3 pass, as the last is 3 and their count is 3 + 1 - 2 = 2. Circles 1
            // and 3 fail: they are two where three are needed.
            if (circles.Length == 0 || circles[^1].Key != Places.Length || circles.Length != Places.Length + 1 - circles[0].Key)
                return $"the circles of template {number} must lead to the inner one";
        }

        // Min has rewards to work on because the loop refuses an empty board. Without any template
        // the result is null, which is not 2, so that is refused too.
        return coins.templates.GetValueOrDefault(0)?.rewards.Values.Min(static reward => reward.circle) == 2 ? null : "play begins on circle 2";
    }
}
