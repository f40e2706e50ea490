namespace Game.Battle;

/// <summary>Settings of attacks with bursts of mud under the hero.</summary>
public abstract partial class Foe90StampConfig : FoeAttackConfig
{
    /// <summary>Seconds of the wind-up for each foe of a batch. They count when <c>prepareTime</c> is 0.</summary>
    [Read] public List<float> prepareTimes { get; private set; } = [];
}

/// <summary>Settings of <see cref="Foe90Attack12"/>.</summary>
public sealed partial class Foe90Attack12Config : Foe90StampConfig
{
    public BulletConfig? bulletConfig { get; private set; }

    /// <summary>The bullet of each foe of a batch, in place of <see cref="bulletConfig"/>.</summary>
    [Read("bullets")] public List<BulletConfig?> bulletConfigs { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        bulletConfig = parameters.bulletValue("bullet");
    }
}
