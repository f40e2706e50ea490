namespace Game.Tests.Battle;

/// <summary>Tells which figures are seen on a part of the battlefield, and which animations they begin.</summary>
/// <param name="skipped">Nodes that don't count, with all that they carry.</param>
internal sealed class FieldWatch(INode part, params INode?[] skipped)
{
    private readonly Dictionary<SkeletonAnimation, AnimationTrack> plays = [];
    private readonly List<SkeletonAnimation> seen = [];

    /// <summary>The figures that can be seen now, with what they play.</summary>
    public IEnumerable<string> Shown() => Look().Where(static figure => figure.state.Opacity > 0).Select(NameOf);

    /// <summary>The figures that have begun an animation since the last call.</summary>
    public IEnumerable<SkeletonAnimation> News()
    {
        foreach (var figure in Look())
        {
            var track = figure.state.Track(0)!;
            if (plays.GetValueOrDefault(figure) == track)
                continue;

            plays[figure] = track;
            yield return figure;
        }
    }

    public static string NameOf(SkeletonAnimation figure) =>
        $"{figure.state.Data} {figure.state.Track(0)?.Animation}" + (figure.scaleX < 0 ? " mirrored" : "");

    private List<SkeletonAnimation> Look()
    {
        seen.Clear();
        Look(part);
        return seen;
    }

    private void Look(INode node)
    {
        if (!node.visible || Array.IndexOf(skipped, node) >= 0)
            return;

        if (node is SkeletonAnimation { state: { Data: not null } state } figure && state.Track(0) != null)
            seen.Add(figure);
        foreach (var child in node.childrenArray)
            Look(child);
    }
}
