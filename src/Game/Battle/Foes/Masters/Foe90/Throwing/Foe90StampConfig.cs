namespace Game.Battle;

/// <summary>Bursts under the hero.</summary>
public abstract class Foe90StampConfig : FoeAttackConfig
{
    /// <summary>Without <c>prepareTime</c>: the wind-up of each foe of a batch.</summary>
    public List<float> prepareTimes { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        prepareTimes = parameters.floatListValue("prepareTimes");
    }
}

/// <summary>One burst.</summary>
public sealed class Foe90Attack12Config : Foe90StampConfig
{
    public BulletConfig? bulletConfig { get; private set; }

    /// <summary>In its place: that of each foe of a batch.</summary>
    public List<BulletConfig?> bulletConfigs { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        bulletConfig = parameters.bulletValue("bullet");
        bulletConfigs = parameters.bulletListValue("bullets");
    }
}
