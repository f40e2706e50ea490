namespace Game.Battle;

/// <summary>
/// Settings of <see cref="Foe67Attack1"/>: from <see cref="count1"/> to <c>count</c> gusts, whose kinds take turns.
/// </summary>
public partial class Foe67Attack1Config : FoeAttackConfig
{
    [Read] public int count1 { get; private set; }

    [Read("bullet")] public List<BulletConfig?> bulletConfig { get; private set; } = [];

    public StrikeTimes Times { get; private set; } = null!;

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        Times = new StrikeTimes(parameters);
    }

    protected override void StateLimits(AttackLimits limits)
    {
        limits.Known(bulletConfig);
        limits.That(count >= count1, "count must not be below count1");
        Times.StateLimits(limits, count);
    }
}

/// <summary>Settings of <see cref="Foe67Attack2"/>, which begins with a move of <c>moveTime</c> seconds.</summary>
public sealed partial class Foe67Attack2Config : Foe67Attack1Config
{
    /// <summary>Places, counted from the hero, on the foe's side. <c>select</c> says how one is chosen.</summary>
    [Read] public List<Vector2> pos { get; private set; } = [];

    /// <summary>Seconds from the beginning of a long move to the first wind-up.</summary>
    [Read] public float stayTime { get; private set; }

    [Read] public bool forbiddenBlink { get; private set; }

    protected override void StateLimits(AttackLimits limits)
    {
        base.StateLimits(limits);
        if (pos.Count > 0 && !forbiddenBlink)
            limits.AboveZero(moveTime);
    }
}

public sealed class Foe67Attack3Config : BurstingRowsConfig;

public sealed class Foe67Attack4Config : BurstingRowsConfig;
