namespace Game.Battle;

/// <summary>A series of <see cref="AimedDash"/>es. Its lists have an entry for each strike.</summary>
public sealed class AimedDashConfig(Dictionary<string, object?>? parameters)
{
    public List<float> warningTimes { get; } = parameters.floatListValue("warningTimes");

    public List<float> aimTimes { get; } = parameters.floatListValue("aimTimes");

    /// <summary>0 stands for as long as the animation takes.</summary>
    public List<float> prepareTimes { get; } = parameters.floatListValue("prepareTimes");

    public List<float> ranges { get; } = parameters.floatListValue("ranges");

    /// <summary>A strike that another follows takes at most so many seconds. A dash that isn't over by then doesn't hit.</summary>
    public float interval { get; } = parameters.floatValue("interval");

    /// <summary>Places from the target's feet, of which each strike draws one.</summary>
    public List<Vector2> pos { get; } = parameters.vec2ListValue("pos");

    /// <summary>Without <see cref="pos"/>: the place of each strike, x towards the foe. Zero, or none, is just beside the target.</summary>
    public List<Vector2> offset { get; } = parameters.vec2ListValue("offset");

    /// <summary>The number after "atkpre" and "atk".</summary>
    public List<int> atkIndexes { get; } = parameters.intListValue("atkIndexes");

    /// <summary>The number of the mark that the strike leaves on the ground; 0 for none.</summary>
    public List<int> eftIndexes { get; } = parameters.intListValue("eftIndexes");

    public int Count => warningTimes.Count;

    public void StateLimits(AttackLimits limits, float moveTime)
    {
        limits.AboveZero(moveTime);
        limits.NotEmpty(warningTimes);
        limits.Holds(aimTimes, Count);
        limits.Holds(prepareTimes, Count);
        limits.Holds(ranges, Count);
        limits.Holds(atkIndexes, Count);
        limits.Holds(eftIndexes, Count);
        limits.Holds(offset, offset.Count > 0 ? Count : 0);
    }
}
