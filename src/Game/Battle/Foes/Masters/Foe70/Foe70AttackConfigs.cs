namespace Game.Battle;

/// <summary>
/// Settings of a series of lunges. <c>moveDistance</c> has their lengths, for three sets of animations that take turns.
/// </summary>
public partial class Foe70Attack1Config : FoeAttackConfig
{
    public StrikeTimes Times { get; private set; } = null!;

    /// <summary>The direction of each lunge: 1 as at first, 2 towards the hero; below 0 the opposite way.</summary>
    [Read] public List<int> direction { get; private set; } = [];

    public void StateSeriesLimits(AttackLimits limits)
    {
        Times.StateLimits(limits, needsWindUp: false);
        limits.Holds(moveDistance, 3);
        limits.AboveZero(moveTime);
    }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        Times = new StrikeTimes(parameters);
    }

    protected override void StateLimits(AttackLimits limits) => StateSeriesLimits(limits);
}

/// <summary>Settings of <see cref="Foe70Attack"/>.</summary>
public sealed partial class Foe70AttackConfig : Foe70Attack1Config
{
    /// <summary>The probability of a lunge away from the hero.</summary>
    [Read] public float probability { get; private set; }

    /// <summary>The smallest number of lunges; <c>count</c> is the largest. Below 1, there are always <c>count</c>.</summary>
    [Read] public int count1 { get; private set; }
}

/// <summary>Settings of <see cref="Foe70Attack2"/>.</summary>
public sealed partial class Foe70Attack2Config : Foe70Attack1Config
{
    [Read] public float drinkTime { get; private set; }

    /// <summary>How much fuller the flask gets in <see cref="drinkInterval"/> seconds.</summary>
    [Read] public float drunkGain { get; private set; }

    [Read] public float drinkInterval { get; private set; }

    /// <summary>How much each hit spills.</summary>
    [Read] public float drunkLose { get; private set; }

    [Read] public float maxDrunk { get; private set; }

    [Read] public Foe70Attack1Config normal { get; private set; } = null!;

    [Read] public Foe70Attack1Config drunk { get; private set; } = null!;

    /// <summary>The bowls that the drinker throws. <see cref="bulletInterval"/> has the seconds before each.</summary>
    [Read("bullet")] public BulletConfig? bulletConfig { get; private set; }

    [Read] public List<float> bulletInterval { get; private set; } = [];

    /// <summary>The jars that the drinker throws after every sixth hit on him.</summary>
    [Read("bullet1")] public BulletConfig? bullet1Config { get; private set; }

    protected override void StateLimits(AttackLimits limits)
    {
        normal.StateSeriesLimits(limits);
        drunk.StateSeriesLimits(limits);
        limits.AboveZero(drinkInterval);
        limits.That(bulletConfig == null || bulletInterval is [.., > 0], "bulletInterval must end with a time above 0");
    }
}
