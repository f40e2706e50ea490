namespace Game.Battle;

/// <summary>Settings of <see cref="Foe30Attack1"/>. The foe steps back at <c>speed</c>.</summary>
public sealed partial class Foe30Attack1Config : OneBulletConfig
{
    /// <summary>The foe first jumps back to its starting place. If it is there already, it strikes at once.</summary>
    [Read] public bool needResetPos { get; private set; }
}

/// <summary>Settings of <see cref="Foe30Attack2"/>. <c>bulletCount</c> is the number of nails in each volley.</summary>
public sealed partial class Foe30Attack2Config : ShotSeriesConfig
{
    [Read] public float interval { get; private set; }
}
