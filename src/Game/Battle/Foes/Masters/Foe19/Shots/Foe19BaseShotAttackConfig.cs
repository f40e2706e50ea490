namespace Game.Battle;

/// <summary>
/// Settings of attacks with single shots. Shots without an entry in the lists use <c>prepareTime</c> and <c>bullet</c>.
/// </summary>
public abstract partial class Foe19BaseShotAttackConfig : FoeShootAttackConfig
{
    [Read] public List<float> prepareTimes { get; private set; } = [];

    /// <summary>One bullet for each entry of <see cref="prepareTimes"/>.</summary>
    [Read] public List<BulletConfig?> bullets { get; private set; } = [];

    protected override void StateLimits(AttackLimits limits)
    {
        limits.Holds(bullets, prepareTimes.Count);
        limits.Known(prepareTimes.Count > 0 ? bullets : [bullet], "bullet or bullets");
    }
}
