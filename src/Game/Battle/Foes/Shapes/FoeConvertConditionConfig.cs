namespace Game.Battle;

/// <summary>When the foe leaves a stage, whose number is the id.</summary>
public sealed class FoeConvertConditionConfig : NSConfigObject
{
    public float health { get; private set; }

    public float time { get; private set; }

    public int hurtCount { get; private set; }

    public int attackCount { get; private set; }

    public bool containHealth => health > 0;

    public bool containTime => time > 0;

    public bool containHurtCount => hurtCount > 0;

    public bool containAttackCount => attackCount > 0;

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        health = parameters.floatValue("health");
        time = parameters.floatValue("time");
        hurtCount = parameters.intValue("hurtCount");
        attackCount = parameters.intValue("attackCount");
    }
}
