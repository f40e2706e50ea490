namespace Game.Battle;

/// <summary>Settings of <see cref="FoeGroupAttack3"/>.</summary>
public sealed class FoeGroupAttack3Config : FoeAttackConfig
{
    /// <summary>Formations, which take turns.</summary>
    public List<FoePointConfig> point { get; private set; } = [];

    public List<string> attack { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        point = parameters.objectListValue<FoePointConfig>("point");
        attack = parameters.stringListValue("attack");
    }
}
