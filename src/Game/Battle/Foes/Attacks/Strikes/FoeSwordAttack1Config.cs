namespace Game.Battle;

/// <summary>Settings of <see cref="FoeSwordAttack1"/>. Lists have an entry for each strike.</summary>
public sealed class FoeSwordAttack1Config : FoeAttackConfig
{
    public List<BulletConfig?> bulletConfig { get; private set; } = [];

    public List<float> prepareTimes { get; private set; } = [];

    public List<float> warningTimes { get; private set; } = [];

    public List<string> prepareNames { get; private set; } = [];

    public List<float> atkTimes { get; private set; } = [];

    /// <summary>Orders of the <see cref="atkTimes"/>, as indexes. One order is drawn for each attack.</summary>
    public List<List<int>> seq { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        bulletConfig = parameters.bulletListValue("bullet");
        prepareTimes = parameters.floatListValue("prepareTimes");
        warningTimes = parameters.floatListValue("warningTimes");
        prepareNames = parameters.stringListValue("prepareNames");
        atkTimes = parameters.floatListValue("atkTimes");
        seq = parameters.intListListValue("seq");
    }
}
