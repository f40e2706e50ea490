namespace Game.Battle;

/// <summary>Settings of a series of dashes for <see cref="AimedDash"/>. Lists have an entry for each strike.</summary>
public sealed class AimedDashConfig(Dictionary<string, object?>? parameters)
{
    public List<float> warningTimes { get; } = parameters.floatListValue("warningTimes");

    public List<float> aimTimes { get; } = parameters.floatListValue("aimTimes");

    /// <summary>Seconds; 0 for as long as the animation takes.</summary>
    public List<float> prepareTimes { get; } = parameters.floatListValue("prepareTimes");

    public List<float> ranges { get; } = parameters.floatListValue("ranges");

    /// <summary>
    /// The most seconds that a strike takes when another one follows. A dash that isn't over by then doesn't hit.
    /// </summary>
    public float interval { get; } = parameters.floatValue("interval");

    /// <summary>Places, counted from the target's feet, of which one is drawn for each strike.</summary>
    public List<Vector2> pos { get; } = parameters.vec2ListValue("pos");

    /// <summary>
    /// The place of each strike when <see cref="pos"/> is empty. A positive x points to the foe. Zero stands for just beside the
    /// target.
    /// </summary>
    public List<Vector2> offset { get; } = parameters.vec2ListValue("offset");

    /// <summary>The numbers after "atkpre" and "atk" in the names of the animations.</summary>
    public List<int> atkIndexes { get; } = parameters.intListValue("atkIndexes");

    /// <summary>The number of the effect that the strike leaves on the ground; 0 for none.</summary>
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
