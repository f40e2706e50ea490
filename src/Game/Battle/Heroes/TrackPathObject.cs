namespace Game.Battle;

/// <summary>One of the places around the hero for which foes head. Each takes a limited number of them.</summary>
public sealed class TrackPathObject
{
    public ExtendList<Unit> trackUnits { get; } = [];

    /// <summary>The direction from the hero to the place.</summary>
    public float radian { get; set; }

    /// <summary>The place relative to the hero.</summary>
    public Vector2 offset { get; set; }

    public int max { get; set; }

    public bool full => trackUnits.Count >= max;
}
