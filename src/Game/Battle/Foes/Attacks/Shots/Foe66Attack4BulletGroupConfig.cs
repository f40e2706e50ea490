namespace Game.Battle;

/// <summary>A pattern of shots, in steps.</summary>
public sealed class Foe66Attack4BulletGroupConfig : NSConfigObject
{
    public int count { get; private set; }

    /// <summary>Seconds between two steps.</summary>
    public float interval { get; private set; }

    /// <summary>For each step, indexes into <see cref="list"/>, of which one is drawn.</summary>
    public List<List<int>> seq { get; private set; } = [];

    public List<Foe66Attack4BulletConfig> list { get; private set; } = [];

    /// <summary>Draws an entry of <see cref="list"/> for each of the first steps.</summary>
    public List<Foe66Attack4BulletConfig> Draw(int steps) => [.. seq.Take(steps).Select(choice => list[choice.getRandomOne()])];

    /// <param name="extraSteps">How many steps may be added to <see cref="count"/> at random.</param>
    public void StateLimits(AttackLimits limits, int extraSteps = 0)
    {
        limits.AboveZero(count, "bulletGroup.count");
        limits.Holds(seq, count + extraSteps, "bulletGroup.seq");
        limits.NotEmpty(list, "bulletGroup.list");
        limits.PointInto(seq, list, "bulletGroup.seq", "bulletGroup.list");
    }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        count = parameters.intValue("count");
        interval = parameters.floatValue("interval");
        seq = parameters.intListListValue("seq");
        list = parameters.objectListValue<Foe66Attack4BulletConfig>("list");
    }
}

/// <summary>Where the shots of one step fall, one after the other.</summary>
public sealed class Foe66Attack4BulletConfig : NSConfigObject
{
    public float interval { get; private set; }

    public List<Vector2> pos { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        interval = parameters.floatValue("interval");
        pos = parameters.vec2ListValue("pos");
    }
}
