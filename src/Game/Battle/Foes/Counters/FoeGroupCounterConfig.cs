namespace Game.Battle;

/// <summary>A leader's answers, in turn.</summary>
public sealed class FoeGroupCounterConfig : NSConfigObject
{
    /// <summary>Hits on its company before each.</summary>
    public List<int> attackCount { get; private set; } = [];

    public List<string?> attack { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        attackCount = parameters.oneOrMore("attackCount", static entry => ObjectConvert.toInt(entry), 0);
        attack = parameters.oneOrMore("attack", static entry => ObjectConvert.toString(entry, null), null);
    }
}
