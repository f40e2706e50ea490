namespace Game.Battle;

/// <summary>Settings of <see cref="Foe26Attack9"/>. The blades fly as far as <c>range</c>. Lists of times repeat.</summary>
public sealed partial class Foe26Attack9Config : FoeAttackConfig
{
    public BulletConfig? bulletConfig { get; private set; }

    /// <summary>Degrees, counted from straight ahead.</summary>
    [Read] public List<float> angle { get; private set; } = [];

    public List<float> prepareTimes { get; private set; } = [];

    public List<float> warningTimes { get; private set; } = [];

    /// <summary>A cut may send a single blade.</summary>
    [Read] public bool singleWind { get; private set; } = true;

    /// <summary>A cut may send two blades.</summary>
    [Read] public bool doubleWind { get; private set; } = true;

    /// <summary>Seconds of rest after each cut.</summary>
    [Read] public float stayTime { get; private set; } = 1.8f;

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        bulletConfig = parameters.bulletValue("bullet");
        prepareTimes = parameters.oneOrMoreFloats("prepareTimes", prepareTime);
        warningTimes = parameters.oneOrMoreFloats("warningTimes", warningTime);
    }

    /// <summary>All combinations of blades that one cut may send.</summary>
    public IEnumerable<float[]> AngleSets()
    {
        for (var i = 0; singleWind && i < angle.Count; i++)
            yield return [angle[i]];
        for (var i = 0; doubleWind && i < angle.Count; i++)
        {
            for (var j = i + 1; j < angle.Count; j++)
                yield return [angle[i], angle[j]];
        }
    }

    protected override void StateLimits(AttackLimits limits)
    {
        limits.That(bulletConfig is { speed: > 0 }, "bullet must name a bullet with a speed");
        limits.That(AngleSets().Any(), "angle, singleWind and doubleWind must leave a blade to send");
    }
}
