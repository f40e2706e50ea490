namespace Game.Battle;

public sealed class HeroRageDamageConfig : NSWeightObject
{
    public float healthRate { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        healthRate = parameters.floatValue("healthRate");
    }
}
