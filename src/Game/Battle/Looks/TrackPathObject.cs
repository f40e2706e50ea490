namespace Game.Battle;

/// <summary>One of the ways on which foes come up to the hero. So many walk on it at once.</summary>
public sealed class TrackPathObject
{
    public ExtendList<Unit> trackUnits { get; } = [];

    /// <summary>The side of the hero from which it comes.</summary>
    public float radian { get; set; }

    /// <summary>Where it ends, from the hero.</summary>
    public Vector2 offset { get; set; }

    public int max { get; set; }

    public bool full => trackUnits.Count >= max;
}
