namespace Game.Battle;

/// <summary>Formations in which foes appear around the hero.</summary>
public sealed partial class ChapterShapeConfig : NSConfigObject
{
    /// <summary>Sides of the hero, of which one is drawn.</summary>
    [Read] public List<int> around { get; private set; } = [];

    /// <summary>Distances from the hero, of which one is drawn.</summary>
    [Read] public List<float> distance { get; private set; } = [];

    /// <summary>Seconds between two foes of a batch.</summary>
    [Read] public float interval { get; private set; }

    /// <summary>Formations, of which one is drawn. Each is a list of points.</summary>
    [Read] public List<List<int>> point { get; private set; } = [];

    public List<List<ChapterPointConfig>> pointConfigs { get; private set; } = [];

    /// <summary>One of <see cref="FoeGroupType"/>.</summary>
    [Read] public string type { get; private set; } = FoeGroupType.sequence;

    /// <summary>After all foes have changed their places this many times, another formation is drawn.</summary>
    [Read] public int resetCount { get; private set; } = int.MaxValue;

    /// <summary>One of <see cref="ShapePositionType"/>.</summary>
    [Read] public string posType { get; private set; } = ShapePositionType.none;

    /// <summary>Number of foes at once; below 1, one for each point.</summary>
    [Read] public int count { get; private set; }

    public void reload(ISimpleChapterConfigRoot configRoot) => pointConfigs = point.ConvertAll(set =>
    {
        var found = new List<ChapterPointConfig>();
        foreach (var id in set)
        {
            if (configRoot.point.TryGetValue(id, out var config))
                found.Add(config);
            else
                Log.Info($"bornRoad:{id} is null");
        }

        return found;
    });
}
