namespace Game.Battle;

/// <summary>Settings of <see cref="FoeGroupCounterSkill"/>. Lists have an entry for each counterattack, and repeat.</summary>
public sealed class FoeGroupCounterConfig : NSConfigObject
{
    /// <summary>Hits on the leader's company before each counterattack.</summary>
    public List<int> attackCount { get; private set; } = [];

    public List<string?> attack { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        attackCount = parameters.oneOrMore("attackCount", static entry => ObjectConvert.toInt(entry), 0);
        attack = parameters.oneOrMore("attack", static entry => ObjectConvert.toString(entry, null), null);
    }
}
