namespace Game.Battle;

/// <summary>Shots at the hero's feet.</summary>
public sealed class Foe19Attack10Config : Foe19BaseShotAttackConfig
{
    /// <summary>Their number is drawn from these.</summary>
    public List<int> counts { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        counts = parameters.intListValue("counts");
    }
}
