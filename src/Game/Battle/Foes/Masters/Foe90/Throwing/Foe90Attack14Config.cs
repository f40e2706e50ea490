/*
 * Holds a list of bursts, each pairing a bullet with its own times, which Foe90Attack14 copies
 * onto the bullet when it throws them all in one strike.
 */
namespace Game.Battle;

/// <summary>Settings of <see cref="Foe90Attack14"/>.</summary>
public sealed partial class Foe90Attack14Config : Foe90StampConfig
{
    [Read] public List<Foe90Attack14BulletConfig> bullet { get; private set; } = [];

    /// <summary>
    /// Throw uses each entry's bullet without a null check, so it has to be known here. An empty
    /// list passes and throws nothing.
    /// </summary>
    protected override void StateLimits(AttackLimits limits) => bullet.ForEach(entry => limits.Known(entry.bullet));
}

/// <summary>One burst, with its times in seconds.</summary>
public sealed partial class Foe90Attack14BulletConfig : NSConfigObject
{
    public BulletConfig? bullet { get; private set; }

    [Read] public float prepareTime { get; private set; }

    [Read] public float aimTime { get; private set; }

    [Read("warningTime")] public float wariningTime { get; private set; }

    [Read] public float duration { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters) => bullet = parameters.bulletValue("bullet");
}
