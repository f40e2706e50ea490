namespace Game.Battle;

/// <summary>A pattern of shots, in steps.</summary>
public sealed partial class Foe66Attack4BulletGroupConfig : NSConfigObject
{
    [Read] public int count { get; private set; }

    /// <summary>Seconds between two steps.</summary>
    [Read] public float interval { get; private set; }

    /// <summary>For each step, indexes into <see cref="list"/>, of which one is drawn.</summary>
    [Read] public List<List<int>> seq { get; private set; } = [];

    [Read] public List<Foe66Attack4BulletConfig> list { get; private set; } = [];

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
}

/// <summary>Where the shots of one step fall, one after the other.</summary>
public sealed partial class Foe66Attack4BulletConfig : NSConfigObject
{
    [Read] public float interval { get; private set; }

    [Read] public List<Vector2> pos { get; private set; } = [];
}
