namespace Game.Battle;

/// <summary>Formations in which foes appear around the hero.</summary>
public sealed class ChapterShapeConfig : NSConfigObject
{
    /// <summary>Sides of the hero, of which one is drawn. Each is one of <see cref="FoeAroundType"/>.</summary>
    public List<int> around { get; private set; } = [];

    /// <summary>Distances from the hero, of which one is drawn.</summary>
    public List<float> distance { get; private set; } = [];

    /// <summary>Seconds between two foes of a batch.</summary>
    public float interval { get; private set; }

    /// <summary>Formations, of which one is drawn. Each is a list of points.</summary>
    public List<List<int>> point { get; private set; } = [];

    public List<List<ChapterPointConfig>> pointConfigs { get; private set; } = [];

    /// <summary>One of <see cref="FoeGroupType"/>.</summary>
    public string type { get; private set; } = FoeGroupType.sequence;

    /// <summary>After all foes have changed their places this many times, another formation is drawn.</summary>
    public int resetCount { get; private set; } = int.MaxValue;

    /// <summary>One of <see cref="ShapePositionType"/>.</summary>
    public string posType { get; private set; } = ShapePositionType.none;

    /// <summary>Number of foes at once; below 1, one for each point.</summary>
    public int count { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        around = parameters.intListValue("around");
        distance = parameters.floatListValue("distance");
        interval = parameters.floatValue("interval");
        point = parameters.intListListValue("point");
        type = parameters.stringValue("type", FoeGroupType.sequence)!;
        resetCount = parameters.intValue("resetCount", int.MaxValue);
        posType = parameters.stringValue("posType", ShapePositionType.none)!;
        count = parameters.intValue("count");
    }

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
