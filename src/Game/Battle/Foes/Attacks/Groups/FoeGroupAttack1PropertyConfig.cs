namespace Game.Battle;

/// <summary>How the foes that have a certain body attack.</summary>
public sealed class FoeGroupAttack1PropertyConfig : FoeAttackConfig
{
    public int foeCount { get; private set; }

    public List<string> attack { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        foeCount = parameters.intValue("foeCount");
        attack = parameters.stringListValue("attack");
    }
}
