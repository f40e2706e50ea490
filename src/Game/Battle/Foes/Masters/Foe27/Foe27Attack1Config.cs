namespace Game.Battle;

/// <summary>A series with rhythms and timed shots.</summary>
public sealed class Foe27Attack1Config : Foe27Attack2Config
{
    /// <summary>Rhythms, of which a series draws one: for each cut, which entry of the lists of times it takes.</summary>
    public List<List<int>> warningSeq { get; private set; } = [];

    public BulletConfig? bulletConfig1 { get; private set; }

    /// <summary>Timetables for <see cref="bulletConfig1"/>, of which each wind-up draws one: seconds since it began.</summary>
    public List<List<float>> seq { get; private set; } = [];

    protected override int TimesNeeded => warningSeq.Count > 0 ? 1 : Cuts;

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        warningSeq = parameters.intListListValue("warningSeq");
        bulletConfig1 = parameters.bulletValue("bullet1", IC.NotFound);
        seq = parameters.floatListListValue("seq");
    }

    protected override void StateLimits(AttackLimits limits)
    {
        base.StateLimits(limits);
        limits.That(
            warningSeq.TrueForAll(static rhythm => rhythm.Count > 0 && rhythm.Min() >= 0), "warningSeq must hold lists of indexes");
        if (bulletConfig1 != null)
            limits.NotEmpty(seq);
    }
}
