namespace Game.Battle;

/// <summary>How the hero throws foes into the air.</summary>
public sealed class HeroHitFlyConfig : BuffEffectConfig
{
    /// <summary>The number of foes that he throws at once.</summary>
    public int count { get; private set; }

    public float range { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        count = parameters.intValue("count");
        range = parameters.floatValue("range");
    }
}
