namespace Game.Battle;

/// <summary>Health, attack and defence of a foe's body.</summary>
public sealed class FoeBasicPropertyConfig : NSConfigObject
{
    public double health { get; private set; }

    public double attack { get; private set; }

    public double defense { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        health = parameters.doubleValue("health");
        attack = parameters.doubleValue("attack");
        defense = parameters.doubleValue("defense", 1);
    }
}
