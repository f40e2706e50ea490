namespace Game.Battle;

/// <summary>What a hero is without growth and equipment.</summary>
public sealed class HeroBasicConfig : NSConfigObject
{
    public double health { get; private set; }

    public double attack { get; private set; }

    /// <summary>So far away he still goes for a foe when he strikes.</summary>
    public float attackRange { get; private set; }

    /// <summary>The id of what he looks like in nothing else.</summary>
    public int skin { get; private set; }

    public SkinConfig? skinConfig { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        health = parameters.doubleValue("health");
        attack = parameters.doubleValue("attack");
        attackRange = parameters.floatValue("attackRange");
        skin = parameters.intValue("skin");
        skinConfig = SkinDataHandler.Instance.configRoot?.getConfig(skin);
    }
}
