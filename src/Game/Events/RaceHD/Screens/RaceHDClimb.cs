using RaceHDUI;

namespace Game.Events;

/// <summary>
/// Replays how the player has overtaken others: their rows drop behind his one by one, and his lands on its place with a thump.
/// </summary>
internal static class RaceHDClimb
{
    private const float Drop = 1 / 6f, Pause = 0.1f;

    private static readonly float[] Thump = [0, 20, 8, 5, 0];

    /// <param name="list">Shows the rows in their old order, with the player's in the middle.</param>
    /// <param name="page">The page that shakes as the row lands.</param>
    /// <param name="from">The player's place in the list now; <paramref name="to"/> is better. Both count from 1.</param>
    public static void Run(UIList list, UIObject page, int from, int to, Action done)
    {
        var climber = (RaceHDRankCellNode)list.GetChildAt(from - 1);
        var step = climber.Height + list.LineGap;
        foreach (var (order, place) in Enumerable.Range(to - 1, from - to).Index())
        {
            var row = list.GetChildAt(place);
            UIAction.createSequence(row).Wait(order * Pause).Append(Softly(UITweenConvert.moveYTo(row, row.Y + step, Drop)));
        }

        var (top, time) = (step * (to - 1), (from - to) * Pause + 2 * Drop);
        Softly(UITweenConvert.moveYTo(climber, top, time));
        Softly(UIAction.movePosYTo(list, top + (climber.Height - list.Height) / 2, time));

        var content = climber.node;
        UIAction.createSequence(climber).Wait(time)
            .Append(Softly(UITweenConvert.scaleTo(content, new Vector2(2), Drop)))
            .Append(Softly(UITweenConvert.scaleTo(content, new Vector2(0.8f), 4 / 15f)))
            .Call(() => ShakeTable.Run(UIAction.createSequence(page), Thump, byX: false, page.Position, place => page.Position = place))
            .Append(Softly(UITweenConvert.scaleTo(content, Vector2.One, 0.1f)))
            .Call(done);
    }

    private static Tween Softly(Tween move) => move.WithEase(Ease.InOutSine);
}
