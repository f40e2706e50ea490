namespace Game.Battle;

/// <summary>Settings of strikes for which the foe first appears in smoke.</summary>
public partial class SmokeStrikeConfig : StrayBulletConfig
{
    /// <summary>The least number of seconds for which the foe is gone.</summary>
    [Read] public float disappearTime { get; private set; }

    /// <summary>The most times that the foe vanishes and appears. The number is drawn from 1 on.</summary>
    [Read] public int moveCount { get; private set; } = 1;
}
