namespace Game.Battle;

/// <summary>Settings of <see cref="Foe27Attack1"/>.</summary>
public sealed partial class Foe27Attack1Config : CutSeriesConfig
{
    /// <summary>Rhythms, of which each series draws one. A rhythm holds an index into the lists of times for each cut.</summary>
    [Read] public List<List<int>> warningSeq { get; private set; } = [];

    [Read("bullet1")] public BulletConfig? bulletConfig1 { get; private set; }

    /// <summary>
    /// When <see cref="bulletConfig1"/> is shot, in seconds since the wind-up began. Each wind-up draws one of the lists.
    /// </summary>
    [Read] public List<List<float>> seq { get; private set; } = [];

    protected override int TimesNeeded => warningSeq.Count > 0 ? 1 : Cuts;

    protected override void StateLimits(AttackLimits limits)
    {
        base.StateLimits(limits);
        limits.That(
            warningSeq.TrueForAll(static rhythm => rhythm.Count > 0 && rhythm.Min() >= 0), "warningSeq must hold lists of indexes");
        if (bulletConfig1 != null)
            limits.NotEmpty(seq);
    }
}
