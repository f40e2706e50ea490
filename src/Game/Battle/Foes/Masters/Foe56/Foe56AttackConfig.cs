namespace Game.Battle;

public sealed class Foe56AttackConfig : DashVolleyConfig;

/// <summary>Extra dashes that come at random.</summary>
public partial class Foe56AttackExtraMoveConfig : NSConfigObject
{
    [Read] public float probability { get; private set; }

    [Read] public int count { get; private set; }

    [Read] public float speedRate { get; private set; } = 1;

    /// <returns>The number of extra ones this time.</returns>
    public int Roll() => FloatConvert.toCCRandom01(1) < probability ? count : 0;
}

/// <summary>Extra strikes that come at random.</summary>
public sealed class Foe56AttackExtraAtkConfig : Foe56AttackExtraMoveConfig;
