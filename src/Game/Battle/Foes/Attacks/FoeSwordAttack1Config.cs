/*
 * Reads the per-strike lists of a sword attack from its parameters, on top of the settings that
 * all attacks share.
 */
namespace Game.Battle;

/// <summary>Sword forms with flying cuts. Lists have an entry for each strike.</summary>
public sealed class FoeSwordAttack1Config : FoeAttackConfig
{
    /// <summary>
    /// An entry can be null, so a strike may come without a bullet.
    /// </summary>
    public List<BulletConfig?> bulletConfig { get; private set; } = [];

    public List<float> prepareTimes { get; private set; } = [];

    public List<float> warningTimes { get; private set; } = [];

    public List<string> prepareNames { get; private set; } = [];

    public List<float> atkTimes { get; private set; } = [];

    /// <summary>Orders in which the strikes may come.</summary>
    public List<List<int>> seq { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        // Fills rangeType and moveDistance, which would keep their defaults without this call.
        base.initializeByParameters(parameters);
        // The key is "bullet", unlike the property's name; the other lists use their own names.
        bulletConfig = parameters.bulletListValue("bullet");
        prepareTimes = parameters.floatListValue("prepareTimes");
        warningTimes = parameters.floatListValue("warningTimes");
        prepareNames = parameters.stringListValue("prepareNames");
        atkTimes = parameters.floatListValue("atkTimes");
        seq = parameters.intListListValue("seq");
    }
}
