namespace Game.Battle;

public sealed class HeroCritConfig : NSConfigObject
{
    /// <summary>The chance of a critical hit, from 0 to 1.</summary>
    public float chance { get; private set; }

    /// <summary>The factor on a critical hit's damage.</summary>
    public float damage { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        chance = parameters.floatValue("chance");
        damage = parameters.floatValue("damage");
    }
}
