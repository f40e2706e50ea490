namespace Game.Battle;

/// <summary>Settings of <see cref="Foe19Attack10"/>.</summary>
public sealed class Foe19Attack10Config : Foe19BaseShotAttackConfig
{
    /// <summary>Numbers of shots, of which one is drawn.</summary>
    public List<int> counts { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        counts = parameters.intListValue("counts");
    }
}
