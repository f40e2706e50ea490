namespace Game.Battle;

/// <summary>How a foe comes onto the field.</summary>
public partial class FoePrepareConfig : NSObject
{
    [Read] public float speed { get; private set; }

    /// <summary>Seconds that the ground is marked before the foe lands on it.</summary>
    [Read] public float warningTime { get; private set; }

    /// <summary>Width of the marked ground. The landing hits whoever stands on it.</summary>
    [Read] public float damageWidth { get; private set; }

    /// <summary>Number of marks that the landing leaves on whom it hits.</summary>
    [Read] public int signCount { get; private set; }

    /// <summary>The entrance ends with the animation event that shows the foe.</summary>
    [Read] public bool overByEvent { get; private set; }

    [Read] public List<FoePrepareBaseConfig> targetBase { get; private set; } = [];

    [Read] public List<FoePointConfig> point { get; private set; } = [];

    /// <summary>How the next <see cref="point"/> is chosen, one of <see cref="FoeSelectAttackType"/>.</summary>
    [Read] public string select { get; private set; } = FoeSelectAttackType.loop;

    [Read] public List<int> loopPart { get; private set; } = [];

    /// <summary>Distances from the unit of <see cref="movePendType"/>, for an entrance without a <see cref="point"/>.</summary>
    [Read] public List<float> distance { get; private set; } = [];

    [Read] public float attackRate { get; private set; } = 1;

    /// <summary>The unit from which the foe's place is counted, one of <see cref="FoeMovePendType"/>.</summary>
    [Read("movePendUnit")] public string movePendType { get; private set; } = FoeMovePendType.Target;

    /// <summary>How the place is chosen, one of <see cref="FoeHiddenType"/>.</summary>
    [Read] public string type { get; private set; } = FoeHiddenType.Balance;

    [Read] public string? prepareName { get; private set; }

    [Read] public FoeResetDirectionType resetDirectionType { get; private set; }

    [Read] public FoeSummonConfig? summon { get; private set; }

    [Read] public FoeInvincibleConfig? invincible { get; private set; }

    public bool warning => warningTime > 0;

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        foreach (var each in point)
            each.type ??= type;
    }
}
