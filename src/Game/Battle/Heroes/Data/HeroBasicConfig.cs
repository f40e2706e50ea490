namespace Game.Battle;

/// <summary>A hero's values without growth and equipment.</summary>
public sealed class HeroBasicConfig : NSConfigObject
{
    public double health { get; private set; }

    public double attack { get; private set; }

    /// <summary>The greatest distance at which the hero moves towards a foe when he strikes.</summary>
    public float attackRange { get; private set; }

    /// <summary>The id of the skin that he has without any equipment.</summary>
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
